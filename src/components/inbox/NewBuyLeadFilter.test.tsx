import { beforeEach, expect, jest, test } from '@jest/globals';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setBusinessKWS } from '@/state/inquiry/slice';
import { appStore } from '@/state/store';
import { pass } from '../../../test/render';
import { openSheet, sheet } from '../../../test/sheet';
import { type InboxFilter, type InboxMode } from './inboxFilter';
import { NewBuyLeadFilter } from './NewBuyLeadFilter';

const Stack = createNativeStackNavigator();

function openInbox(from: InboxMode, current: InboxFilter) {
  const host = { current };
  const close = () => sheet.current?.close();
  appStore.dispatch(setBusinessKWS([{ kw_id: 7, keyword: 'Pipes' }]));
  render(
    <Provider store={appStore}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Inbox">
            {() => (
              <NewBuyLeadFilter
                refRBSheet={sheet}
                from={from}
                filterJson={host}
                setFilterJson={filter => (host.current = filter)}
                onApplyFilter={close}
                onCrossPress={close}
              />
            )}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  /** Opens the sheet, presses the given controls and returns the resulting filter. */
  return (...names: string[]) => {
    openSheet();
    for (const name of names) {
      fireEvent.press(screen.queryByRole('button', { name }) ?? screen.getByText(name));
    }
    pass(400);
    expect(screen.queryByText('Filters')).toBeNull();
    return host.current;
  };
}

beforeEach(() => void jest.useFakeTimers({ now: new Date(2024, 4, 20, 12) }));

test('received inquiries: selections are merged into the current filter', () => {
  const after = openInbox('r', { date_to: '2024-01-31' });
  expect(after('Apply')).toEqual({ date_to: '2024-01-31', location: 'All', source: '' });
  expect(after('To Date', 'From Date', '28 May 2024', 'Phone Inquiry', 'My City', 'My City', 'Apply')).toEqual({
    date_from: '2024-05-28',
    date_to: '2024-01-31',
    location: 'My City',
    source: 'PHONE_INQ',
  });
  expect(Object.values(after('Clear')).filter(Boolean)).toEqual([]);
  expect(after('Apply')).toEqual(expect.objectContaining({ date_from: '', location: '', source: '' }));
});

test('buy leads: deselected options are removed from the filter', () => {
  const after = openInbox('b', {});
  expect(after('Follow up', 'Pipes', 'Above 50,000', 'Apply')).toEqual({
    location: 'All',
    label: 'Follow up',
    categories: 7,
    order_value: '50000',
    currency: 'INR',
    source: '',
  });
  expect(after('Follow up', 'Pipes', 'Above 50,000', 'Apply')).toEqual({
    location: 'All',
    currency: 'INR',
    source: '',
  });
});

test('selections survive closing the sheet and are applied next time', () => {
  const after = openInbox('r', {});
  expect(after('Contacted', 'Close')).toEqual({});
  expect(after('Apply')).toEqual({ location: 'All', label: 'Contacted', source: '' });
});
