import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

export interface Motion {
  /** What moves: a number of points or degrees, a scale or an opacity. */
  property: 'opacity' | 'scale' | 'rotate' | 'translateY';
  from: number;
  /** The next values, each with the milliseconds until it is reached. */
  steps: [value: number, duration: number][];
  /** Each step starts and ends softly. */
  isSoft?: boolean;
}

export interface MovingProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Makes a component that repeats a movement for as long as it is there, without any work of the script. */
export function endlessMotion({ property, from, steps, isSoft }: Motion) {
  const easing = isSoft ? Easing.inOut(Easing.ease) : Easing.linear;

  return function Moving({ style, children }: MovingProps) {
    const [value] = useState(() => new Animated.Value(from));

    useEffect(() => {
      const turns = steps.map(([toValue, duration]) =>
        // Lists wait with their next rows until interactions have ended.
        Animated.timing(value, { toValue, duration, easing, isInteraction: false, useNativeDriver: true }),
      );
      const loop = Animated.loop(Animated.sequence(turns));
      loop.start();
      return () => loop.stop();
    }, [value]);

    const moved = {
      opacity: { opacity: value },
      scale: { transform: [{ scale: value }] },
      rotate: { transform: [{ rotate: value.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '1deg'] }) }] },
      translateY: { transform: [{ translateY: value }] },
    }[property];
    return <Animated.View style={[style, moved]}>{children}</Animated.View>;
  };
}
