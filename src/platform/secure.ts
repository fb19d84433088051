import * as SecureStore from 'expo-secure-store';
import { AppState } from 'react-native';

/** SecureStore keys may only contain letters, digits, dots, hyphens and underscores. */
const allowed = (key: string) => key.replace(/[^\w.-]/g, '');

/** A push can start the app on iOS while the phone is locked. */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const isInBackground = () => AppState.currentState === 'background';

const leaveBackground = () =>
  new Promise<void>(resolve => {
    if (!isInBackground()) return resolve();
    const subscription = AppState.addEventListener('change', () => {
      if (isInBackground()) return;
      subscription.remove();
      resolve();
    });
  });

/** In the background, an item that can't be read yet is waited for: a missing token would end the session. */
async function get(key: string): Promise<string | null> {
  const mayBeLocked = isInBackground();
  try {
    return await SecureStore.getItemAsync(allowed(key));
  } catch (error) {
    if (!mayBeLocked) throw error;
    await leaveBackground();
    return get(key);
  }
}

export const secure = {
  get,
  // An update would keep the accessibility that the item was first stored with.
  set: (key: string, value: string) =>
    Promise.all([SecureStore.deleteItemAsync(allowed(key)), SecureStore.setItemAsync(allowed(key), value, options)]),
  remove: (key: string) => SecureStore.deleteItemAsync(allowed(key)),
};
