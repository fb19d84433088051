import { expect, test } from '@jest/globals';

import { codeKey } from './codeKey';

test.each([
  // code, cell, key → code, focus
  ['', 0, '7', '7', 1],
  ['12', 2, '3', '123', 3],
  ['123', 3, '4', '1234', 3],
  ['1', 1, '٢', '12', 2],
  ['1', 1, '२', '12', 2],
  ['1', 3, '2', '12', 2], // typed into the last cell
  ['1234', 3, '5', '1234', 3],
  ['', 0, '1234', '1234', 3], // an SMS code filled in by iOS
  ['56', 2, '1234', '1234', 3],
  ['12', 2, 'a', '12', 2],
  ['12', 2, 'Enter', '12', 2],
  ['12', 3, 'Backspace', '1', 2],
  ['', 0, 'Backspace', '', -1],
])('code "%s", cell %i, key %s: code "%s", cell %i', (code, cell, key, next, focus) => {
  expect(codeKey(code, cell, key)).toEqual({ code: next, focus });
});
