import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as Picker from 'expo-image-picker';

export interface PickedPicture {
  uri: string;
  type: string;
  base64?: string;
  width: number;
  height: number;
}

class CameraRefused extends Error {
  message = 'The app may not use the camera';
}

/**
 * Lets the user take or choose a picture and cuts it to the size asked for; null when nothing was chosen. Phones show
 * their own tool for the cut. A browser has none, so that there the middle is taken.
 */
export async function pickPicture(
  source: 'camera' | 'library',
  size = { width: 400, height: 400 },
): Promise<PickedPicture | null> {
  if (source === 'camera' && !(await Picker.requestCameraPermissionsAsync()).granted) throw new CameraRefused();
  const pick = source === 'camera' ? Picker.launchCameraAsync : Picker.launchImageLibraryAsync;
  const { assets } = await pick({
    mediaTypes: ['images'],
    allowsEditing: true,
    aspect: [size.width, size.height],
    quality: 1,
  });
  return assets ? cut(assets[0], size) : null;
}

async function cut(picked: Picker.ImagePickerAsset, size: { width: number; height: number }): Promise<PickedPicture> {
  const scale = Math.min(picked.width / size.width, picked.height / size.height);
  const width = size.width * scale;
  const height = size.height * scale;
  const picture = await ImageManipulator.manipulate(picked.uri)
    .crop({ originX: (picked.width - width) / 2, originY: (picked.height - height) / 2, width, height })
    .resize(size)
    .renderAsync();
  const { uri, base64 } = await picture.saveAsync({ format: SaveFormat.JPEG, compress: 0.8, base64: true });
  return { uri, base64, type: 'image/jpeg', ...size };
}
