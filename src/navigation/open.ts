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

/** A screen with what it is opened with. */
export type Target = { [Navigator in keyof NavigatorParams]: In<Navigator> }[keyof NavigatorParams];

/** The container's handle: it outlives every screen, and the navigators too. */
export const navigationRef = createNavigationContainerRef<RootParams>();

/** A route of the root for each navigator: neighbours in one navigator share it, so that none gets lost. */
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

/** Of these a second one would only stand in the way: the way leads back to the one that is open. */
const standsAlone: string[] = ['HomeNavigation', 'AuthNavigation', 'ProductListingScreen'];

/** Opens screens from anywhere in the app, each above the one before it. */
export function open(...targets: Target[]) {
  if (!navigationRef.isReady()) return;
  for (const { name, params } of rootRoutes(targets)) {
    if ('state' in params) {
      navigationRef.dispatch(StackActions.push(name, params));
      continue;
    }
    const pop = standsAlone.includes(name) || standsAlone.includes(params.screen);
    navigationRef.dispatch(CommonActions.navigate(name, { ...params, pop }, { pop }));
  }
}

/** Starts over with a route of the root alone. */
export function startWith(name: keyof RootParams) {
  if (navigationRef.isReady()) navigationRef.resetRoot({ index: 0, routes: [{ name }] });
}

/** Starts over at home with the given screens above it, as a pressed notification does. */
export function startAtHome(...targets: Target[]) {
  if (!navigationRef.isReady()) return;
  const routes = [{ name: 'HomeNavigation' as const, params: { followsPress: true } }, ...rootRoutes(targets)];
  navigationRef.resetRoot({ index: routes.length - 1, routes });
}
