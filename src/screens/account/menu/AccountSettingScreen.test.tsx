import { afterEach, beforeEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { Target } from '@/navigation';
import { setAnalyticsSinks } from '@/platform/analytics';
import { setProfileData } from '@/state/auth/slice';
import { setCurrentScreen } from '@/state/home/slice';
import { setSellerCatalog } from '@/state/product/slice';
import { appStore } from '@/state/store';
import { clearAll } from '@/utils/storage';
import { navigation, press, renderScreen } from '../../../../test/render';
import '../../../../test/server';
import { resetStore } from '../../../../test/store';
import { AccountSettingScreen } from './AccountSettingScreen';

/** Events and opened screens, in their order. */
const mockLog: unknown[] = [];
jest.mock('@/navigation/open', () => ({
  open: ({ screen, params }: Target) => mockLog.push(params ? [screen, params] : screen),
}));

async function pressAll(...names: string[]) {
  for (const name of names) await act(async () => press(name));
}

beforeEach(() => {
  setAnalyticsSinks([{ event: name => mockLog.push(name), record: name => mockLog.push(name) }]);
  appStore.dispatch(setProfileData({ userid: 7, profile_id: 1, is_seller: true }));
  renderScreen(<AccountSettingScreen navigation={navigation} route={{} as never} />);
});
afterEach(async () => {
  mockLog.length = 0;
  resetStore();
  await clearAll();
});

test.each<[string[], unknown[]]>([
  [['Catalog Progress Report'], ['click_on_cpr', 'CatalogProgressReportScreen']],
  [
    ['My Orvanta Profile', 'My Business Details'],
    ['clicked_on_my_profile_detail', ['SellerDetailScreen', { profileId: '1' }]],
  ],
  [
    ['Leads & Inquiries', 'Received Inquiries'],
    ['EnquireListBySellerScreen', 'clicked_on_recieved_inquiries'],
  ],
  [
    ['Leads & Inquiries', 'Buy Trade Leads'],
    ['clicked_on_buy_leads', 'click_buylead_account'],
  ],
  [['Settings', 'Inquiries Settings'], ['InquiriesSettingsScreen']],
])('a seller presses %j for the first time', async (names, log) => {
  await pressAll(...names);
  expect(mockLog).toEqual(log);
});

test('an untitled mark is named after its entry, and reads the catalogue when it is pressed', async () => {
  await pressAll('Manage Product', 'Add New Product');
  await act(async () => void appStore.dispatch(setSellerCatalog([{}] as never)));
  const [, mark] = screen.getAllByRole('button', { name: 'Add New Product' });
  await act(async () => fireEvent.press(mark));
  expect(mockLog).toEqual(['clicked_on_add_new_product', ['AddNewProductScreen', { source: '', isCatalog: true }]]);
});

test('in the buyer view "Message" opens the requirements without an event or a mark', async () => {
  await act(async () => void appStore.dispatch(setCurrentScreen(true)));
  await pressAll('Message');
  expect(mockLog).toEqual(['MyRequirementScreen']);
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
});
