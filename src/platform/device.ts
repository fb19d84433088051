import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export const osType = Platform.OS === 'ios' ? 'IOS' : 'ANDROID';

export const appVersion = Application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';

export const deviceBrand = Device.brand ?? '';

/** Null on iOS before the first unlock. */
const uniqueId = async () =>
  Platform.OS === 'ios' ? Application.getIosIdForVendorAsync() : Application.getAndroidId();

export const readDevice = async () => ({
  brand: deviceBrand,
  model: Device.modelName ?? '',
  appId: Application.applicationId ?? '',
  id: (await uniqueId()) ?? '',
});
