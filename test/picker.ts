import { beforeEach, jest } from '@jest/globals';

const defaults = {
  isCameraAllowed: true,
  /** Null cancels the picker. */
  photo: { width: 1200, height: 1600 } as { width: number; height: number } | null,
  savedUri: 'file:///cache/photo.jpg',
  base64: 'cGhvdG8=',
  /** Whether the picker was opened with its own crop tool. */
  allowsEditing: undefined as boolean | undefined,
  /** The last crop rectangle. */
  cropped: undefined as object | undefined,
};

const mockPicker = { ...defaults };

/** Controls the fake camera, gallery and cropper of the test file that imports it. */
export { mockPicker as picker };

beforeEach(() => void Object.assign(mockPicker, defaults));

jest.mock('expo-image-picker', () => {
  const launch = async ({ allowsEditing }: { allowsEditing: boolean }) => {
    mockPicker.allowsEditing = allowsEditing;
    return { assets: mockPicker.photo && [{ uri: 'file:///original.jpg', ...mockPicker.photo }] };
  };
  return {
    requestCameraPermissionsAsync: async () => ({ granted: mockPicker.isCameraAllowed }),
    launchCameraAsync: launch,
    launchImageLibraryAsync: launch,
  };
});

jest.mock('expo-image-manipulator', () => {
  const context = {
    crop: (rectangle: object): unknown => {
      mockPicker.cropped = rectangle;
      return context;
    },
    resize: (): unknown => context,
    renderAsync: async () => ({ saveAsync: async () => ({ uri: mockPicker.savedUri, base64: mockPicker.base64 }) }),
  };
  return { ImageManipulator: { manipulate: () => context }, SaveFormat: { JPEG: 'jpeg' } };
});
