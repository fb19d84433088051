import { describe, expect, jest, test } from '@jest/globals';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { SetStateAction } from 'react';

import { countryList, type CountryRecord, defaultCountry } from '@/constants/countries';
import { titlePlaceholders } from '@/constants/formTexts';
import { colors } from '@/theme/colors';
import { type FieldError, noFieldError } from '@/utils/validation';
import { CustomTextInput } from './CustomTextInput';
import { CustomTextInputWithTitle } from './CustomTextInputWithTitle';
import { SearchHeader } from './SearchHeader';
import { TitleAddress } from './TitleAddress';
import { TitleInput } from './TitleInput';
import { TitleInputCountry } from './TitleInputCountry';

const Form = ({ error }: { error: FieldError }) => (
  <>
    <TitleInput title="Company Name" error={error} />
    <CustomTextInputWithTitle title="Email" error={error} />
    <TitleAddress titleAndSubTitle={titlePlaceholders.address} error={error} />
    <TitleInputCountry countryCode={defaultCountry} placeholder="Mobile" error={error} />
  </>
);

describe('one error record for a form', () => {
  test.each(['Company Name', 'Pincode*', 'Mobile'])('marks only the field "%s"', name => {
    render(<Form error={{ errorOnTitle: name, errorDesc: `${name} should not be empty` }} />);
    expect(screen.getAllByRole('alert')).toHaveLength(1);
    expect(screen.getByText(`${name} should not be empty`)).toBeTruthy();
  });

  test('marks nothing when it is cleared', () => {
    render(<Form error={noFieldError} />);
    expect(screen.queryByRole('alert')).toBeNull();
  });
});

test('typed text is dark, and only read-only text is as grey as a placeholder', () => {
  render(
    <>
      <CustomTextInput value="typed" />
      <CustomTextInput value="fixed" editable={false} />
    </>,
  );
  expect(screen.getByDisplayValue('typed')).toHaveStyle({ color: colors.darkBlue });
  expect(screen.getByDisplayValue('fixed')).toHaveStyle({ color: colors.placeholder });
});

test('the phone field only accepts digits', () => {
  const onChange = jest.fn();
  render(<TitleInputCountry title="Mobile" countryCode={defaultCountry} onChangeText={onChange} />);
  ['9', '9a', '98 7', '+91', '987', ''].forEach(text => fireEvent.changeText(screen.getByLabelText('Mobile'), text));
  expect(onChange.mock.calls.flat()).toEqual(['9', '987', '']);
});

test('a number field turns the digits of any keyboard into 0 to 9, other fields keep them', () => {
  const onChange = jest.fn();
  render(
    <>
      <TitleInputCountry title="Mobile" countryCode={defaultCountry} onChangeText={onChange} />
      <CustomTextInputWithTitle title="Price" keyboardType="numeric" onChangeText={onChange} />
      <CustomTextInput aria-label="Name" onChangeText={onChange} />
    </>,
  );
  const texts = { Mobile: '९٨۷6', Price: '१२.५', Name: 'सूट ९' };
  Object.entries(texts).forEach(([label, text]) => fireEvent.changeText(screen.getByLabelText(label), text));
  expect(onChange.mock.calls.flat()).toEqual(['9876', '12.5', 'सूट ९']);
});

test('the country search always filters the full list', () => {
  const setList = jest.fn<(update: SetStateAction<CountryRecord[]>) => void>();
  render(<SearchHeader setFilterCountryList={setList} />);
  const search = (text: string) => {
    fireEvent.changeText(screen.getByPlaceholderText('Search Country'), text);
    const [update] = setList.mock.lastCall!;
    return typeof update === 'function' && update([]).map(row => row.countryFullName);
  };
  expect(search('+91')).toEqual([]);
  expect(search('iNd')).toEqual(['British Indian Ocean Territory', 'India', 'Indonesia']);
  expect(search('')).toHaveLength(countryList.length);
});
