import { beforeEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef, startAtHome } from '@/navigation';
import { setAnalyticsSinks } from '@/platform/analytics';
import type { AnalyticsSink } from '@/platform/analyticsService';
import { setProfileData } from '@/state/auth/slice';
import { setSellerCatalog } from '@/state/product/slice';
import { appStore } from '@/state/store';
import { clearAll } from '@/utils/storage';
import { renderWithStore } from '../../../test/render';
import { RootNavigation } from '../navigators/RootNavigation';

jest.mock('../navigators/screens', () => {
  const Blank = () => null;
  return { screens: new Proxy({}, { get: () => Blank }) };
});

const logged: unknown[] = [];
const sink: AnalyticsSink = {
  event: (name, params) => logged.push([name, params]),
  record: (name, params) => logged.push([name, params]),
};

const press = async (name: string, role = 'button') => {
  await act(async () => fireEvent.press(screen.getAllByRole(role, { name }).at(-1)!));
  await act(async () => {}); // seen coach marks are read from storage
};
const pressTab = (name: string) => press(name, 'tab');
const back = () => act(async () => navigationRef.goBack());
const currentRoute = () => {
  const { name, params } = navigationRef.getCurrentRoute()!;
  return params ? [name, params] : [name];
};
const isSheetOpen = () => screen.queryByRole('button', { name: 'OV Services', expanded: true }) !== null;

async function start(role: string) {
  appStore.dispatch(setProfileData({ userid: 7, profile_id: 1, is_seller: role === 'seller', ifpaid: false }));
  renderWithStore(<RootNavigation />);
  await act(async () => startAtHome());
}

beforeEach(async () => {
  await clearAll();
  setAnalyticsSinks([sink]);
  logged.length = 0;
});

const conversations = 'Keep a Track of Your Conversations';
const newProduct = 'Upload and Promote Your Product for FREE';

test.each([
  ['buyer', 'Message', conversations, ['MyRequirementScreen']],
  ['buyer', 'Category', 'Search Products by Category', ['CategoryScreen']],
  ['buyer', 'Account', 'Monitor Your Daily Activity', ['AccountScreen']],
  ['seller', 'Inquiry', conversations, ['InquiryScreen']],
  ['seller', 'Buy Trade Leads', 'Consume Leads, Close More Deals', ['NewBuyLeadListingScreen']],
  ['seller', 'Add Product', newProduct, ['AddNewProductScreen', { source: '' }]],
])('for a %s, "%s" shows its coach mark once, then opens its screen', async (role, tab, mark, target) => {
  await start(role);
  const home = currentRoute();
  await pressTab(tab);
  expect(currentRoute()).toEqual(home);
  await press(mark);
  expect(currentRoute()).toEqual(target);
  const isAccount = ['Account', 'Add Product'].includes(tab);
  expect(logged).toEqual(isAccount ? [['click_account_homepage', { user_id: '7' }]] : []);

  await back();
  await pressTab(tab);
  expect(currentRoute()).toEqual(target);
  expect(logged).toHaveLength(isAccount ? 1 : 0);
});

test('the centre button opens the services sheet, whose tiles navigate', async () => {
  await start('buyer');
  await press('OV Services');
  await press('OV Services Launch');
  expect(isSheetOpen()).toBe(true);
  expect(logged).toEqual([['clicked_pbr_on_tab', { userid: '7' }]]);

  // Navigating from a coach mark leaves the sheet open.
  await pressTab('Category');
  await press('Search Products by Category');
  await back();
  expect(isSheetOpen()).toBe(true);

  await press('Ov Pay');
  expect(currentRoute()).toEqual([
    'WebviewScreen',
    { url: expect.stringMatching(/\/ov-pay\/$/), headerName: 'Ov Pay' },
  ]);
  await back();
  expect(isSheetOpen()).toBe(false);
});

test('a seller with a catalogue opens the product form with isCatalog', async () => {
  appStore.dispatch(setSellerCatalog([{}] as never));
  await start('seller');
  await pressTab('Add Product');
  await press(newProduct);
  expect(currentRoute()).toEqual(['AddNewProductScreen', { source: '', isCatalog: true }]);
});

test('the tab bar is hidden until the profile has loaded', async () => {
  await start('buyer');
  await act(async () => void appStore.dispatch(setProfileData(null)));
  expect(screen.queryByRole('tablist')).toBeNull();
});
