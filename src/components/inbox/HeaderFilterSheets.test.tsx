import { beforeEach, describe, expect, jest, test } from '@jest/globals';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { alerts } from '../../../test/alerts';
import { pass, pressText } from '../../../test/render';
import { openSheet, sheet } from '../../../test/sheet';
import {
  FilterComponent,
  type ListHeaderFilter,
  NewFilterBuyLeadComponent,
  NewFilterComponent,
} from './HeaderFilterSheets';
import { HeaderWithSearchandFilter } from './HeaderWithSearchandFilter';

beforeEach(() => void jest.useFakeTimers({ now: new Date(2024, 4, 20, 12) }));

describe("the list header's filter sheets", () => {
  const setFilter = jest.fn<(filter: ListHeaderFilter) => void>();
  beforeEach(() => void setFilter.mockClear());
  const day = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

  test.each([
    { Sheet: NewFilterBuyLeadComponent, fields: ['location', 'date_from', 'date_to'], local: 'Local' },
    { Sheet: NewFilterComponent, fields: ['city', 'from_date', 'to_date'], local: 'Local' },
    { Sheet: FilterComponent, fields: ['buy_leads_type', 'from_date', 'to_date'], local: 'local' },
  ])('write $fields and keep the other fields', ({ Sheet, fields: [choice, from, to], local }) => {
    const filter = { page_no: 3, categories: 'x', [from]: '2024-05-03' };
    render(<Sheet refRBSheet={sheet} filter={filter} setFilter={setFilter} />);
    openSheet();
    expect(screen.getByText('03-05-2024')).toBeTruthy();
    pressText('to Date');
    day('2 May 2024');
    day('21 May 2024');
    expect(screen.getByText('to Date')).toBeTruthy();
    day('20 May 2024');
    pressText('Local', Sheet === FilterComponent ? 'Apply Filters' : 'Apply');
    expect(setFilter).toHaveBeenLastCalledWith(
      expect.objectContaining({
        page_no: 3,
        categories: '',
        [choice]: local,
        [from]: '2024-05-03',
        [to]: '2024-05-20',
        noFilter: false,
      }),
    );
    pass(400);
    expect(screen.queryByText('Local')).toBeNull();
  });

  test('require both dates or none, except the older sheet', () => {
    const filter = { page_no: 1, from_date: '2024-05-03' };
    const { unmount } = render(<NewFilterComponent refRBSheet={sheet} filter={filter} setFilter={setFilter} />);
    openSheet();
    pressText('Apply');
    expect(alerts).toMatchObject([{ title: 'Alert', message: 'Please select date' }]);
    expect(setFilter).not.toHaveBeenCalled();
    pressText('Reset', 'Apply');
    expect(setFilter).toHaveBeenLastCalledWith(
      expect.objectContaining({ page_no: 1, city: '', from_date: '', to_date: '', noFilter: true }),
    );
    unmount();

    render(<FilterComponent refRBSheet={sheet} filter={filter} setFilter={setFilter} />);
    openSheet();
    pressText('Apply Filters');
    expect(setFilter).toHaveBeenLastCalledWith(expect.objectContaining({ from_date: '2024-05-03', to_date: '' }));
  });
});

test('the list header leaves opening its sheet to the parent', () => {
  const onPress = jest.fn();
  render(<HeaderWithSearchandFilter headerName="Call Log" newShowFilter onNewFilterPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Filter' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  expect(screen.queryByText('Filters')).toBeNull();
});
