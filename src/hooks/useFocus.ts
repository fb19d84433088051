import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs `enter` on focus, and again when `key` changes while focused. `leave` is the cleanup for each run. */
export function useFocus(enter: () => void, leave?: () => void, key?: string | number) {
  // Uses events rather than `useIsFocused`: a frozen screen doesn't re-render on blur.
  const navigation = useNavigation();
  const onEnter = useEffectEvent(enter);
  const onLeave = useEffectEvent(() => leave?.());

  useEffect(() => {
    let isFocused = false;
    const setFocused = (hasFocus: boolean) => {
      if (hasFocus === isFocused) return;
      isFocused = hasFocus;
      if (hasFocus) onEnter();
      else onLeave();
    };

    setFocused(navigation.isFocused());
    const unsubscribers = [
      navigation.addListener('focus', () => setFocused(true)),
      navigation.addListener('blur', () => setFocused(false)),
    ];
    return () => {
      unsubscribers.forEach(unsubscribe => unsubscribe());
      setFocused(false);
    };
  }, [navigation, key]);
}

/** Runs `leave` when the screen loses focus. */
export const useBlur = (leave: () => void) => useFocus(() => {}, leave);
