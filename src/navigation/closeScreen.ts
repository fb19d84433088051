import { CommonActions, type NavigationAction, type NavigationState, StackActions } from '@react-navigation/native';

interface Closable {
  isFocused(): boolean;
  goBack(): void;
  dispatch(action: NavigationAction): void;
  getState(): NavigationState;
  getParent(): Closable | undefined;
}

/** For closing a screen after a response. While another screen covers it, `goBack` would close that one instead. */
export function closeScreen(navigation: Closable, { key }: { key: string }) {
  if (navigation.isFocused()) return navigation.goBack();
  const stack = navigation.getState();
  const routes = stack.routes.filter(route => route.key !== key);
  if (routes.length) return navigation.dispatch(CommonActions.reset({ ...stack, routes, index: routes.length - 1 }));
  // The stack's only screen: remove the stack itself, which an action with a target finds under others.
  const parent = navigation.getParent();
  parent?.dispatch({ ...StackActions.pop(), target: parent.getState().key });
}
