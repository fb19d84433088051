import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

/** Animates `progress` between 0 and 1. `isMounted` stays true until the exit animation has ended. */
export function useSlide(isShown: boolean, duration: number, changesLayout = false) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isMounted, setIsMounted] = useState(isShown);
  if (isShown && !isMounted) setIsMounted(true);

  useEffect(() => {
    const slide = Animated.timing(progress, {
      toValue: isShown ? 1 : 0,
      duration,
      useNativeDriver: !changesLayout && Platform.OS !== 'web',
    });
    slide.start(({ finished }) => finished && !isShown && setIsMounted(false));
    return () => slide.stop();
  }, [progress, isShown, duration, changesLayout]);

  return { progress, isMounted };
}
