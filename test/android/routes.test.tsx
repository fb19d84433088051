// Opens every route and tab of the real app as Android, against the local marketplace.
import type * as Crypto from 'node:crypto';

import { beforeEach, describe, expect, jest, test } from '@jest/globals';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { ActivityIndicator } from 'react-native';

import { App } from '@/app/Root';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { Shimmer } from '@/components/placeholders/Shimmer';
import { stacks } from '@/constants/routes';
import { settings } from '@/constants/settings';
import { navigationRef, open, targets } from '@/navigation';
import type { WebPageProps } from '@/platform/WebPage';
import { clearAuthReducer, requestValidateMobileOtp } from '@/state/auth/slice';
import { resetLogin } from '@/state/defineSlice';
import { whenSettled } from '@/state/requests';
import { appStore } from '@/state/store';
import { clearAll } from '@/utils/storage';
import { demoCode } from '../../marketplace/data/accounts';
import { paymentSettings } from '../../marketplace/data/paymentKeys';
import { buyer, freeSeller, market, seller as paidSeller } from '../market';
import { phoneProblems } from './inspect';
import { type Account, type Visit, visits } from './visits';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual<{ default: object }>('react-native-safe-area-context/jest/mock').default,
);
jest.mock('@/platform/network', () => ({ onNetwork: () => () => {}, isConnected: async () => true }));
jest.mock('@/platform/image', () => ({
  Image: jest.requireActual<{ Image: unknown }>('expo-image').Image,
  prefetchImage() {},
}));
jest.mock('@/platform/digest', () => ({
  digest: async (text: string) =>
    jest.requireActual<typeof Crypto>('node:crypto').createHash('sha256').update(text).digest('hex'),
}));
jest.mock('@/platform/WebPage.web', () => ({
  WebPage: ({ onLoad }: WebPageProps) => void setTimeout(() => onLoad?.()),
}));
jest.mock('@/app/SplashScreen', () => ({ SplashScreen: () => null }));
jest.mock('@/utils/coachMarks', () => ({ hasSeenLearningModal: async () => true }));
jest.setTimeout(120_000);

Object.assign(settings, {
  invoiceKey: paymentSettings.EXPO_PUBLIC_INVOICE_KEY,
  orderHistoryKey: paymentSettings.EXPO_PUBLIC_ORDER_HISTORY_KEY,
});

const mobiles = { buyer, freeSeller, paidSeller };
const problems = new Set<string>();

beforeEach(async () => {
  problems.clear();
  for (const level of ['error', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation((...parts) => {
      if (!/not wrapped in act/.test(String(parts[0]))) problems.add(`${level}: ${parts.join(' ').slice(0, 300)}`);
    });
  }
  market.control.reset();
  appStore.dispatch(clearAuthReducer());
  appStore.dispatch({ type: resetLogin });
  await clearAll();
});

const pause = () => act(() => new Promise(resolve => setTimeout(resolve, 100)));
const shows = (component: unknown) => screen.UNSAFE_queryAllByType(component as ComponentType).length > 0;

/** Waits until the screen has loaded and stopped sending requests, inspecting it on the way. */
async function settle() {
  const deadline = Date.now() + 30_000;
  let requests;
  do {
    if (Date.now() > deadline) return void problems.add('still loading');
    requests = market.control.requests.length;
    await pause();
    phoneProblems().forEach(problem => problems.add(problem));
  } while (
    market.control.requests.length > requests ||
    appStore.getState().apiReducer.loading ||
    shows(Shimmer) ||
    shows(ActivityIndicator)
  );

  if (screen.queryAllByText('Something went wrong!').length > 0) problems.add('the screen is broken');
  if (shows(NoDataFoundComponent)) problems.add('no data on the screen');
}

async function start(account: Account) {
  if (account !== 'nobody') {
    const signIn = requestValidateMobileOtp({ mobile: mobiles[account], otp: demoCode } as never);
    const signedIn = whenSettled(signIn);
    appStore.dispatch(signIn);
    await signedIn;
  }
  render(<App />);
  while (!navigationRef.isReady()) await pause();
}

async function openAlone(name: string, params?: object) {
  await act(async () => navigationRef.resetRoot({ routes: [{ name, params }] }));
  await settle();
}

/** Presses the last control with that name, which is the one in the topmost modal. */
async function press(name: string | RegExp) {
  const control = screen.queryAllByLabelText(name).at(-1) ?? screen.getAllByText(name).at(-1)!;
  await act(async () => fireEvent.press(control));
  await settle();
}

describe.each(Object.entries(stacks))('%s', (navigator, routes) => {
  test.each([...routes])('%s', async route => {
    const { as, params, presses = [[]] }: Visit = visits[route];
    await start(as);
    for (const names of presses) {
      await openAlone(navigator, { screen: route, params });
      expect(navigationRef.getCurrentRoute()?.name).toBe(route);
      for (const name of names) await press(name);
    }
    expect([...problems]).toEqual([]);
  });
});

test('the onboarding', async () => {
  await start('nobody');
  await openAlone('OnboardingScreen');
  expect([...problems]).toEqual([]);
});

test.each(['buyer', 'freeSeller', 'paidSeller'] as const)('the tabs of the %s', async account => {
  await start(account);
  await openAlone('HomeNavigation');
  await press('OV Services');
  for (const tab of navigationRef.getRootState()!.routes[0].state!.routeNames!)
    await openAlone('HomeNavigation', { screen: tab });
  expect([...problems]).toEqual([]);
});

test.each([
  ['another stack', targets.plans],
  ['another tab', targets.inquiryTab],
])('a meeting push shows its prompt over %s', async (_, target) => {
  await start('paidSeller');
  await openAlone('HomeNavigation');
  await act(async () => open(target));
  await settle();
  const { push } = (globalThis as unknown as { phone: { push: { arrive(data: object): void } } }).phone;
  act(() => push.arrive({ send_from: 'sfa_to_mov', reason: 'meeting_code_approval', body: 'Did we meet?' }));
  await screen.findByText('Did we meet?');
  await press('Yes');
  expect(screen.queryByText('Did we meet?')).toBeNull();
  expect([...problems]).toEqual([]);
});
