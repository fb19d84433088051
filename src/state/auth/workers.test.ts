import { afterEach, expect, test } from '@jest/globals';
import { waitFor } from '@testing-library/react-native';
import type { IncomingHttpHeaders } from 'http';

import { clearAll, getData, storeData } from '@/utils/storage';
import { holdReply, ok, received, receivedAt, replies, settle } from '../../../test/server';
import { resetStore } from '../../../test/store';
import { requestLatestBuylead, requestSuggestedAction } from '../home/slice';
import { appStore } from '../store';
import {
  clearAuthReducer,
  requestGetProfileData,
  requestNewEmailLogin,
  requestRefreshToken,
  requestSaveMoreDetails,
  requestUserForceLogout,
  requestUserLogout,
  requestValidateOtp,
  setProfileData,
  setUserLogOut,
} from './slice';

const LOGIN = 'app_login_api/verify_from_email';
const PROFILE = 'app_login_api/get_profile';
const REFRESH = 'app_login_api/refresh_token';
const LOGOUT = 'app_login_api/logout';
const LEADS = 'lead_list';
const ACTIONS = 'profile/suggested_action';

const refused = { status_code: 401, msg: 'token expired' };
const count = (path: string) => receivedAt(path).length;
const state = () => appStore.getState();
const { dispatch } = appStore;

afterEach(async () => {
  resetStore();
  await clearAll();
});

test('a sign-in stores the tokens and fetches the profile with them', async () => {
  await storeData('@deviceId', 'phone-1');
  replies[LOGIN] = { ...ok({ access_token: 'A1', refresh_token: 'R1' }), register: true };
  replies[PROFILE] = ok({ userid: 7 });
  dispatch(requestNewEmailLogin({ email: 'a@b.c', password: 'secret' }));
  await waitFor(() => expect(state().authReducer.profileData).toEqual({ userid: 7 }));
  expect(state().authReducer.emailLogindata).toMatchObject({ register: true });
  expect(received[0].body).toMatchObject({ email: 'a@b.c', device_id: 'phone-1', device_uuid: 'phone-1', model: null });
  expect(received[1].headers['x-authorization']).toBe('A1');
  expect(await getData('@refresh_token')).toBe('R1');
});

test.each([
  [{ status_code: 401, msg: 'Wrong password' }, 'Wrong password'],
  [500, 'Something went wrong!'],
])("a failed sign-in shows the error and doesn't refresh the token", async (reply, error) => {
  replies[LOGIN] = reply;
  dispatch(requestNewEmailLogin({ email: 'a@b.c', password: 'x' }));
  await waitFor(() => expect(state().apiReducer).toMatchObject({ loading: false, error }));
  expect(received).toHaveLength(1);
});

test.each([
  ['tokens', ok({}), ok({ userid: 7 })],
  ['a user', ok({ access_token: 'A1', refresh_token: 'R1' }), ok({})],
])('a sign-in without %s fails', async (_, login, profile) => {
  Object.assign(replies, { [LOGIN]: login, [PROFILE]: profile });
  dispatch(requestNewEmailLogin({ email: 'a@b.c', password: 'secret' }));
  await waitFor(() => expect(state().apiReducer.error).toBe('Something went wrong!'));
  expect(state().authReducer).toMatchObject({ profileData: null, emailLogindata: null });
  expect([await getData('@isLogin'), await getData('@access_token')]).toEqual([null, null]);
});

const moreDetails = requestSaveMoreDetails({ update: true, name: 'Asha', email: 'a@b.c' });

test.each([
  ['a logout without a response', requestUserLogout(), LOGOUT, () => undefined],
  ['more details without a response', moreDetails, LOGIN, () => undefined],
  ['more details with HTTP 500', moreDetails, LOGIN, 500],
])('%s shows the generic error', async (_, request, path, reply) => {
  replies[path] = reply;
  dispatch(request);
  await waitFor(() => expect(state().apiReducer.error).toBe('Something went wrong!'));
});

/** Accepts only the latest access token, and issues new tokens for the latest refresh token. */
function rotateTokens() {
  let valid = 'A1';
  replies[REFRESH] = ({ body }) => {
    if (body.refresh_token !== `R${valid}`) return refused;
    valid += '1';
    return ok({ access_token: valid, refresh_token: `R${valid}` });
  };
  return ({ headers }: { headers: IncomingHttpHeaders }) => (headers['x-authorization'] === valid ? ok() : refused);
}

test('several unauthorized responses trigger one refresh', async () => {
  await storeData('@refresh_token', 'RA1');
  const guarded = rotateTokens();
  replies[LEADS] = guarded;
  replies[ACTIONS] = guarded;
  replies[PROFILE] = async request => {
    const response = guarded(request);
    await settle(100); // so that the 401 arrives after the refresh
    return response;
  };
  dispatch(requestLatestBuylead({ page_no: 1, message_type: 'lead', limit: 10 }));
  dispatch(requestSuggestedAction(true));
  dispatch(requestGetProfileData());
  await waitFor(async () => expect(await getData('@access_token')).toBe('A11'));
  await settle(150);
  expect(count(REFRESH)).toBe(1);
  expect(state().authReducer.isLogout).toBe(false);
  expect(state().apiReducer).toMatchObject({ loading: false, error: null });
});

test('an endpoint that rejects every token is requested twice, not forever', async () => {
  await storeData('@refresh_token', 'RA1');
  rotateTokens();
  replies[ACTIONS] = refused;
  let seen: unknown = null;
  const leave = appStore.subscribe(() => {
    const { refressTimeStamp } = state().authReducer;
    if (refressTimeStamp === seen) return;
    seen = refressTimeStamp;
    dispatch(requestSuggestedAction());
  });
  dispatch(requestSuggestedAction());
  await waitFor(() => expect(count(ACTIONS)).toBe(2));
  await settle(100);
  leave();
  expect([count(ACTIONS), count(REFRESH)]).toEqual([2, 1]);
});

test.each([
  ['is refused', true, refused],
  ['fails', true, 500],
  ['brings no tokens', true, ok({})],
  ['gets no response', false, () => undefined],
])('a refresh that %s signs the user out: %s', async (_, isLogout, reply) => {
  replies[REFRESH] = reply;
  dispatch(requestRefreshToken());
  await waitFor(() => expect(state().apiReducer).toMatchObject({ loading: false, error: null }));
  expect(state().authReducer.isLogout).toBe(isLogout);
});

test('a response that arrives after sign-out is ignored', async () => {
  const release = holdReply(PROFILE, ok({ userid: 7 }));
  dispatch(requestGetProfileData());
  await waitFor(() => expect(count(PROFILE)).toBe(1));
  dispatch(clearAuthReducer());
  await release();
  expect(state().authReducer.profileData).toBeNull();
});

test('the profile request is retried while the service fails', async () => {
  const responses = [{ status_code: 500, msg: 'busy' }, ok({ userid: 7 })];
  replies[PROFILE] = () => responses.shift();
  dispatch(requestGetProfileData());
  await waitFor(() => expect(state().authReducer.profileData).toEqual({ userid: 7 }), { timeout: 3000 });
});

test('two presses send one logout', async () => {
  dispatch(requestUserLogout());
  dispatch(requestUserLogout());
  await waitFor(() => expect(state().authReducer.isLogout).toBe(true));
  expect(received).toHaveLength(1);
});

test.each([
  [ok(), true, null],
  [500, false, 'Api not working'],
  [() => undefined, false, 'Api not working'],
])('forced logout', async (reply, isForceLogout, error) => {
  replies[LOGOUT] = reply;
  dispatch(requestUserForceLogout());
  await waitFor(() =>
    expect([state().authReducer.isForceLogout, state().apiReducer.error]).toEqual([isForceLogout, error]),
  );
  expect(received[0].query).toEqual({ forced_logout: '1', device_id: 'null' });
});

test('a logout flag from before a sign-in does not end the new session', async () => {
  replies[REFRESH] = refused;
  dispatch(requestRefreshToken());
  await waitFor(() => expect(state().authReducer.isLogout).toBe(true));
  dispatch(setProfileData({ userid: 7, profile_id: 1 }));
  expect(state().authReducer.isLogout).toBe(false);
  dispatch(setUserLogOut());
  dispatch(setProfileData({ userid: 7, profile_id: 2 })); // the same session, refetched
  expect(state().authReducer.isLogout).toBe(true);
});

test('the code is verified by mobile only if the email is empty', () => {
  expect(requestValidateOtp('1234', '+91', '')).toEqual({
    type: 'REQUEST_VALIDATE_OTP',
    data: { otp: '1234', mobile: '+91' },
  });
  expect(requestValidateOtp('1234', '', 'a@b.c').type).toBe('REQUEST_VALIDATE_EMAIL_OTP');
});
