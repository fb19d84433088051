import { beforeEach, describe, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { ListingFilter } from '@/state/product/fields';
import { noDataProductList, setAppliedFilters } from '@/state/product/slice';
import { appStore } from '@/state/store';
import { pass, pressText, renderWithStore } from '../../../test/render';
import { openSheet, sheet } from '../../../test/sheet';
import { ListingFilterRBSheet, NewListingFilterRBSheet } from './ListingFilterSheets';

beforeEach(() => void jest.useFakeTimers({ now: new Date(2024, 4, 20, 12) }));

describe('the listing filter sheet', () => {
  const stored = () => appStore.getState().productReducer.filters;
  const show = (Sheet: typeof ListingFilterRBSheet, filters: ListingFilter) => {
    appStore.dispatch(setAppliedFilters(filters));
    renderWithStore(<Sheet title="Filter" refRBSheet={sheet} />);
    openSheet();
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
    openSheet();
    expect(isOn('Trader')).toBe(false);
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    pass(400);
    openSheet();
    expect(isOn('Trader')).toBe(true);
    expect(stored()).toEqual({ isTrader: true });
  });

  test('reflects filters that were cleared elsewhere', () => {
    show(ListingFilterRBSheet, { isTrader: true });
    act(() => void appStore.dispatch(setAppliedFilters({})));
    expect(isOn('Trader')).toBe(false);
  });
});
