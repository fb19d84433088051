import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
export const device = {
  brand: Device.brand ?? '',
  model: Device.modelName ?? '',
  platform: Platform.OS,
  appId: Application.applicationId ?? '',
  version: Application.nativeApplicationVersion ?? '1.0.0',
  id: Platform.OS === 'android' ? Application.getAndroidId() : '', // iOS: await getIosIdForVendorAsync()
};
