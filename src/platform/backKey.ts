import { BackHandler } from 'react-native';

/** React Navigation handles a phone's back key by itself. */
export const onBackKey = (_goBack: () => boolean) => () => {};

/** Sends the back key to `handler` instead of the navigator, until the returned function is called. */
export function holdBackKey(handler: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    handler();
    return true;
  });
  return () => subscription.remove();
}
