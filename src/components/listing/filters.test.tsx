import { beforeEach, describe, expect, jest, test } from '@jest/globals';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import type { ListingFilter } from '@/state/product/fields';
import { noDataProductList, setAppliedFilters } from '@/state/product/slice';
import { appStore } from '@/state/store';
import { alerts } from '../../../test/alerts';
import { pass, pressText, renderWithStore } from '../../../test/render';
import {
  FilterComponent,
  type ListHeaderFilter,
  NewFilterBuyLeadComponent,
  NewFilterComponent,
} from '../inbox/HeaderFilterSheets';
import { HeaderWithSearchandFilter } from '../inbox/HeaderWithSearchandFilter';
import type { SheetHandle } from '../overlays/Sheet';
import { ListingFilterRBSheet, NewListingFilterRBSheet } from './ListingFilterSheets';

const sheet = createRef<SheetHandle>();
const open = () => {
  act(() => sheet.current!.open());
  pass(400);
};

beforeEach(() => void jest.useFakeTimers({ now: new Date(2024, 4, 20, 12) }));

describe('the listing filter sheet', () => {
  const stored = () => appStore.getState().productReducer.filters;
  const show = (Sheet: typeof ListingFilterRBSheet, filters: ListingFilter) => {
    appStore.dispatch(setAppliedFilters(filters));
    renderWithStore(<Sheet title="Filter" refRBSheet={sheet} />);
    open();
  };
  const toggle = (name: string) => fireEvent.press(screen.getByRole('switch', { name }));
  const isOn = (name: string) => screen.getByRole('switch', { name }).props.accessibilityState?.checked;

  test.each([
    { Sheet: NewListingFilterRBSheet, before: { city: 'Pune', traders: true }, after: ['traders', 'exporter'] },
    { Sheet: ListingFilterRBSheet, before: { city: 'Pune', isTrader: true }, after: ['isTrader', 'isExporter'] },
  ])("stores its listing's own keys: $after", ({ Sheet, before, after }) => {
    show(Sheet, before);
    appStore.dispatch(noDataProductList('Nothing found'));
    pressText('Apply');
    expect(stored()).toEqual(before);
    toggle('Exporter');
    pressText('Apply');
    expect(stored()).toEqual(Object.fromEntries(after.map(key => [key, true])));
    expect(appStore.getState().productReducer.noDataProductList).toBe('');
    pass(400);
    expect(screen.queryByText('Filter')).toBeNull();
  });

  test('reverts on the close button, and keeps its switches when closed otherwise', () => {
    show(ListingFilterRBSheet, { isTrader: true });
    pressText('Reset');
    act(() => sheet.current!.close());
    pass(400);
    open();
    expect(isOn('Trader')).toBe(false);
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    pass(400);
    open();
    expect(isOn('Trader')).toBe(true);
    expect(stored()).toEqual({ isTrader: true });
  });

  test('reflects filters that were cleared elsewhere', () => {
    show(ListingFilterRBSheet, { isTrader: true });
    act(() => void appStore.dispatch(setAppliedFilters({})));
    expect(isOn('Trader')).toBe(false);
  });
});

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
    open();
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
    open();
    pressText('Apply');
    expect(alerts).toMatchObject([{ title: 'Alert', message: 'Please select date' }]);
    expect(setFilter).not.toHaveBeenCalled();
    pressText('Reset', 'Apply');
    expect(setFilter).toHaveBeenLastCalledWith(
      expect.objectContaining({ page_no: 1, city: '', from_date: '', to_date: '', noFilter: true }),
    );
    unmount();

    render(<FilterComponent refRBSheet={sheet} filter={filter} setFilter={setFilter} />);
    open();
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
