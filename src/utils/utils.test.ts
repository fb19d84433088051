import { expect, jest, test } from '@jest/globals';

import { setAnalyticsSinks } from '@/platform/analytics';
import { analyticsTracker, uxCamAnalyticsTracker } from './analytics';
import { buisnessTypeList, buisnessTypeString } from './business';
import { dialNumber } from './dialNumber';
import { pipe, updateObject } from './records';
import { getStatus, productstatusColor } from './status';
import { capitalize, getProductName, ReplaceBrFromStraing, typedAmount } from './text';
import { needsUpdate, updateNeeded } from './version';

const table = <Given, Expected>(name: string, run: (given: Given) => Expected, cases: [Given, Expected][]) =>
  test.each(cases)(`${name} %j`, (given, expected) => expect(run(given)).toEqual(expected));

table('the product in the title', getProductName, [
  ['Steel Pipes Inquiry from Delhi', 'steel pipes'],
  ['Buyer looking for suppliers of Copper Wire', 'copper wire'],
  ['New message', 'New message'],
]);

table('capital letters', capitalize<string | undefined>, [
  ['hELLO  wORLD', 'Hello  World'],
  [undefined, undefined],
]);

table('line breaks', ReplaceBrFromStraing, [['a<br>b<br>c<BR><br/>', 'a\nb\nc<BR><br/>']]);

const format = Number.prototype.toLocaleString;

test.each([
  ['en-IN', '1,250', '1250'],
  ['en-IN', '1,25,000.50', '125000.50'],
  ['hi-IN', '१,२५०', '1250'],
  ['de-DE', '12,50', '12.50'],
  ['de-DE', '12.50', '12.50'],
  ['de-DE', '1.250,50', '1250.50'],
  ['ar-EG', '١٬٢٥٠٫٥', '1250.5'],
])('on a device in %s, the amount "%s" is %s', (locale, typed, amount) => {
  const device = jest.spyOn(Number.prototype, 'toLocaleString').mockImplementation(function (this: number) {
    return format.call(this, locale);
  });
  expect(typedAmount(typed)).toBe(amount);
  device.mockRestore();
});

table('requirement status', getStatus, [
  ['STHER_RNGNG', 'SENT'],
  ['HOLD', 'PENDING'],
  ['sent', 'DELETED'],
  [undefined, 'DELETED'],
]);

table('product status colour', productstatusColor, [
  ['EXPIREDE', '#D8AD3F'],
  ['e', '#D8AD3F'],
  ['EXPIRED', '#0000ff'],
]);

table('number to dial', dialNumber, [
  [{ mask_number: '080123', pin: 45, default_mobile: '98' }, '080123,45'],
  [{ mask_number: '080123', pin: '', default_mobile: '98' }, '98'],
  [{}, ''],
]);

table('newer than version 2.9.1:', (current: string) => needsUpdate(current, '2.9.1'), [
  ['2.10', true],
  ['2.9.2', true],
  ['3', true],
  ['2.9.1', false],
  ['2.9', false],
  ['2.9.1.0', false],
  ['soon', false],
]);

test("the platform's severity decides whether an update is forced", () => {
  const severity = (value: string) => ({ ov_android_app_upgrade_severity: value, ov_ios_app_upgrade_severity: value });
  const updateFor = (value: string) => updateNeeded({ current_version: '2.10', ...severity(value) }, '2.9');
  expect([updateFor('1'), updateFor('2'), updateFor('3')]).toEqual(['forced', 'optional', undefined]);
  expect(updateNeeded({}, '2.9')).toBeUndefined();
});

test('business types convert between flags and names', () => {
  expect(buisnessTypeString(1, false, '', true)).toBe('Exporter,Supplier');
  expect(buisnessTypeList(['Manufacturer', 'Wholesaler'])).toMatchObject({ ifmanu: false, ifwholesaler: true });
});

test('updateObject only updates existing keys', () => {
  const log = jest.spyOn(console, 'log').mockImplementation(() => {});
  const steps = pipe<{ unit: string }>(
    record => updateObject(record, 'unit', 'Kg'),
    record => updateObject(record, 'size' as 'unit', 3),
  );
  expect(steps({ unit: '' })).toEqual({ unit: 'Kg' });
  expect(log).toHaveBeenCalledWith('<size>key is not in object ,not updated array');
  log.mockRestore();
});

test('events and recordings go to their own sinks', () => {
  const calls: unknown[] = [];
  const record =
    (kind: string) =>
    (...args: unknown[]) =>
      calls.push([kind, ...args]);
  setAnalyticsSinks([
    { event: record('event') },
    { record: record('record'), screen: record('screen'), user: record('user') },
  ]);
  analyticsTracker('login _clicked');
  uxCamAnalyticsTracker('buy now', { user_id: '7' }, 1, 'PlanScreen');
  expect(calls).toEqual([
    ['event', 'login__clicked', undefined],
    ['screen', 'PlanScreen'],
    ['user', 'user_type', 'Paid'],
    ['record', 'buy_now', { user_id: '7' }],
  ]);
});
