import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as Picker from 'expo-image-picker';
export type Picture = { uri: string; type: string; base64?: string; width: number; height: number };
/** null = cancelled. Phones show the system's crop; the browser has none, so the middle is cut out. */
export async function pickPicture(from: 'camera' | 'library', width = 400, height = 400): Promise<Picture | null> {
  if (from === 'camera' && !(await Picker.requestCameraPermissionsAsync()).granted) throw new Error('permission');
  const r = await (from === 'camera' ? Picker.launchCameraAsync : Picker.launchImageLibraryAsync)({
    mediaTypes: ['images'],
    allowsEditing: true,
    aspect: [width, height],
    quality: 1,
  });
  if (r.canceled) return null;
  const a = r.assets[0];
  const k = Math.min(a.width / width, a.height / height);
  const w = width * k,
    h = height * k;
  const img = await ImageManipulator.manipulate(a.uri)
    .crop({ originX: (a.width - w) / 2, originY: (a.height - h) / 2, width: w, height: h })
    .resize({ width, height })
    .renderAsync();
  const out = await img.saveAsync({ format: SaveFormat.JPEG, compress: 0.8, base64: true });
  return { uri: out.uri, type: 'image/jpeg', base64: out.base64, width: out.width, height: out.height };
}
