import { useState, useSyncExternalStore } from 'react';

import { errorFor, type FieldError, firstError, noFieldError } from '@/utils/validation';

type Check = Parameters<typeof firstError>[number];

function createForm<Values extends object>(initial: Values) {
  let values = initial;
  let changed: Partial<Values> = {};
  let error = noFieldError;
  const listeners = new Set<() => void>();
  const notify = () => listeners.forEach(listener => listener());

  const setError = (next: FieldError) => {
    error = next;
    notify();
  };

  return {
    getValues: () => values,
    getError: () => error,
    set(changes: Partial<Values>) {
      changed = { ...changed, ...changes };
      values = { ...values, ...changes };
      notify();
    },
    /** Replaces the initial values. What has been set since then stays. */
    setInitial(next: Values) {
      values = { ...next, ...changed };
      notify();
    },
    setError,
    clearError: () => setError(noFieldError),
    /** Shows and returns the first failure, or clears the error. `false` stands for a skipped check. */
    check(...checks: (Check | false)[]) {
      const failure = firstError(...checks.filter(check => check !== false));
      setError(failure ?? noFieldError);
      return failure;
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export type Form<Values extends object> = ReturnType<typeof createForm<Values>>;

export type TextFieldName<Values> = {
  [Name in keyof Values]: Values[Name] extends string ? Name : never;
}[keyof Values];

/**
 * A form's values and its one error. They live outside React state: a field subscribes to its own value, so typing
 * re-renders only that field, and nothing is lost when the field unmounts.
 */
export function useForm<Values extends object>(initial: Values): Form<Values> {
  const [form] = useState(() => createForm(initial));
  return form;
}

export const useFormValue = <Values extends object, Name extends keyof Values>(form: Form<Values>, name: Name) =>
  useSyncExternalStore(form.subscribe, () => form.getValues()[name]);

/** The form's error while it belongs to the field with this title. */
export const useFieldError = <Values extends object>(form: Form<Values>, title: string) =>
  useSyncExternalStore(form.subscribe, () => errorFor(form.getError(), title));
