import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

/** The services only know two platforms; the browser reports as Android. */
export const osType = Platform.OS === 'ios' ? 'IOS' : 'ANDROID';

export const appVersion = Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';

export const deviceBrand = Device.brand ?? '';

/** Null in a browser, and on iOS before the first unlock. */
const uniqueId = async (): Promise<string | null> => {
  if (Platform.OS === 'ios') return Application.getIosIdForVendorAsync();
  return Platform.OS === 'android' ? Application.getAndroidId() : null;
};

export const readDevice = async () => ({
  brand: deviceBrand,
  model: Device.modelName ?? '',
  appId: Application.applicationId ?? 'web',
  id: (await uniqueId()) ?? 'web',
});
