import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { holdBackKey } from '@/platform/backKey';
import { useFocus } from './useFocus';

/**
 * While the screen has focus and `isHeld`, the back key calls `handler` instead of leaving. Navigation from code, such as
 * a sign-out, is not affected.
 */
export function useBackKey(handler: () => void, isHeld = true) {
  const navigation = useNavigation();
  const latestHandler = useRef(handler);
  const release = useRef<() => void>(undefined);
  useEffect(() => {
    latestHandler.current = handler;
  });

  // iOS has a swipe in place of the key. On a stack's first screen it belongs to the parent navigator.
  const allowSwipe = (gestureEnabled: boolean) =>
    [navigation, navigation.getParent()].forEach(navigator => navigator?.setOptions({ gestureEnabled }));

  useFocus(
    () => {
      if (!isHeld) return;
      release.current = holdBackKey(() => latestHandler.current());
      allowSwipe(false);
    },
    () => {
      if (!release.current) return;
      release.current();
      release.current = undefined;
      allowSwipe(true);
    },
    String(isHeld),
  );
}
