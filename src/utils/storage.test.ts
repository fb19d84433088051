import { beforeEach, expect, jest, test } from '@jest/globals';
import AsyncStorage from '@react-native-async-storage/async-storage';

import { clearAll, getData, storeData } from './storage';

const mockSafe = new Map<string, string>();
jest.mock('@/platform/secure', () => ({
  secure: {
    get: async (key: string) => mockSafe.get(key) ?? null,
    set: async (key: string, value: string) => void mockSafe.set(key, value),
    remove: async (key: string) => void mockSafe.delete(key),
  },
}));

beforeEach(() => AsyncStorage.clear());

test.each([['text'], [''], [false], [7], [null], [{ 42: { LearningPBR: true } }]])('%j round-trips', async value => {
  await storeData('@fromKill', value);
  expect(await getData('@fromKill')).toEqual(value);
});

test('a missing key reads as null, a corrupt value as undefined', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation(() => {});
  await AsyncStorage.setItem('@brand', 'not JSON');
  expect(await getData('@model')).toBeNull();
  expect(await getData('@brand')).toBeUndefined();
  expect(log).toHaveBeenCalledTimes(1);
  log.mockRestore();
});

test('tokens stay out of AsyncStorage and are removed by clearAll', async () => {
  for (const key of ['@access_token', '@refresh_token', '@deviceId'] as const) await storeData(key, 'A1');
  expect(await AsyncStorage.getAllKeys()).toEqual(['@deviceId']);
  expect(await getData('@access_token')).toBe('A1');

  await clearAll();
  expect(await AsyncStorage.getAllKeys()).toEqual(['@hasSeenGetStarted']);
  expect([await getData('@access_token'), await getData('@refresh_token')]).toEqual([null, null]);
});
