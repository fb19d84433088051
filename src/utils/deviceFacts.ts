import { readDevice } from '@/platform/device';
import { pushToken } from '@/platform/push';
import { storeData } from './storage';

/** Stores the device details sent with sign-in requests. If the push token fails, the stored values are kept. */
export async function setDeviceInMemory() {
  try {
    const token = await pushToken();
    const { brand, id, model, appId } = await readDevice();
    storeData('@notification_id', token);
    storeData('@brand', brand);
    storeData('@deviceId', id);
    storeData('@model', model);
    storeData('@app_id', appId);
  } catch (error) {
    console.log('push token', (error as Error).name);
  }
}
