import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';

import type { AppState } from '../state/store';

/**
 * Loads whenever the screen gains focus and, while it has it, when the session got new tokens or `key` changes: the
 * search text, tab or filter as one text. Clears before each further load and when the focus goes.
 */
export function useFocusLoad(load: () => void, clear?: () => void, key?: string | number) {
  // By its events: a frozen screen isn't drawn when it loses the focus.
  const navigation = useNavigation();
  const renewed = useSelector((state: AppState) => state.authReducer.refressTimeStamp);
  const enter = useEffectEvent(load);
  const leave = useEffectEvent(() => clear?.());

  useEffect(() => {
    let isLoaded = false;
    const toggle = (hasFocus: boolean) => {
      if (hasFocus === isLoaded) return;
      isLoaded = hasFocus;
      if (hasFocus) enter();
      else leave();
    };

    toggle(navigation.isFocused());
    const stops = [
      navigation.addListener('focus', () => toggle(true)),
      navigation.addListener('blur', () => toggle(false)),
    ];
    return () => {
      stops.forEach(stop => stop());
      toggle(false);
    };
  }, [navigation, renewed, key]);
}
