/** A promise that never rejects. The lint lets callers ignore it. */
export type SafePromise<T = void> = Promise<T> & { readonly neverRejects?: true };
