import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';

import type { NavigatorParams, RootParams } from './routes';

type In<Navigator extends keyof NavigatorParams> = {
  [Screen in keyof NavigatorParams[Navigator]]: {
    navigator: Navigator;
    screen: Screen;
  } & (undefined extends NavigatorParams[Navigator][Screen]
    ? { params?: NavigatorParams[Navigator][Screen] }
    : { params: NavigatorParams[Navigator][Screen] });
}[keyof NavigatorParams[Navigator]];

/** A screen and its params. */
export type Target = { [Navigator in keyof NavigatorParams]: In<Navigator> }[keyof NavigatorParams];

/** For navigating outside components; it outlives screens and navigators. */
export const navigationRef = createNavigationContainerRef<RootParams>();

/** Groups consecutive targets of one navigator into a single root route, so that all end up on its stack. */
function rootRoutes(targets: Target[]) {
  const routes: { name: Target['navigator']; targets: Target[] }[] = [];
  for (const target of targets) {
    if (routes.at(-1)?.name === target.navigator) routes.at(-1)!.targets.push(target);
    else routes.push({ name: target.navigator, targets: [target] });
  }
  return routes.map(({ name, targets: [first, ...others] }) => ({
    name,
    params: others.length
      ? { state: { routes: [first, ...others].map(({ screen, params }) => ({ name: screen, params })) } }
      : { screen: first.screen, params: first.params },
  }));
}

/** Single-instance routes: pop back instead of pushing a duplicate. */
const singleInstanceRoutes: string[] = ['HomeNavigation', 'AuthNavigation', 'ProductListingScreen'];

/** Opens screens from anywhere in the app, each on top of the previous one. */
export function open(...targets: Target[]) {
  if (!navigationRef.isReady()) return;
  for (const { name, params } of rootRoutes(targets)) {
    if ('state' in params) {
      navigationRef.dispatch(StackActions.push(name, params));
      continue;
    }
    const pop = singleInstanceRoutes.includes(name) || singleInstanceRoutes.includes(params.screen);
    navigationRef.dispatch(CommonActions.navigate(name, { ...params, pop }, { pop }));
  }
}

/** Resets navigation to a single root route. */
export function startWith(name: keyof RootParams) {
  if (navigationRef.isReady()) navigationRef.resetRoot({ index: 0, routes: [{ name }] });
}

/** Resets navigation to the home tabs with the given screens on top. Used for pressed notifications. */
export function startAtHome(...targets: Target[]) {
  if (!navigationRef.isReady()) return;
  const routes = [{ name: 'HomeNavigation' as const, params: { fromNotification: true } }, ...rootRoutes(targets)];
  navigationRef.resetRoot({ index: routes.length - 1, routes });
}
