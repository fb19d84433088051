import { useSyncExternalStore } from 'react';

/** A value that any code can set and components at the root render. Returns its hook, its setter and its getter. */
export function createSharedValue<Value>(initial: Value) {
  let current = initial;
  const listeners = new Set<() => void>();

  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  const get = () => current;
  const set = (value: Value) => {
    current = value;
    listeners.forEach(listener => listener());
  };
  const useValue = () => useSyncExternalStore(subscribe, get);
  return [useValue, set, get] as const;
}
