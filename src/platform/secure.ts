import * as S from 'expo-secure-store'; // keys: letters, digits, . - _ only, so no "@"
const key = (k: string) => k.replace(/[^\w.-]/g, '');
export const secure = {
  get: (k: string) => S.getItemAsync(key(k)),
  set: (k: string, v: string) => S.setItemAsync(key(k), v),
  remove: (k: string) => S.deleteItemAsync(key(k)),
};
