import * as QuickActions from 'expo-quick-actions';

/** A launcher shortcut on the app icon, identified by `type`. */
export interface AppShortcut {
  type: string;
  title: string;
  icon: string;
  userInfo: Record<string, string>;
}

export const setShortcuts = (shortcuts: AppShortcut[]): Promise<void> =>
  QuickActions.setItems(
    shortcuts.map(({ type, title, icon, userInfo }) => ({ id: type, title, icon, params: userInfo })),
  );

/** The type of the shortcut that started the app. */
export const launchShortcut = async (): Promise<string | undefined> => QuickActions.initial?.id;

export function onShortcut(press: (type: string) => void): () => void {
  const subscription = QuickActions.addListener(action => press(action.id));
  return () => subscription.remove();
}
