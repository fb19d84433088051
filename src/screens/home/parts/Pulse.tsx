import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

interface PulseProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const swelling = 1200;
const shrinking = 1000;
const largest = 1.2;

/** Swells and shrinks without end. */
export function Pulse({ style, children }: PulseProps) {
  const [scale] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (Platform.OS === 'web') return;
    const turn = (toValue: number, duration: number) =>
      Animated.timing(scale, { toValue, duration, easing: Easing.inOut(Easing.ease), useNativeDriver: true });
    const loop = Animated.loop(Animated.sequence([turn(largest, swelling), turn(1, shrinking)]));
    loop.start();
    return () => loop.stop();
  }, [scale]);

  return (
    <Animated.View style={[style, Platform.OS === 'web' ? styles.web : { transform: [{ scale }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // A browser's style sheet moves it without the script.
  web: {
    animationKeyframes: {
      '0%, 100%': { transform: 'scale(1)' },
      [`${(100 * swelling) / (swelling + shrinking)}%`]: { transform: `scale(${largest})` },
    },
    animationDuration: `${swelling + shrinking}ms`,
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  } as object,
});
