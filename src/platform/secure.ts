import * as SecureStore from 'expo-secure-store';

/** SecureStore keys may only contain letters, digits, dots, hyphens and underscores. */
const allowed = (key: string) => key.replace(/[^\w.-]/g, '');

export const secure = {
  get: (key: string) => SecureStore.getItemAsync(allowed(key)),
  set: (key: string, value: string) => SecureStore.setItemAsync(allowed(key), value),
  remove: (key: string) => SecureStore.deleteItemAsync(allowed(key)),
};
