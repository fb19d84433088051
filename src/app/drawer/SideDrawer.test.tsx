import { afterEach, beforeEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef, open, startAtHome, targets } from '@/navigation';
import { openDrawer } from '@/navigation/drawer';
import { setAnalyticsSinks } from '@/platform/analytics';
import { accountMenu } from '@/screens/account/menu/accountMenu';
import type { ProfileRecord } from '@/services/auth';
import { clearAuthReducer, setProfileData, setUserLogOut } from '@/state/auth/slice';
import { setCurrentScreen } from '@/state/home/slice';
import { appStore } from '@/state/store';
import { alerts } from '../../../test/alerts';
import { renderWithStore } from '../../../test/render';
import { bodiesAt, receivedAt, replies } from '../../../test/server';
import { RootNavigation } from '../navigators/RootNavigation';

jest.mock('../navigators/screens', () => {
  const Blank = () => null;
  return { screens: new Proxy({}, { get: () => Blank }) };
});

const events: string[] = [];
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));
const currentRoute = () => navigationRef.getCurrentRoute()?.name;
const isSellerSide = () => !appStore.getState().homeReducer.currentScreen;

async function start(profile: Partial<ProfileRecord>) {
  appStore.dispatch(setProfileData({ userid: 7, profile_id: 1, ...profile }));
  renderWithStore(<RootNavigation />);
  await act(async () => startAtHome());
  await act(async () => openDrawer());
}

beforeEach(() => setAnalyticsSinks([{ event: name => events.push(name) }]));
afterEach(() => {
  events.length = 0;
  appStore.dispatch(setCurrentScreen(false));
  appStore.dispatch(clearAuthReducer());
});

test.each<[string, Partial<ProfileRecord>, string, string, number]>([
  ['a buyer', { is_seller: false }, 'Switch to Seller', 'SegregationAddGstinScreen', 1],
  ['a seller without a checked business', { isseller: true }, 'Switch to Seller', 'SegregationAddGstinScreen', 0],
  ['a seller on the buyer side', { is_seller: true, ifpaid: true }, 'Seller Dashboard', 'SellPaidSellerHomeScreen', 0],
])('%s switches to the seller view', async (_, profile, button, target, updates) => {
  appStore.dispatch(setCurrentScreen(Boolean(profile.is_seller)));
  await start(profile);
  await press(button);
  await waitFor(() => expect(currentRoute()).toBe(target));
  expect(bodiesAt('profile/update_profile')).toEqual(Array(updates).fill({ is_seller: true }));
  expect(isSellerSide()).toBe(true);
});

test('an entry logs its event, closes the menu and opens its page', async () => {
  await start({ is_seller: true });
  await press('Manage Product');
  await press('My Collections');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'MyProductScreen',
    params: { title: 'My Collections' },
  });
  expect(events).toEqual(['clicked_on_my_collections']);
  expect(screen.queryByText('Account')).toBeNull();
});

test.each([
  ['Log Out', 'clicked_on_logout', 'Do you want to logout?'],
  ['Delete Your Account', 'clicked_on_delete_account', 'Are you sure you want to delete your account?'],
])('"%s" asks for confirmation', async (entry, event, message) => {
  await start({});
  await press('Settings');
  await press(entry);
  expect(alerts).toMatchObject([{ message }]);
  expect(events).toEqual([event]);
  expect(currentRoute()).toBe('HomeScreen');
});

test('signing out works while another screen covers the home', async () => {
  await start({});
  await act(async () => open(targets.wishlist));
  await act(async () => void appStore.dispatch(setUserLogOut()));
  expect(navigationRef.getRootState()?.routes).toMatchObject([{ name: 'AuthNavigation' }]);
});

test("a paid seller's catalogue is fetched once, even if it is empty", async () => {
  replies['restapi/catalog_list'] = { status_code: 204, msg: '', data: [] };
  await start({ is_seller: true, ifpaid: true });
  await waitFor(() => expect(receivedAt('restapi/catalog_list')).toHaveLength(1));
  await act(async () => void appStore.dispatch(setProfileData({ userid: 7, profile_id: 1, ifpaid: true })));
  expect(receivedAt('restapi/catalog_list')).toHaveLength(1);
});

const menu = (options: Partial<Parameters<typeof accountMenu>[0]>) =>
  accountMenu({ sellerView: false, hasDeletedAccount: false, version: '1.2', ...options });
const settings = (options: Parameters<typeof menu>[0]) =>
  menu(options)
    .find(({ heading }) => heading === 'Settings')
    ?.entries.map(({ label }) => label);

test("the menu's entries depend on the view and on where it is shown", () => {
  const names = (sellerView: boolean) => menu({ sellerView }).map(({ heading }) => heading);
  expect(names(false)).toEqual(['My Orvanta Profile', 'Message', 'Settings', 'Ov Assistance']);
  expect(names(true)).toEqual([
    'My Orvanta Profile',
    'Manage Product',
    'Leads & Inquiries',
    'Catalog Progress Report',
    'Settings',
    'Ov Assistance',
  ]);
  const common = ['Terms & Conditions', 'About Us'];
  expect(settings({ hasDeletedAccount: true })).toEqual(['Inquiries Settings', ...common, 'Version : 1.2', 'Log Out']);
  expect(settings({ productForm: () => ({ source: '' }) })).toEqual([
    ...common,
    'Delete Your Account',
    'Version :  1.2',
    'Log Out',
  ]);
});
