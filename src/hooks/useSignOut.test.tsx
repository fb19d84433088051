import { afterEach, beforeEach, expect, jest, test } from '@jest/globals';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, waitFor } from '@testing-library/react-native';

import { setProfileData, setUserLogOut } from '@/state/auth/slice';
import { requestSellerBanner, setCurrentScreen, setLatestBuyLead } from '@/state/home/slice';
import { appStore } from '@/state/store';
import { getData, storeData } from '@/utils/storage';
import { alerts } from '../../test/alerts';
import { renderWithStore } from '../../test/render';
import { received, receivedAt, replies } from '../../test/server';
import { useForcedLogout } from './useForcedLogout';
import { onLogoutPress, useSignOut } from './useSignOut';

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

test('a banner response without the keep-session flag signs the user out', async () => {
  replies['profile/homescreen_banner'] = { status_code: 200, msg: '', data: { price: '1' } };
  act(() => void appStore.dispatch(requestSellerBanner()));
  await expectSignedOut();
  expect(receivedAt(LOGOUT)).toMatchObject([{ query: { forced_logout: '1' } }]);
});

test('a logout asks for confirmation', async () => {
  onLogoutPress(appStore.dispatch);
  expect(received).toEqual([]);
  expect(alerts[0]).toMatchObject({ title: 'Logout', message: 'Do you want to logout?' });
  act(() => alerts[0].buttons.find(({ text }) => text === 'Yes')?.onPress?.());
  await expectSignedOut();
});
