import * as Q from 'expo-quick-actions';
import { Platform } from 'react-native';
export type Shortcut = { id: string; title: string; icon?: string };
export const setShortcuts = (s: Shortcut[]) => Q.setItems(s);
export const startShortcut = () => (Platform.OS === 'web' ? undefined : Q.initial?.id); // the web file has no `initial`
export const onShortcut = (f: (id: string) => void) => {
  const s = Q.addListener(a => f(a.id));
  return () => s.remove();
};
