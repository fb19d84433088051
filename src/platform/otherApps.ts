import * as StoreReview from 'expo-store-review';
import { Linking, Platform, Share } from 'react-native';

export async function openUrl(url: string): Promise<void> {
  await Linking.openURL(url);
}

export const openSettings = (): Promise<void> => Linking.openSettings();

/** Opens the system's share sheet. Android's takes no attachment beside a text: there the address joins the text. */
export async function share(title: string, message: string, url?: string): Promise<void> {
  const isAndroid = Platform.OS === 'android';
  await Share.share({
    title,
    message: isAndroid && url ? `${message}\n${url}` : message,
    url: isAndroid ? undefined : url,
  });
}

/** Asks for a review inside the app; false where the phone has no such sheet. */
export async function requestReview(): Promise<boolean> {
  if (!(await StoreReview.isAvailableAsync())) return false;
  await StoreReview.requestReview();
  return true;
}
