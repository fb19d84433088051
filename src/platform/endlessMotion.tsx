import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

export interface Motion {
  property: 'opacity' | 'scale' | 'rotate' | 'translateY';
  from: number;
  /** Keyframes: a target value and the milliseconds to reach it. */
  steps: [value: number, duration: number][];
  /** Ease each step in and out. */
  isEased?: boolean;
}

export interface MovingProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Maps the elapsed share of a cycle to a position among its steps: 1.5 is halfway through the second one. */
function stepPosition({ steps, isEased }: Motion, cycle: number, share: number) {
  const ease = isEased ? Easing.inOut(Easing.ease) : Easing.linear;
  let remaining = share * cycle;
  for (const [index, [, duration]] of steps.entries()) {
    if (remaining < duration) return index + ease(remaining / duration);
    remaining -= duration;
  }
  return steps.length;
}

/**
 * Creates a component that loops an animation while its screen has focus. A cycle is a single timing, which the native
 * driver repeats by itself; a sequence would wait for JavaScript after each step and drift.
 */
export function endlessMotion(motion: Motion) {
  const { property, from, steps } = motion;
  const cycle = steps.reduce((sum, [, duration]) => sum + duration, 0);
  const values = [from, ...steps.map(([value]) => value)];
  const keyframes = {
    inputRange: values.map((_, index) => index / steps.length),
    outputRange: property === 'rotate' ? values.map(value => `${value}deg`) : values,
  };
  const timing = {
    toValue: 1,
    duration: cycle,
    easing: (share: number) => stepPosition(motion, cycle, share) / steps.length,
    // An interaction would block lists from rendering more rows.
    isInteraction: false,
    useNativeDriver: true,
  };

  return function Moving({ style, children }: MovingProps) {
    const navigation = useContext(NavigationContext);
    const [progress] = useState(() => new Animated.Value(0));

    useEffect(() => {
      const stop = () => progress.stopAnimation();
      const start = () => {
        progress.setValue(0);
        Animated.loop(Animated.timing(progress, timing)).start();
      };
      start();
      const cleanups = [stop, navigation?.addListener('blur', stop), navigation?.addListener('focus', start)];
      return () => cleanups.forEach(cleanup => cleanup?.());
    }, [navigation, progress]);

    const value = progress.interpolate<number>(keyframes);
    const animatedStyle = {
      opacity: { opacity: value },
      scale: { transform: [{ scale: value }] },
      rotate: { transform: [{ rotate: value }] },
      translateY: { transform: [{ translateY: value }] },
    }[property];
    return <Animated.View style={[style, animatedStyle]}>{children}</Animated.View>;
  };
}
