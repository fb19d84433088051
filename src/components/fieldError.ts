import type { FieldError } from '../utils/validation';

export type { FieldError };

export const noFieldError: FieldError = { errorOnTitle: '', errorDesc: '' };

/** The error if it is about the field of this name. */
export const errorFor = (error?: FieldError | null, name?: string) =>
  error?.errorOnTitle && error.errorOnTitle === name ? error : null;
