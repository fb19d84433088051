import * as StoreReview from 'expo-store-review';
import { Linking, Platform, Share } from 'react-native';

const opened = new Set<string>();

/** True for the second press of a double press, which would open another share sheet or browser tab. */
function isRepeat(target: string): boolean {
  if (opened.has(target)) return true;
  opened.add(target);
  setTimeout(() => opened.delete(target), 1000);
  return false;
}

export async function openUrl(url: string): Promise<void> {
  if (!isRepeat(url)) await Linking.openURL(url);
}

export const openSettings = (): Promise<void> => Linking.openSettings();

/** Opens the system share sheet. Android ignores `url`, so there it is appended to the message. */
export async function share(title: string, message: string, url?: string): Promise<void> {
  if (isRepeat(`${message} ${url}`)) return;
  const isAndroid = Platform.OS === 'android';
  await Share.share({
    title,
    message: isAndroid && url ? `${message}\n${url}` : message,
    url: isAndroid ? undefined : url,
  });
}

/** Requests an in-app review; false if the device doesn't support it. */
export async function requestReview(): Promise<boolean> {
  if (!(await StoreReview.isAvailableAsync())) return false;
  await StoreReview.requestReview();
  return true;
}
