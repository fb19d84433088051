import { beforeEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { navigationRef, open, startAtHome, startWith, targets } from '@/navigation';
import { setError } from '@/state/api/slice';
import { setProfileData } from '@/state/auth/slice';
import { setCurrentScreen } from '@/state/home/slice';
import { appStore } from '@/state/store';
import { clearAll, storeData } from '@/utils/storage';
import { renderWithStore } from '../../../test/render';
import { shownError } from '../../../test/store';
import { RootNavigation } from './RootNavigation';

jest.mock('./screens', () => {
  const Blank = () => null;
  const Account = () => {
    if (mockIsBroken) throw new Error('broken');
    return null;
  };
  return { screens: new Proxy({}, { get: (_, name) => (name === 'AccountSettingScreen' ? Account : Blank) }) };
});
jest.mock('../tabBar/HomeTab', () => ({ HomeTab: () => null }));
jest.mock('../drawer/SideDrawer', () => ({ SideDrawer: () => null }));
jest.mock('@/platform/links', () => ({ launchLink: async () => mockLink }));
let mockLink = '';
let mockIsBroken = false;

const go = (move: () => void) => act(async () => move());
const current = () => navigationRef.getCurrentRoute();

beforeEach(() => {
  mockLink = '';
  renderWithStore(<RootNavigation />);
});

test('the tabs update when the role changes', async () => {
  await go(() => startWith('HomeNavigation'));
  const names = () => navigationRef.getRootState()?.routes[0].state?.routeNames?.join(' ');
  const buyers = 'HomeScreen MyRequirementScreen AddScreen CommunityScreen AccountScreen';
  const sellers = 'InquiryScreen AddScreen NewBuyLeadListingScreen AddNewProductScreen';
  expect(names()).toBe(buyers);
  const seller = { userid: 7, profile_id: 1, is_seller: true };
  await go(() => appStore.dispatch(setProfileData(seller)));
  expect(names()).toBe(`SellFreeSellerHomeScreen ${sellers}`);
  await go(() => appStore.dispatch(setProfileData({ ...seller, ifpaid: true })));
  expect(names()).toBe(`SellPaidSellerHomeScreen ${sellers}`);
  await go(() => appStore.dispatch(setCurrentScreen(true)));
  expect(names()).toBe(buyers);
});

test('the launch link opens its screen, unless a notification opened the app', async () => {
  mockLink = 'orvanta://search?a=1&q=steel+pipe&city=Pune';
  await go(() => startWith('HomeNavigation'));
  await waitFor(() =>
    expect(current()).toMatchObject({ name: 'ProductListingScreen', params: { title: 'steel pipe' } }),
  );
  expect(appStore.getState().productReducer.filters).toEqual({ city: 'Pune' });
  await go(() => startAtHome(targets.plans));
  expect(current()?.name).toBe('PlansScreen');
});

test('leaving the home clears a pending error', async () => {
  await go(() => startWith('HomeNavigation'));
  appStore.dispatch(setError(''));
  await go(() => open(targets.plans));
  expect(shownError()).toBeNull();
});

test('a crashed tab is rendered again when it is next opened', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await go(() => appStore.dispatch(setProfileData(null)));
  await go(() => startWith('HomeNavigation'));
  mockIsBroken = true;
  await go(() => open(targets.accountTab));
  await go(() => fireEvent.press(screen.getByRole('button', { name: 'Go Back' })));
  mockIsBroken = false;
  await go(() => open(targets.accountTab));
  expect(current()?.name).toBe('AccountScreen');
  expect(screen.queryByText('Something went wrong!')).toBeNull();
});

test('going back from a resumed registration does not end on the splash', async () => {
  await clearAll();
  await storeData('@isRegis', true);
  const reachWelcome = () => waitFor(() => expect(current()?.name).toBe('SegregationWelcomeScreen'), { timeout: 5000 });
  await reachWelcome();
  await go(() => navigationRef.goBack());
  await reachWelcome();
});
