import { Keyboard } from 'react-native';

/** Tells when the keyboard comes up, with its height, and when it has gone. */
export function onKeyboard(hear: (isUp: boolean, height: number) => void): () => void {
  const listeners = [
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => hear(true, endCoordinates.height)),
    Keyboard.addListener('keyboardDidHide', () => hear(false, 0)),
  ];
  return () => listeners.forEach(listener => listener.remove());
}
