import type { TextInputProps } from 'react-native';

import type { Form, TextFieldName } from '@/hooks/useForm';
import * as checks from '@/utils/validation';
import type { LegacyValues } from './legacyProfile';

export type LegacyForm = Form<LegacyValues>;

export interface LegacyField {
  name: TextFieldName<LegacyValues>;
  title: string;
  check: (text: string) => checks.ValidationResult;
  /** Not checked while it is empty. */
  isOptional?: boolean;
  /** A stored value that can't be edited: it is shown and posted without a check. */
  lockedTo?: string;
  input?: TextInputProps & { clears?: 'none' };
}

const code = (maxLength: number) => ({ maxLength, autoCapitalize: 'characters' }) as const;

/** What the two forms' fields have in common; each form adds its titles. */
export const fields = {
  fName: { name: 'name', check: text => checks.validateName(text, 50) },
  email: {
    name: 'email',
    check: checks.validateEmail,
    input: { keyboardType: 'email-address', autoCapitalize: 'none', clears: 'none' },
  },
  cName: { name: 'co_name', check: text => checks.validateComp(text, 50) },
  address: { name: 'address', check: text => checks.validateAddress(text, 50) },
  city: { name: 'city', check: id => checks.validateAddress(id, 50) },
  pin: { name: 'pincode', check: checks.validatePIN, input: { keyboardType: 'numeric', maxLength: 6 } },
  cin: { name: 'cin_no', check: checks.validateCIN, input: code(21) },
  udhyamNo: { name: 'udyam_no', check: checks.validateUdyamNo, input: code(19) },
  gst: { name: 'gst_no', check: checks.validateGST, input: code(15) },
  pan: { name: 'pan_no', check: checks.validatePAN, input: code(10) },
} satisfies Record<string, Omit<LegacyField, 'title'>>;

/** Returns the request body, or shows the first invalid field's error and returns undefined. */
export function checkedRecord(form: LegacyForm, rows: LegacyField[]) {
  // A field can become locked after the form has opened, when the profile is fetched again.
  for (const { name, lockedTo } of rows) if (lockedTo) form.set({ [name]: lockedTo });

  const record = form.getValues();
  const failure = form.check(
    ...rows.map(({ name, title, check, isOptional, lockedTo }): Parameters<LegacyForm['check']>[number] => {
      const text = name === 'city' ? String(record.city_id) : record[name];
      return !lockedTo && !(isOptional && text === '') && [title, check(text)];
    }),
  );
  return failure ? undefined : record;
}
