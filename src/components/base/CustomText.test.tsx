import { expect, test } from '@jest/globals';
import { render, screen } from '@testing-library/react-native';

import { CustomText } from './CustomText';

test.each<[string, unknown, string]>([
  ['a record', { name: 'Pune' }, 'City: '],
  ['records in a list', ['Pune', [{ id: 1 }]], 'City: Pune'],
  ['a zero', 0, 'City: 0'],
  ['a nested text', <CustomText key="city">Pune</CustomText>, 'City: Pune'],
])('renders what is text of %s', (_, value, expected) => {
  render(<CustomText>City: {value as string}</CustomText>);
  expect(screen.root).toHaveTextContent(expected);
});
