import { describe, expect, test } from '@jest/globals';

import { firstError, isAmount, isEmail, isNumeric, validation } from './validation';

test('isNumeric is true when the string contains a non-digit', () => {
  const cases = [
    ['', false],
    ['123', false],
    [123, false],
    ['12a', true],
    ['1.5', true],
    [' 12', true],
    [undefined, true],
  ] as const;
  for (const [text, expected] of cases) expect([text, isNumeric(text)]).toEqual([text, expected]);
});

test('isAmount accepts decimals, and rejects a long string in linear time', () => {
  const start = performance.now();
  const amounts = ['5', ' 5. ', '5.25', '.5', '.', '5.2.5', '-5', '1e5', `${'1'.repeat(100_000)}x`].filter(isAmount);
  expect(amounts).toEqual(['5', ' 5. ', '5.25', '.5']);
  expect(performance.now() - start).toBeLessThan(2000);
});

test.each([
  ['first.last@mail.example.com', true],
  ['"two words"@example.com', true],
  ['someone@[10.0.0.1]', true],
  ['SOMEONE@EXAMPLE.COM', true],
  [' someone@example.com', false],
  ['double..point@example.com', false],
  ['someone@example', false],
  ['someone@example.c', false],
  ['a@b@example.com', false],
])('the email address %s', (address, valid) => expect(isEmail(address)).toBe(valid));

const long = (length: number) => 'x'.repeat(length);
const ok = undefined;

type Check = Exclude<keyof ReturnType<typeof validation>, `is${string}`>;

describe('validators', () => {
  test.each<[Check, text: string, limit: number, error?: string]>([
    ['validateName', ' a ', 50, 'STRING should not be smaller than 2.'],
    ['validateName', long(51), 50, 'STRING should not be larger than 50.'],
    ['validateName', ` ${long(50)} `, 50, ok],
    ['validateCity', '7', 50, ok],
    ['validateAddress', '  ', 100, 'STRING should not be empty'],
    ['validatePIN', '400001', 0, ok],
    ['validatePIN', '1e5', 0, ok],
    ['validatePIN', '400 001', 0, 'Pin must be numeric value'],
    ['validatePIN', '4000.0', 0, 'Pin must be numeric value'],
    ['validateMobileNumber', '9876543210', 0, ok],
    ['validateMobileNumber', '+919876543210', 0, ok],
    ['validateMobileNumber', '+91 9876543210', 0, 'Mobile should be equal to 13'],
    ['validateMobileNumber', '98765 43210', 0, 'Mobile should be equal to 10'],
    ['validateEmail', ' ', 0, 'Email should not be empty'],
    ['validateEmail', ' a@example.com', 0, 'STRING should be valid'],
    ['validateOtp', '1234', 0, ok],
    ['validateOtp', '12a4', 0, 'OTP must be numeric value'],
    ['validateOtp', '1234 ', 0, 'OTP should be equal to 4'],
    ['validateGST', '', 0, 'GST should be alphaNumeric'],
    ['validateGST', long(15), 0, 'GST should be alphaNumeric'],
    ['validateGST', '27ABCDE1234F1Z5', 0, ok],
    ['validatePAN', 'ABCDE1234', 0, 'PAN should be equal to 10'],
    ['validateUdyamNo', 'UDYAM-MH-12-012345', 0, 'Udyam no should be equal to 19'],
    ['validateUdyamNo', 'UDYAM-MH-12-0123456', 0, ok],
    ['validateUdyamNo', 'UDYAM-MH-120-123456', 0, 'Udyam no should be alphaNumeric'],
    ['validateDescription', long(74), 400, 'STRING should not be smaller than 75.'],
    ['validateDescription', long(75), 400, ok],
    ['validateDescription', long(401), 400, 'STRING should not be larger than 400.'],
    ['validateTypeDropDown', '', 0, 'STRING should not be empty'],
    ['onlyCharactor', 'A. Rao', 0, ok],
    ['onlyCharactor', 'Rao2', 0, 'only charactor allowed'],
  ])('%s of "%s"', (check, text, limit, error) => {
    const { status, message } = validation()[check](text, limit);
    expect(status ? ok : message).toBe(error);
  });
});

test('firstError reports the first invalid field with its label', () => {
  const { validateName, validateOtp } = validation();
  expect(
    firstError(['Name', validateName('Asha', 50)], ['City', validateName('', 50)], ['OTP', validateOtp('')]),
  ).toEqual({
    errorOnTitle: 'City',
    errorDesc: 'City should not be empty',
  });
  expect(firstError(['Name', validateName('Asha', 50)])).toBeUndefined();
});
