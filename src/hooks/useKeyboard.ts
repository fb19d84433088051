import { useEffect, useState } from 'react';

import { onKeyboard } from '@/platform/keyboard';

/** Whether the keyboard is up. */
export function useKeyboard() {
  const [isUp, setIsUp] = useState(false);
  useEffect(() => onKeyboard(setIsUp), []);
  return isUp;
}

/** How much of the screen the keyboard covers. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => onKeyboard((_, covered) => setHeight(covered)), []);
  return height;
}
