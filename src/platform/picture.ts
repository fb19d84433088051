import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as Picker from 'expo-image-picker';
import { Platform } from 'react-native';

import { pickerDismissal } from './dismissal';
import type { LocalFile } from './filePart';

export interface PictureSize {
  width: number;
  height: number;
}

/** A cropped JPEG. */
export interface PickedPicture extends LocalFile, PictureSize {
  base64: string;
}

/**
 * Takes or picks a photo and crops it to `size`; null when the user cancels. Phones show their own crop tool. Browsers
 * have none, and that of iOS crops only squares; there the centre is used.
 */
export async function pickPicture(
  source: 'camera' | 'library',
  size: PictureSize = { width: 400, height: 400 },
): Promise<PickedPicture | null> {
  if (source === 'camera' && !(await Picker.requestCameraPermissionsAsync()).granted) {
    throw Object.assign(new Error('The app may not use the camera'), { name: 'CameraRefused' });
  }
  const pick = source === 'camera' ? Picker.launchCameraAsync : Picker.launchImageLibraryAsync;
  const { assets } = await pick({
    mediaTypes: ['images'],
    allowsEditing: Platform.OS !== 'ios' || size.width === size.height,
    aspect: [size.width, size.height],
    quality: 1,
  }).finally(pickerDismissal);
  return assets ? crop(assets[0], size) : null;
}

async function crop(picked: Picker.ImagePickerAsset, size: PictureSize): Promise<PickedPicture> {
  const image = await ImageManipulator.manipulate(picked.uri).crop(centreOf(picked, size)).resize(size).renderAsync();
  const { uri, base64 = '' } = await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.8, base64: true });
  return { uri, base64, type: 'image/jpeg', name: fileNameOf(uri), ...size };
}

/** In whole pixels: the native croppers reject a rectangle that exceeds the image by a rounding error. */
function centreOf(image: PictureSize, size: PictureSize) {
  const scale = Math.min(image.width / size.width, image.height / size.height);
  const width = Math.round(size.width * scale);
  const height = Math.round(size.height * scale);
  return {
    originX: Math.floor((image.width - width) / 2),
    originY: Math.floor((image.height - height) / 2),
    width,
    height,
  };
}

/** A browser's blob or data URL has no file name. */
const fileNameOf = (uri: string) => (uri.startsWith('file:') && uri.split('/').pop()) || `photo-${Date.now()}.jpg`;
