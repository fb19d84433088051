/** What a form's check found: the name of the wrong field and what to say under it. One record serves all fields. */
export interface FieldError {
  errorOnTitle: string;
  errorDesc: string;
}

export const noFieldError: FieldError = { errorOnTitle: '', errorDesc: '' };

/** The error if it is about the field of this name. */
export const errorFor = (error?: FieldError | null, name?: string) =>
  error?.errorOnTitle && error.errorOnTitle === name ? error : null;
