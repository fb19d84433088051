import AsyncStorage from '@react-native-async-storage/async-storage';

/** A browser has no safer place than the ordinary store. */
export const secure = {
  get: (key: string) => AsyncStorage.getItem(key),
  set: (key: string, value: string) => AsyncStorage.setItem(key, value),
  remove: (key: string) => AsyncStorage.removeItem(key),
};
