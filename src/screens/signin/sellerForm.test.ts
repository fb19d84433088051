import { expect, test } from '@jest/globals';

import { companyError, numbersError, startingForm } from './sellerForm';

const form = {
  ...startingForm(null),
  co_name: 'Tubes',
  address: 'Plot 14',
  pincode: '411026',
  email: 'a@b.in',
  name: 'Ro',
};

test.each([
  [{}, undefined],
  [{ co_name: ' ', email: 'a@b' }, 'Company Name should not be empty'],
  [{ name: 'R' }, 'Name should not be smaller than 2.'],
  [{ address: 'x'.repeat(51) }, 'First Line Address* should not be larger than 50.'],
  [{ pincode: '41.1' }, 'Pin must be numeric value'],
  [{ email: 'a@b' }, 'Email should be valid'],
])('company details with %j: %s', (changes, message) => {
  expect(companyError({ ...form, ...changes })?.errorDesc).toBe(message);
});

test.each([
  [{}, undefined],
  [{ udyam_no: 'UDYAM/MH/26/0104417', cin_no: 'x' }, 'Udyam no should be alphaNumeric'],
  [{ cin_no: 'x'.repeat(21), gst_no: 'x' }, 'CIN should be alphaNumeric'],
  [{ gst_no: '27AAEFD4821K1Z' }, 'GST should be equal to 15'],
])('business numbers %j: %s', (changes, message) => {
  expect(numbersError({ ...form, ...changes })?.errorDesc).toBe(message);
});
