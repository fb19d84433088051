import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs `enter` when the screen gains focus and, while it has it, when `key` changes; `leave` after each of them. */
export function useFocus(enter: () => void, leave?: () => void, key?: string | number) {
  // By its events: a frozen screen isn't drawn when it loses the focus.
  const navigation = useNavigation();
  const onEnter = useEffectEvent(enter);
  const onLeave = useEffectEvent(() => leave?.());

  useEffect(() => {
    let isInside = false;
    const turn = (hasFocus: boolean) => {
      if (hasFocus === isInside) return;
      isInside = hasFocus;
      if (hasFocus) onEnter();
      else onLeave();
    };

    turn(navigation.isFocused());
    const stops = [
      navigation.addListener('focus', () => turn(true)),
      navigation.addListener('blur', () => turn(false)),
    ];
    return () => {
      stops.forEach(stop => stop());
      turn(false);
    };
  }, [navigation, key]);
}

/** Runs `leave` when the screen loses focus. */
export const useBlur = (leave: () => void) => useFocus(() => {}, leave);
