import { expect, jest, test } from '@jest/globals';

import { alerts } from '../../test/alerts';
import { picker } from '../../test/picker';
import { pickPhoto } from './photo';

const mockOpenSettings = jest.fn();
const mockDevice = { osType: 'ANDROID' };
jest.mock('@/platform/otherApps', () => ({ openSettings: () => mockOpenSettings() }));
jest.mock('@/platform/device', () => ({
  get osType() {
    return mockDevice.osType;
  },
}));

test.each([1005, 1013, 4032])('crops a photo %i pixels wide inside its bounds', async width => {
  picker.photo = { width, height: 5001 };
  expect(await pickPhoto('Gallery')).toMatchObject({ type: 'image/jpeg', width: 400, height: 400 });
  expect(picker.cropped).toEqual({ originX: 0, originY: Math.floor((5001 - width) / 2), width, height: width });
});

test.each([
  ['file:///cache/ImageManipulator/7f3a.jpg', /^7f3a\.jpg$/],
  ['blob:http://localhost/7f3a', /^photo-\d+\.jpg$/],
  ['data:image/jpeg;base64,/9j/4AAQ', /^photo-\d+\.jpg$/],
])('names the file saved at %s', async (uri, name) => {
  picker.savedUri = uri;
  expect((await pickPhoto('Gallery'))?.name).toMatch(name);
});

test('shows nothing when the picker is cancelled', async () => {
  picker.photo = null;
  expect(await pickPhoto('Camera')).toBeNull();
  expect(alerts).toEqual([]);
});

test.each([
  ['ANDROID', false, ['Go to Settings', 'Cancel'], 1],
  ['IOS', false, ['OK'], 0],
  ['IOS', true, ['OK'], 1],
])('a denied camera on %s with okOpensSettings %s offers %j', async (osType, okOpensSettings, buttons, opened) => {
  mockDevice.osType = osType;
  mockOpenSettings.mockClear();
  picker.isCameraAllowed = false;

  expect(await pickPhoto('Camera', { okOpensSettings })).toBeNull();
  expect(alerts).toMatchObject([
    {
      title: 'Permission Denied',
      message: 'Please grant permission for Camera in your device settings.',
      buttons: buttons.map(text => ({ text })),
    },
  ]);
  alerts[0].buttons[0].onPress?.();
  expect(mockOpenSettings).toHaveBeenCalledTimes(opened);
});
