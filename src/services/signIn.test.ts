import { beforeEach, expect, jest, test } from '@jest/globals';
import AsyncStorage from '@react-native-async-storage/async-storage';

import { clearAll, getData } from '@/utils/storage';
import { ok, received, replies, type Reply } from '../../test/server';
import { authServices } from './auth';
import { signInWith } from './signIn';

const MOBILE = 'app_login_api/verify_otp';
const EMAIL = 'app_login_api/verify_from_email';
const PROFILE = 'app_login_api/get_profile';

const tokens = { access_token: 'A1', refresh_token: 'R1' };
const target = { mobile: '+919876543210', email: '', otp: '0123' };

beforeEach(clearAll);

test.each([
  ['mobile', target, MOBILE, { mobile: '+919876543210', otp: '0123' }],
  ['e-mail', { ...target, email: 'a@b.c' }, EMAIL, { email: 'a@b.c', otp: 123 }],
])('verifies a sign-in code by %s', async (_, sent, path, body) => {
  await authServices.verifyOtp(sent);
  expect(received[0]).toMatchObject({ path, body: { ...body, model: null } });
  expect(received[0].headers['x-authorization']).toBeUndefined();
});

const profile = { userid: 7, profile_id: 1 };
const generic = { error: 'Something went wrong!' };

test.each<[string, Record<string, Reply>, object, string | null, true | null]>([
  ['a known user', { [MOBILE]: ok(tokens), [PROFILE]: ok(profile) }, { profile }, 'A1', true],
  ['a new user', { [MOBILE]: ok({ ...tokens, is_new_regis: 1 }) }, { isNew: true }, 'A1', null],
  ['a wrong code', { [MOBILE]: { status_code: 401, msg: 'Wrong code' } }, { error: 'Wrong code' }, null, null],
  [
    'a string status code',
    { [MOBILE]: { ...ok(tokens), status_code: '200', msg: 'Odd' } },
    { error: 'Odd' },
    null,
    null,
  ],
  ['a failed request', { [MOBILE]: 500 }, { error: 'Something went wrong!' }, null, null],
  ['no response', { [MOBILE]: () => undefined }, generic, null, null],
  ['a response without tokens', { [MOBILE]: ok({}) }, generic, null, null],
  ['a profile without a user', { [MOBILE]: ok(tokens), [PROFILE]: ok({}) }, generic, null, null],
  ['no profile at all', { [MOBILE]: ok(tokens), [PROFILE]: ok(null) }, generic, null, null],
  [
    'a refused profile',
    { [MOBILE]: ok(tokens), [PROFILE]: { status_code: 401, msg: 'expired' } },
    { isRefused: true, isProfileMissing: true },
    'A1',
    null,
  ],
  [
    'a failed profile request',
    { [MOBILE]: ok(tokens), [PROFILE]: 502 },
    { error: 'Something went wrong!', isProfileMissing: true },
    'A1',
    null,
  ],
])('sign-in with a code: %s', async (_, responses, result, token, isLogin) => {
  Object.assign(replies, responses);
  expect(await signInWith(authServices.verifyOtp(target))).toEqual(result);
  expect([await getData('@access_token'), await getData('@isLogin')]).toEqual([token, isLogin]);
});

test.each([
  ['a known user', ok(tokens)],
  ['a new user', ok({ ...tokens, is_new_regis: 1 })],
])('sign-in fails for %s if the tokens cannot be stored', async (_, response) => {
  Object.assign(replies, { [MOBILE]: response, [PROFILE]: { status_code: 401, msg: 'No token' } });
  const store = jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('Quota exceeded'));
  expect(await signInWith(authServices.verifyOtp(target))).toEqual(generic);
  store.mockRestore();
});
