import { afterEach, expect, jest, test } from '@jest/globals';

import { clearAuthReducer, setProfileData } from '@/state/auth/slice';
import { appStore } from '@/state/store';
import { navigationRef } from './open';
import { openHome, openProfileCompletion } from './openers';

const profile = { userid: 5, profile_id: 50 };
jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReturnValue(undefined);
const opened = () => dispatch.mock.lastCall?.[0];

afterEach(() => void appStore.dispatch(clearAuthReducer()));

test.each([
  ['no e-mail address', { co_name: 'Pipes Ltd' }, 'Personal Details'],
  ['no company', { default_email: 'a@b.in' }, 'Business Details'],
  ['nothing missing', { default_email: 'a@b.in', co_name: 'Pipes Ltd' }, ''],
])('a profile with %s opens on the right section', (_, fields, categoryName) => {
  appStore.dispatch(setProfileData({ ...profile, ...fields }));
  openProfileCompletion();
  expect(opened()).toMatchObject({
    payload: { params: { screen: 'NewUpdateProfileScreen', params: { categoryName } } },
  });
});

test("openHome selects the buyer's home tab, and returns a seller to the current tab", () => {
  openHome();
  expect(opened()).toMatchObject({ payload: { name: 'HomeNavigation', params: { screen: 'HomeScreen' } } });
  appStore.dispatch(setProfileData({ ...profile, is_seller: true }));
  openHome();
  expect(opened()).toMatchObject({ payload: { name: 'HomeNavigation', params: {}, pop: true } });
  expect(opened()).not.toHaveProperty('payload.params.screen');
});
