export interface ValidationResult {
  status: boolean;
  message: string;
}

/**
 * STRING is a placeholder for the field's name, LENGTH for a number.
 * @public
 */
export const errorMessages = {
  aboveLength: 'STRING should not be larger than LENGTH.',
  belowLength: 'STRING should not be smaller than LENGTH.',
  notAlphabet: 'STRING must should be alphabet char',
  notNumeric: 'STRING must be numeric value',
  empty: 'STRING should not be empty',
  notEqual: 'STRING should be equal to LENGTH',
  notAlphaNumeric: 'STRING should be alphaNumeric',
  validEmail: 'STRING should be valid',
  containSpaces: 'STRING contains empty space',
};

const passed: ValidationResult = { status: true, message: 'valid' };

const named = (message: string, name: string) => message.replace('STRING', () => name);

/** Without a name the STRING placeholder stays, and the form fills in the field's label. */
const failed = (error: keyof typeof errorMessages, name = 'STRING', length?: number): ValidationResult => ({
  status: false,
  message: named(errorMessages[error].replace('LENGTH', String(length)), name),
});

/** @public */
export const isEmpty = (text: string) => text.length === 0;
/** @public */
export const isBelowLength = (text: string, length: number) => text.length < length;
/** @public */
export const isAboveLength = (text: string, length: number) => text.length > length;
/** @public */
export const isNotEqual = (text: string, length: number) => text.length !== length;
/** @public */
export const isAlphabet = (text: string) => /^[a-z]+$/i.test(text);
/** @public */
export const isAlphaNumeric = (text: string) => /^(?=.*[a-z])(?=.*\d)[a-z\d]+$/i.test(text);

/** Despite the name, true when the string contains a non-digit. Input filters rely on this. */
export const isNumeric = (text?: string | number | null) => /[^0-9]/.test(String(text));

/** A decimal number that isn't negative, such as a typed quantity or price. */
export const isAmount = (text: string) => /^(\d+(\.\d*)?|\.\d+)$/.test(text.trim());

/** The first error of a quantity and its unit, under the name of its field. */
export function quantityError(quantity: string, unit: string): { quantity?: string; unit?: string } | undefined {
  if (!quantity) return { quantity: 'Please enter quantity' };
  if (!isAmount(quantity) || Number(quantity) === 0) return { quantity: 'Please enter valid quantity' };
  return unit ? undefined : { unit: 'Please select unit' };
}

const emailWord = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const email = new RegExp(
  String.raw`^(${emailWord}(\.${emailWord})*|"[^]+")@(\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,})$`,
);
export const isEmail = (text: string) => email.test(text.toLowerCase());

const lengthCheck =
  (min = 1) =>
  (text: string, limit: number): ValidationResult => {
    const trimmed = text.trim();
    if (isEmpty(trimmed)) return failed('empty');
    if (isBelowLength(trimmed, min)) return failed('belowLength', undefined, min);
    return isAboveLength(trimmed, limit) ? failed('aboveLength', undefined, limit) : passed;
  };

export const validateName = lengthCheck(2);
export const validateComp = lengthCheck();
export const validateAddress = validateComp;
export const validateState = validateComp;
export const validateCity = validateComp;
export const validateDescription = (text: string, _limit?: number) => lengthCheck(75)(text, 400);

const codeCheck =
  (name: string, length: number, lengthFirst = false) =>
  (text: string, _limit?: number): ValidationResult => {
    const code = text.trim();
    const wrongLength = isNotEqual(code, length) && failed('notEqual', name, length);
    const wrongCharacters = !isAlphaNumeric(code) && failed('notAlphaNumeric', name);
    return (lengthFirst ? wrongLength || wrongCharacters : wrongCharacters || wrongLength) || passed;
  };

export const validateGST = codeCheck('GST', 15);
export const validateCIN = codeCheck('CIN', 21);
export const validatePAN = codeCheck('PAN', 10);

const issuedUdyamNo = /^UDYAM-[A-Z]{2}-\d{2}-\d{7}$/i;
export const validateUdyamNo = (text: string, _limit?: number) =>
  issuedUdyamNo.test(text.trim()) ? passed : codeCheck('Udyam no', 19, true)(text);

export function validatePIN(text: string): ValidationResult {
  const pin = text.trim();
  if (isEmpty(pin)) return failed('empty');
  return Number.isNaN(Number(pin)) || pin.includes('.') ? failed('notNumeric', 'Pin') : passed;
}

export function validateMobileNumber(text: string): ValidationResult {
  const mobile = text.trim();
  if (isEmpty(mobile)) return failed('empty', 'Mobile');
  const length = mobile.includes('+91') ? 13 : 10;
  return isNotEqual(mobile, length) ? failed('notEqual', 'Mobile', length) : passed;
}

export function validateEmail(text: string): ValidationResult {
  if (isEmpty(text.trim())) return failed('empty', 'Email');
  return isEmail(text) ? passed : failed('validEmail');
}

export function validateOtp(text: string): ValidationResult {
  if (isEmpty(text.trim())) return failed('empty', 'OTP');
  if (isNotEqual(text, 4)) return failed('notEqual', 'OTP', 4);
  return isNumeric(text) ? failed('notNumeric', 'OTP') : passed;
}

export const validateTypeDropDown = (text: string) => (isEmpty(text.trim()) ? failed('empty') : passed);

/** @public */
export const onlyCharactor = (text: string): ValidationResult =>
  /^[a-z. ]{2,30}$/i.test(text) ? passed : { status: false, message: 'only charactor allowed' };

export const validation = () => ({
  isEmpty,
  isBelowLength,
  isAboveLength,
  isNotEqual,
  isAlphabet,
  isAlphaNumeric,
  isNumeric,
  isEmail,
  validateName,
  validateComp,
  validateAddress,
  validateState,
  validateCity,
  validatePIN,
  validateMobileNumber,
  validateEmail,
  validateOtp,
  validateGST,
  validateCIN,
  validateUdyamNo,
  validatePAN,
  validateDescription,
  validateTypeDropDown,
  onlyCharactor,
});

/** A form's current error: the invalid field's title and the message to show under it. */
export interface FieldError {
  errorOnTitle: string;
  errorDesc: string;
}

export const noFieldError: FieldError = { errorOnTitle: '', errorDesc: '' };

/** Returns the error if it belongs to the named field. */
export const errorFor = (error?: FieldError | null, name?: string) =>
  error?.errorOnTitle && error.errorOnTitle === name ? error : null;

/** The first invalid field's error, if any: `firstError(['Name', validateName(name, 50)], …)`. */
export function firstError(...fields: [title: string, result: ValidationResult][]): FieldError | undefined {
  const failing = fields.find(([, result]) => !result.status);
  return failing && { errorOnTitle: failing[0], errorDesc: named(failing[1].message, failing[0]) };
}
