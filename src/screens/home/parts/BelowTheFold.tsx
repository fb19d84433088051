import { type ReactNode, useDeferredValue } from 'react';

/** Mounts its children in a later, interruptible render, so that the top of the page appears sooner. */
export function BelowTheFold({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) && children;
}
