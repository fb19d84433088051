import * as StoreReview from 'expo-store-review';
import { Linking, Platform, Share } from 'react-native';

export async function openUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}

export const openSettings = (): Promise<void> => Linking.openSettings();

/** Opens the system share sheet. Android ignores `url`, so there it is appended to the message. */
export async function share(title: string, message: string, url?: string): Promise<void> {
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
