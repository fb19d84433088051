import { Keyboard } from 'react-native';

/** Tells when the keyboard comes up and when it has gone. */
export function onKeyboard(hear: (isUp: boolean) => void): () => void {
  const listeners = [
    Keyboard.addListener('keyboardDidShow', () => hear(true)),
    Keyboard.addListener('keyboardDidHide', () => hear(false)),
  ];
  return () => listeners.forEach(listener => listener.remove());
}
