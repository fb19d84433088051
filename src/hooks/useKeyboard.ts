import { useEffect, useState } from 'react';

import { onKeyboard } from '../platform/keyboard';

/** Whether the keyboard is up. */
export function useKeyboard() {
  const [isUp, setIsUp] = useState(false);
  useEffect(() => onKeyboard(setIsUp), []);
  return isUp;
}
