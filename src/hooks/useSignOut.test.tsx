import { afterEach, beforeEach, expect, jest, test } from '@jest/globals';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, waitFor } from '@testing-library/react-native';
import { File } from 'expo-file-system';
import { Suspense, use } from 'react';
import { Provider } from 'react-redux';

import { download } from '@/platform/files';
import { pbrNoData } from '@/state/account/slice';
import { noDataAppointmentListing } from '@/state/appointment/slice';
import { setProfileData, setUserLogOut } from '@/state/auth/slice';
import { setCategoryData } from '@/state/category/slice';
import { requestSellerBanner, setCurrentScreen, setForceLogout, setLatestBuyLead } from '@/state/home/slice';
import { inquiryNoData } from '@/state/inquiry/slice';
import { setCreateInvoice } from '@/state/orderHistory/slice';
import { noDataProductList } from '@/state/product/slice';
import { setCat } from '@/state/requirement/slice';
import { setSearchKeyword } from '@/state/search/slice';
import { noSellerProductData } from '@/state/seller/slice';
import { appStore } from '@/state/store';
import { getData, storeData } from '@/utils/storage';
import { alerts } from '../../test/alerts';
import { renderWithStore } from '../../test/render';
import { received, receivedAt, replies } from '../../test/server';
import { resetStore } from '../../test/store';
import { useForcedLogout } from './useForcedLogout';
import { onLogoutPress, useSignOut } from './useSignOut';

jest.mock('expo-intent-launcher', () => ({}));
jest.mock('@/platform/files', () => jest.requireActual('../platform/files.ts')); // the phone's, not the browser's

const LOGOUT = 'app_login_api/logout';
const state = () => appStore.getState();
const navigation = { reset: jest.fn() };

function Home() {
  useSignOut(navigation);
  useForcedLogout(navigation);
  return null;
}

beforeEach(async () => {
  await storeData('@access_token', 'A1');
  await storeData('@seen_learning_modals', { 7: { LearningPBR: true } });
  appStore.dispatch(setProfileData({ userid: 7, profile_id: 1 }));
  appStore.dispatch(setCurrentScreen(true));
  appStore.dispatch(setLatestBuyLead([{ lead_id: 3 } as never]));
  renderWithStore(
    <>
      <Home />
      <Home />
    </>,
  );
});
afterEach(() => void navigation.reset.mockClear());

async function expectSignedOut() {
  await waitFor(() => expect(navigation.reset).toHaveBeenCalledTimes(1));
  expect(navigation.reset).toHaveBeenCalledWith({ index: 0, routes: [{ name: 'AuthNavigation', params: {} }] });
  expect(state()).toMatchObject({
    authReducer: { profileData: null, isLogout: false, isForceLogout: false },
    homeReducer: { currentScreen: false, forceLogout: true, leadList: [] },
  });
  await waitFor(async () => {
    const keys = (await AsyncStorage.getAllKeys()).filter(key => !key.startsWith('persist:'));
    expect(keys).toEqual(['@hasSeenGetStarted']);
  });
  expect(await getData('@access_token')).toBeNull();
}

test("a logout clears the user's data once, however many screens subscribe", async () => {
  act(() => void appStore.dispatch(setUserLogOut()));
  await expectSignedOut();
});

test('every slice but the request status returns to its initial state', () => {
  const fields = [
    pbrNoData('none'),
    noDataAppointmentListing('none'),
    setCategoryData([{}] as never),
    inquiryNoData('none'),
    setCreateInvoice({ id: 1 } as never),
    noDataProductList('none'),
    setCat([{}] as never),
    setSearchKeyword('pipe'),
    noSellerProductData('none'),
  ];
  const slices = ({ apiReducer: _, ...others } = state()) => Object.entries(others);
  act(() => fields.forEach(appStore.dispatch));
  const filled = slices();
  act(() => void appStore.dispatch(setUserLogOut()));
  const signedOut = slices();
  act(resetStore);
  const initial = slices();
  filled.forEach((slice, index) => expect(slice).not.toEqual(initial[index]));
  expect(signedOut).toEqual(initial);
});

test('downloaded files are deleted', async () => {
  const file = new File(await download('https://orvanta.example/7', '7-quotation.pdf'));
  expect(file.exists).toBe(true);
  act(() => void appStore.dispatch(setUserLogOut()));
  await waitFor(() => expect(file.exists).toBe(false));
});

test('a banner response without the keep-session flag signs the user out', async () => {
  replies['profile/homescreen_banner'] = { status_code: 200, msg: '', data: { price: '1' } };
  act(() => void appStore.dispatch(requestSellerBanner()));
  await expectSignedOut();
  expect(receivedAt(LOGOUT)).toMatchObject([{ query: { forced_logout: '1' } }]);
});

test('a forced logout also works while the home is frozen under another tab', async () => {
  const never = new Promise<never>(() => {});
  const Freeze = ({ isFrozen }: { isFrozen: boolean }) => (isFrozen ? use(never) : null);
  const covered = (isFrozen: boolean) => (
    <Provider store={appStore}>
      <Suspense>
        <Freeze isFrozen={isFrozen} />
        <Home />
      </Suspense>
    </Provider>
  );
  screen.rerender(covered(false));
  await act(async () => screen.rerender(covered(true)));
  act(() => void appStore.dispatch(setForceLogout(false)));
  await expectSignedOut();
});

test('a logout asks for confirmation', async () => {
  onLogoutPress(appStore.dispatch);
  expect(received).toEqual([]);
  expect(alerts[0]).toMatchObject({ title: 'Logout', message: 'Do you want to logout?' });
  act(() => alerts[0].buttons.find(({ text }) => text === 'Yes')?.onPress?.());
  await expectSignedOut();
});
