import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

/** Takes something in and out of view: `progress` runs from 0 to 1 and back, and until then it is still drawn. */
export function useSlide(isShown: boolean, duration: number, changesLayout = false) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isDrawn, setIsDrawn] = useState(isShown);
  if (isShown && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    const slide = Animated.timing(progress, {
      toValue: isShown ? 1 : 0,
      duration,
      useNativeDriver: !changesLayout && Platform.OS !== 'web',
    });
    slide.start(({ finished }) => finished && !isShown && setIsDrawn(false));
    return () => slide.stop();
  }, [progress, isShown, duration, changesLayout]);

  return { progress, isDrawn };
}
