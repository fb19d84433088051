import { afterEach, beforeEach, expect, jest, test } from '@jest/globals';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { RootNavigation } from '@/app/navigators/RootNavigation';
import { navigationRef, open, startWith, type Target } from '@/navigation';
import { setProfileData, setUserLogOut } from '@/state/auth/slice';
import { appStore } from '@/state/store';
import { colors } from '@/theme/colors';
import { clearAll, getData, type StorageKey, storeData } from '@/utils/storage';
import { renderWithStore } from '../../../test/render';
import { bodiesAt, holdReply, ok, replies } from '../../../test/server';
import { resetStore, shownError } from '../../../test/store';
import { finishRegistration } from './finishSignIn';

jest.mock('@/app/navigators/HomeNavigation', () => ({ HomeNavigation: () => null }));

const SEND = 'app_login_api/login_app';
const VERIFY = 'app_login_api/verify_otp';
const VERIFY_EMAIL = 'app_login_api/verify_from_email';
const PROFILE = 'app_login_api/get_profile';
const REFRESH = 'app_login_api/refresh_token';

const tokens = { access_token: 'A1', refresh_token: 'R1' };

const route = () => navigationRef.getCurrentRoute()?.name;
const button = (name: string) => screen.findByRole('button', { name });
const press = async (name: string) => {
  const found = await button(name);
  await act(async () => void fireEvent.press(found));
};
const type = (label: string, text: string) =>
  act(async () => void fireEvent.changeText(screen.getByLabelText(label), text));
const enter = async (target: Omit<Target, 'navigator'>) => {
  await act(async () => open({ navigator: 'AuthNavigation', ...target } as Target));
  await waitFor(() => expect(route()).toBe(target.screen));
};

beforeEach(async () => {
  renderWithStore(<RootNavigation />);
  await act(async () => startWith('AuthNavigation'));
  await button('LOGIN WITH E-MAIL');
});

afterEach(async () => {
  await act(async () => resetStore());
  await clearAll();
});

test.each([
  ['', 'Mobile should not be empty'],
  ['900000000', 'Mobile should be equal to 10'],
])('the number "%s" is not sent: %s', async (number, message) => {
  await type('Mobile Number', number);
  await press('Continue to Sign In');
  screen.getByText(message);
  await type('Mobile Number', '9');
  expect(screen.queryByText(message)).toBeNull();
  expect(bodiesAt(SEND)).toEqual([]);
});

test('the code is requested once, and is checked against the number that it was sent to', async () => {
  const release = holdReply(SEND, { ...ok({}), success: true });
  await type('Mobile Number', '9000000003');
  await press('Continue to Sign In');
  await press('Continue to Sign In');
  await type('Mobile Number', '900000000');
  await release();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.params).toEqual({ mobile: '+919000000003', email: '' }));
  expect(bodiesAt(SEND)).toHaveLength(1);
});

async function sendCode(code: string, email = '') {
  await enter({ screen: 'OtpScreen', params: { mobile: '+919000000003', email } });
  for (const [cell, key] of [...code].entries()) {
    await act(async () => {
      fireEvent(await screen.findByLabelText(`Digit ${cell + 1}`), 'keyPress', { nativeEvent: { key } });
    });
  }
  await press('Verify And Proceed');
}

const generic = 'Something went wrong!';

test.each([
  ['a known user goes home', ok(tokens), ok({ userid: 7 }), 'HomeNavigation', { '@isLogin': true }, null],
  [
    'a new user chooses a side first',
    ok({ ...tokens, is_new_regis: 1 }),
    ok({ userid: 7 }),
    'SegregationWelcomeScreen',
    { '@isLogin': null, '@isRegis': true },
    null,
  ],
  ['a wrong code', { status_code: 400, msg: 'Wrong' }, 500, 'OtpScreen', { '@access_token': null }, 'Wrong'],
  [
    'a code as text',
    { status_code: '200', msg: 'Odd', data: tokens },
    500,
    'OtpScreen',
    { '@access_token': null },
    'Odd',
  ],
  ['no tokens', { status_code: 200, msg: 'Fine' }, 500, 'OtpScreen', { '@access_token': null }, generic],
  ['an empty profile', ok(tokens), ok({}), 'OtpScreen', { '@access_token': null, '@refresh_token': null }, generic],
  ['a refused profile', ok(tokens), { status_code: 401, msg: 'x' }, 'OtpScreen', { '@isLogin': null }, null],
])('one-time password: %s', async (_, verified, profile, end, stored, error) => {
  replies[VERIFY] = verified;
  replies[PROFILE] = profile;
  replies[REFRESH] = ok({ access_token: 'A2', refresh_token: 'R2' });
  await sendCode('0123');
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  await waitFor(() => expect(route()).toBe(end));
  expect(bodiesAt(VERIFY)).toMatchObject([{ mobile: '+919000000003', otp: '0123' }]);
  await waitFor(() => expect(shownError()).toBe(error));
  for (const [key, value] of Object.entries(stored))
    expect([key, await getData(key as StorageKey)]).toEqual([key, value]);
});

test('three digits are not submitted; an email code is sent as a number', async () => {
  await sendCode('012');
  expect(bodiesAt(VERIFY)).toEqual([]);
  replies[VERIFY_EMAIL] = { status_code: 400, msg: 'Wrong' };
  await act(async () => startWith('AuthNavigation'));
  await sendCode('0123', 'A@b.in');
  await waitFor(() => expect(bodiesAt(VERIFY_EMAIL)).toMatchObject([{ email: 'A@b.in', otp: 123 }]));
});

test('a logout flag from before a registration does not end the new session', async () => {
  await storeData('@isRegis', true);
  appStore.dispatch(setUserLogOut());
  await act(async () => finishRegistration(appStore));
  expect(route()).toBe('HomeNavigation');
  expect(appStore.getState().authReducer).toMatchObject({ isLogout: false, isLoggedIn: true });
  expect([await getData('@isLogin'), await getData('@isRegis')]).toEqual([true, null]);
});

test('a rejected token refresh leads from an unfinished registration to the sign-in', async () => {
  await storeData('@isRegis', true);
  await act(async () => startWith('SplashScreen'));
  replies['profile/update_profile'] = replies[REFRESH] = { status_code: 401, msg: 'Invalid token' };
  const buy = await screen.findByText('खरीदना है');
  await act(async () => void fireEvent.press(buy));
  await waitFor(() => expect(route()).toBe('LoginScreen'));
  expect(navigationRef.canGoBack()).toBe(false);
  await waitFor(async () => expect(await getData('@isRegis')).toBeNull());
});

test.each([
  ['1', 'MoreDetailsScreen'],
  [undefined, 'HomeNavigation'],
])('a password sign-in with register %s opens %s', async (register, end) => {
  replies[VERIFY_EMAIL] = { ...ok(tokens), register };
  replies[PROFILE] = ok({ userid: 7 });
  // Another session was lost before.
  act(() => [setProfileData({ userid: 3, profile_id: 3 }), setUserLogOut()].forEach(appStore.dispatch));
  await enter({ screen: 'EmailLoginScreen' });
  await type('Enter Email', ' Asha@Shop.in ');
  await press('Continue to Sign In');
  await waitFor(() => expect(route()).toBe(end));
  expect(bodiesAt(VERIFY_EMAIL)).toMatchObject([{ email: 'asha@shop.in', password: '' }]);
  expect(appStore.getState().authReducer).toMatchObject({ isLogout: false, profileData: { userid: 7 } });
});

test('the message of the last attempt leaves a corrected email unmarked', async () => {
  await enter({ screen: 'EmailLoginScreen' });
  await press('Continue to Sign In');
  await type('Enter Email', 'asha@shop.in');
  screen.getByText('Please Enter Register Email Id');
  expect(screen.getByLabelText('Enter Email')).toHaveStyle({ color: colors.darkBlue });
});

test.each([
  ['A', '9', 'Name should not be smaller than 2.'],
  [' Al ', '90000000001', 'Mobile should be equal to 10'],
  [' Al ', '9000000001', undefined],
])('more details: "%s" and %s', async (name, mobile, message) => {
  await enter({ screen: 'MoreDetailsScreen', params: { email: 'a@b.in' } });
  await type('Name', name);
  await type('Mobile', mobile);
  await press('Submit');
  if (message) {
    expect(screen.getAllByRole('alert').map(alert => alert.props.children)).toEqual([message]);
    expect(bodiesAt(VERIFY_EMAIL)).toEqual([]);
  } else {
    await waitFor(() => expect(route()).toBe('HomeNavigation'));
    expect(bodiesAt(VERIFY_EMAIL)).toEqual([{ update: true, name, mobile }]);
  }
});

test.each([
  [true, false, 'HomeNavigation'],
  [true, true, 'AuthNavigation'],
  [null, false, 'AuthNavigation'],
])('onboarding with @isLogin %s and isLogout %s opens %s', async (isLogin, isLogout, end) => {
  await clearAll();
  await storeData('@isLogin', isLogin);
  if (isLogout) appStore.dispatch(setUserLogOut());
  await act(async () => startWith('OnboardingScreen'));
  await press('Get Started');
  await waitFor(() => expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([end]));
  expect(await getData('@hasSeenGetStarted')).toBe(true);
});
