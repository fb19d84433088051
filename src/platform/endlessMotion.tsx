import { type ReactNode, useEffect, useState } from 'react';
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

/** Creates a component that loops an animation on the native driver while mounted. */
export function endlessMotion({ property, from, steps, isEased }: Motion) {
  const easing = isEased ? Easing.inOut(Easing.ease) : Easing.linear;

  return function Moving({ style, children }: MovingProps) {
    const [value] = useState(() => new Animated.Value(from));

    useEffect(() => {
      const animations = steps.map(([toValue, duration]) =>
        // An interaction would block lists from rendering more rows.
        Animated.timing(value, { toValue, duration, easing, isInteraction: false, useNativeDriver: true }),
      );
      const loop = Animated.loop(Animated.sequence(animations));
      loop.start();
      return () => loop.stop();
    }, [value]);

    const animatedStyle = {
      opacity: { opacity: value },
      scale: { transform: [{ scale: value }] },
      rotate: { transform: [{ rotate: value.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '1deg'] }) }] },
      translateY: { transform: [{ translateY: value }] },
    }[property];
    return <Animated.View style={[style, animatedStyle]}>{children}</Animated.View>;
  };
}
