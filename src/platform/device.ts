import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

/** The services know two kinds of phone; a browser counts as the first. */
export const osType = Platform.OS === 'ios' ? 'IOS' : 'ANDROID';

export const appVersion = Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';

export const deviceBrand = Device.brand ?? '';

/** Null where the system only has it after the first unlock, and in a browser. */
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
