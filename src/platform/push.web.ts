import type { Push } from './push';
export type { Push };
type Press = (data: Record<string, string>) => void;
const on = { push: new Set<(m: Push) => void>(), press: new Set<Press>(), back: new Set<(m: Push) => Promise<void>>() };
const add = <T>(s: Set<T>, f: T) => {
  s.add(f);
  return () => {
    s.delete(f);
  };
};
const log: unknown[] = [];
/** Tests and demos drive the browser build through this. */
(globalThis as any).__push = {
  log,
  arrive: (data: Record<string, string>) => on.push.forEach(f => f({ data, sentTime: Date.now() })),
  background: (data: Record<string, string>) => Promise.all([...on.back].map(f => f({ data, sentTime: Date.now() }))),
  press: (data: Record<string, string>) => on.press.forEach(f => f(data)),
};
export const pushToken = async () => 'web';
export const onForegroundPush = (f: (m: Push) => void) => add(on.push, f);
export const onBackgroundPush = (f: (m: Push) => Promise<void>) => {
  add(on.back, f);
};
export const show = async (m: Push) => {
  log.push(m.data);
};
export const onForegroundPress = (f: Press) => add(on.press, f);
export const onBackgroundPress = (_f: Press) => {};
export const launchedBy = async () => null as Record<string, string> | null;
export const askPermission = async () => true;
export const setBadge = async (n: number) => {
  log.push({ badge: n });
};
