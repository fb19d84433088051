import { afterEach, expect, jest, test } from '@jest/globals';
import { Platform } from 'react-native';

import { picker } from '../../test/picker';
import { pickDocument } from './document';
import { pickPicture } from './picture';

jest.mock('expo-document-picker', () => ({
  getDocumentAsync: async () => ({ assets: [{ uri: 'file:///price-list', name: 'price-list', mimeType: null }] }),
}));

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a document without a MIME type is sent as binary data', async () => {
  expect(await pickDocument()).toEqual({
    uri: 'file:///price-list',
    name: 'price-list',
    type: 'application/octet-stream',
  });
});

test.each<['ios' | 'android', number, boolean]>([
  ['ios', 400, true],
  ['ios', 300, false],
  ['android', 300, true],
])("on %s, the picker's editor for a photo %i wide and 400 high is used: %s", async (os, width, isUsed) => {
  jest.replaceProperty(Platform, 'OS', os);
  await pickPicture('library', { width, height: 400 });
  expect(picker.allowsEditing).toBe(isUsed);
});

test.each<[string, () => Promise<unknown>]>([
  ['photo', () => pickPicture('library')],
  ['document', pickDocument],
])('iOS returns a %s once its picker has been dismissed', async (_, pick) => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  jest.useFakeTimers();
  const onPicked = jest.fn();
  void pick().then(onPicked);
  await jest.advanceTimersByTimeAsync(500);
  expect(onPicked).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);
  expect(onPicked).toHaveBeenCalled();
});
