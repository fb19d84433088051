import { afterEach, expect, jest, test } from '@jest/globals';
import { waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { requestGetProfileData } from '@/state/auth/slice';
import { appStore } from '@/state/store';
import { ok, received, replies, settle } from '../../test/server';
import { resetStore } from '../../test/store';
import { secure } from './secure';

interface Item {
  value: string;
  keychainAccessible?: number;
}

/** Like the iOS keychain: by default a locked phone can't read an item, and an update keeps the item's setting. */
const mockKeychain = { items: new Map<string, Item>(), isLocked: false };
jest.mock('expo-secure-store', () => ({
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
  getItemAsync: async (key: string) => {
    const item = mockKeychain.items.get(key);
    if (item && mockKeychain.isLocked && item.keychainAccessible !== 1) throw new Error('Locked');
    return item?.value ?? null;
  },
  setItemAsync: async (key: string, value: string, options?: Omit<Item, 'value'>) =>
    void mockKeychain.items.set(key, { ...options, ...mockKeychain.items.get(key), value }),
  deleteItemAsync: async (key: string) => void mockKeychain.items.delete(key),
}));
jest.mock('@/platform/secure', () => jest.requireActual('./secure.ts')); // the phone's, not the browser's

function lock(isLocked: boolean, state: AppStateStatus) {
  mockKeychain.isLocked = isLocked;
  AppState.currentState = state;
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
}

const state = () => appStore.getState().authReducer;

afterEach(() => {
  lock(false, 'active');
  resetStore();
});

test('tokens can be read while the phone is locked, also where an older item is replaced', async () => {
  mockKeychain.items.set('access_token', { value: 'A1' });
  await secure.set('@access_token', 'A2');
  lock(true, 'background');
  expect(await secure.get('@access_token')).toBe('A2');
});

const PROFILE = 'app_login_api/get_profile';
const REFRESH = 'app_login_api/refresh_token';

test.each<[string, AppStateStatus, string[], boolean]>([
  ['in the background waits until the app is opened', 'background', [], false],
  ['in the foreground counts as missing', 'active', [PROFILE, REFRESH], true],
])('a token that cannot be read %s', async (_, appState, paths, isLogout) => {
  mockKeychain.items.set('access_token', { value: '"A1"' });
  replies[PROFILE] = ({ headers }) => (headers['x-authorization'] ? ok({ userid: 7 }) : { status_code: 401 });
  replies[REFRESH] = { status_code: 401 };
  lock(true, appState);
  appStore.dispatch(requestGetProfileData());
  await settle(200);
  expect([received.map(({ path }) => path), state().isLogout]).toEqual([paths, isLogout]);
  if (isLogout) return;

  lock(false, 'active');
  await waitFor(() => expect(state().profileData).toEqual({ userid: 7 }));
});
