import { exposeToTests, launch } from './phone.web';
import type { AppShortcut } from './shortcuts';

export type { AppShortcut };

const listeners = new Set<(type: string) => void>();
let shown: AppShortcut[] = [];

exposeToTests('shortcuts', {
  list: () => shown,
  press: (type: string) => listeners.forEach(listener => listener(type)),
});

export async function setShortcuts(shortcuts: AppShortcut[]): Promise<void> {
  shown = shortcuts;
}

export const launchShortcut = async (): Promise<string | undefined> => launch.shortcut;

export function onShortcut(press: (type: string) => void): () => void {
  listeners.add(press);
  return () => void listeners.delete(press);
}
