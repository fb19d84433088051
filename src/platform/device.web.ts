import Constants from 'expo-constants';

import type * as Device from './device';

/** The services only know two platforms; the browser reports as Android. */
export const osType = 'ANDROID' as typeof Device.osType;

export const appVersion = Constants.expoConfig?.version ?? '';

export const deviceBrand: string = '';

export const readDevice = async () => ({ brand: deviceBrand, model: 'Browser', appId: 'web', id: 'web' });
