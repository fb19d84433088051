import * as Clipboard from 'expo-clipboard';
import * as Crypto from 'expo-crypto';
import * as StoreReview from 'expo-store-review';
import { Linking, Platform, Share } from 'react-native';
const log: string[] = [];
if (Platform.OS === 'web') (globalThis as any).__handoffs = log;
/** Every address that leaves the app goes through here; a test reads `__handoffs`. */
export async function openUrl(url: string) {
  if (Platform.OS === 'web') {
    log.push(url);
    if (/^https?:/.test(url)) window.open(url, '_blank', 'noopener');
    return true;
  }
  await Linking.openURL(url);
  return true;
}
export const openSettings = () =>
  Platform.OS === 'web' ? (log.push('settings:'), Promise.resolve()) : Linking.openSettings();
export async function share(title: string, message: string, url?: string) {
  if (Platform.OS === 'web' && !('share' in navigator)) {
    log.push(`share:${message}`);
    return;
  }
  await Share.share({ title, message: url && Platform.OS === 'android' ? `${message}\n${url}` : message, url } as any);
}
export const review = async () => {
  if (!(await StoreReview.isAvailableAsync())) return false;
  await StoreReview.requestReview();
  return true;
};
export const copy = (t: string) => Clipboard.setStringAsync(t);
export const digest = (t: string) => Crypto.digestStringAsync(Crypto.CryptoDigestAlgorithm.SHA256, t);
