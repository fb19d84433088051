import { Keyboard, Platform } from 'react-native';

export const currentKeyboardHeight = () => Keyboard.metrics()?.height ?? 0;

/** Calls the listener when the keyboard opens, with its height, and when it closes. */
export function onKeyboard(listener: (isUp: boolean, height: number) => void): () => void {
  // Only iOS announces the keyboard before it moves.
  const when = Platform.OS === 'ios' ? 'Will' : 'Did';
  const subscriptions = [
    Keyboard.addListener(`keyboard${when}Show`, ({ endCoordinates }) => listener(true, endCoordinates.height)),
    Keyboard.addListener(`keyboard${when}Hide`, () => listener(false, 0)),
    // For a listener that was added while the keyboard was already closing.
    ...(when === 'Will' ? [Keyboard.addListener('keyboardDidHide', () => listener(false, 0))] : []),
  ];
  return () => subscriptions.forEach(subscription => subscription.remove());
}
