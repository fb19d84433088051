import { afterEach, beforeEach, expect, jest, test } from '@jest/globals';

import type * as Storage from '@/utils/storage';
import { clearAll, getData, storeData } from '@/utils/storage';
import { received, settle } from '../../test/server';
import { receiveInBackground } from './messages';
import type * as Presses from './presses';
import { listenForPresses, registerPressHandler } from './presses';
import { paidSellerRows } from './rows';

jest.mock('@/platform/otherApps', () => ({ openUrl: async (url: string) => void mockLog.push(url) }));
jest.mock('@/navigation', () => ({
  startAtHome: (...targets: { screen: string }[]) => void mockLog.push(['home', ...targets.map(t => t.screen)].join()),
}));
const mockLog: string[] = [];

type Data = Record<string, string>;
const currentPhone = () =>
  (globalThis as unknown as { phone: { push: Record<'press' | 'pressInBackground', (data: Data) => void> } }).phone;
const phone = currentPhone();
const meeting = { send_from: 'sfa_to_mov', reason: 'meeting_code_approval' };

beforeEach(async () => {
  await clearAll();
  listenForPresses();
  listenForPresses();
});
afterEach(() => void (mockLog.length = 0));

test('a press is ignored when signed out, and handled once when signed in', async () => {
  phone.push.press({ notification_type: 'plan' });
  await settle();
  expect(mockLog).toEqual([]);
  await storeData('@isLogin', true);
  await storeData('@notificationCount', 3);
  phone.push.press({ notification_type: 'plan', notification_id: '5' });
  await settle();
  expect(mockLog).toEqual(['home,PlansScreen']);
  expect(received.map(({ path, body }) => [path, body.notification_id])).toEqual([
    ['restapi/notification_mark_read', '5'],
  ]);
  expect(await getData('@notificationCount')).toBe(0);
});

test('a meeting push prompts at once if a home is mounted, and is stored otherwise', async () => {
  await storeData('@isLogin', true);
  const showMeetingPrompt = jest.fn();
  const unregister = registerPressHandler({ rows: paidSellerRows, showMeetingPrompt });
  phone.push.pressInBackground(meeting);
  phone.push.pressInBackground({ fp_new_page: '1' });
  await settle();
  expect(showMeetingPrompt.mock.calls).toEqual([[meeting]]);
  expect(mockLog).toEqual(['home,MyProductScreen']);

  unregister();
  phone.push.pressInBackground(meeting);
  await settle();
  expect(mockLog).toEqual(['home,MyProductScreen', 'home']);
  expect(await getData('@fromKill')).toEqual(meeting);
});

test.each([
  ['https://orvanta.example/sale', ['home', 'https://orvanta.example/sale']],
  ['javascript:alert(1)', ['home']],
  ['intent://x#Intent;end', ['home']],
])('redirect_url only opens web URLs: %s', async (redirect_url, log) => {
  await storeData('@isLogin', true);
  phone.push.press({ redirect_url });
  await settle();
  expect(mockLog).toEqual(log);
});

test('a loan message without a web URL opens no page', async () => {
  await storeData('@isLogin', true);
  phone.push.press({ notification_type: 'loan', url: 'javascript:alert(1)' });
  await settle();
  expect(mockLog).toEqual(['home']);
});

test.each([
  [true, meeting],
  [false, null],
])('signed in: %j, a meeting push that launches the app stores %j for the home', async (isLogin, stored) => {
  Object.assign(phone, { launch: { push: meeting } });
  // The launch is read only once per process.
  await jest.isolateModulesAsync(async () => {
    const storage = jest.requireActual<typeof Storage>('@/utils/storage');
    await storage.storeData('@isLogin', isLogin);
    expect(await jest.requireActual<typeof Presses>('./presses').takeLaunchPush()).toEqual(meeting);
    expect(await storage.getData('@fromKill')).toEqual(stored);
  });
});

test.each<['press' | 'pressInBackground', boolean, Data | null]>([
  ['press', true, null],
  ['pressInBackground', true, null],
  ['press', false, meeting],
])('after %s of the launching notification, signed in: %j, the splash gets %j', async (press, isLogin, taken) => {
  Object.assign(currentPhone(), { launch: { push: meeting } });
  await jest.isolateModulesAsync(async () => {
    await jest.requireActual<typeof Storage>('@/utils/storage').storeData('@isLogin', isLogin);
    const presses = jest.requireActual<typeof Presses>('./presses');
    presses.listenForPresses();
    presses.registerPressHandler({ rows: paidSellerRows, showMeetingPrompt: () => {} });
    currentPhone().push[press](meeting);
    await settle();
    expect(await presses.takeLaunchPush()).toEqual(taken);
  });
});

test.each([
  [true, null, 2],
  [true, 'many', 2],
  [true, 4, 6],
  [false, null, null],
])('signed in: %j, two messages at once turn a count of %j into %j', async (isLogin, count, sum) => {
  await storeData('@isLogin', isLogin);
  await storeData('@notificationCount', count);
  await Promise.all([receiveInBackground({ data: {} }), receiveInBackground({ data: {} })]);
  expect(await getData('@notificationCount')).toBe(sum);
});
