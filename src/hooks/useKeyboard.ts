import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

import { currentKeyboardHeight, onKeyboard } from '@/platform/keyboard';
import { useInsets } from './useInsets';

export function useKeyboard() {
  const [isUp, setIsUp] = useState(false);
  useEffect(() => onKeyboard(setIsUp), []);
  return isUp;
}

/** How much of the safe area the keyboard covers. */
export function useKeyboardHeight() {
  const { bottom } = useInsets();
  const [height, setHeight] = useState(currentKeyboardHeight);
  useEffect(() => onKeyboard((_, reported) => setHeight(reported)), []);
  // iOS measures from the edge of the screen, Android from the top of the navigation bar.
  return Platform.OS === 'ios' ? Math.max(0, height - bottom) : height;
}
