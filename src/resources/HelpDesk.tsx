import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { colors } from '../theme/colors';

const strokes = { fill: 'none', stroke: colors.white, strokeWidth: 2, strokeLinecap: 'round' } as const;

/** A headset that rings now and then. */
export function HelpDesk({ size }: { size: number }) {
  const [time] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // Lists wait with their next rows until interactions have ended.
    const common = { toValue: 1, isInteraction: false, useNativeDriver: Platform.OS !== 'web' };
    const ring = Animated.timing(time, { ...common, duration: 700, easing: Easing.linear });
    const rest = Animated.timing(time, { ...common, duration: 0, delay: 3000 });
    const play = Animated.loop(Animated.sequence([ring, rest]));
    play.start();
    return () => play.stop();
  }, [time]);

  const rotate = time.interpolate({
    inputRange: [0, 0.2, 0.4, 0.6, 0.8, 1],
    outputRange: ['0deg', '-14deg', '12deg', '-8deg', '5deg', '0deg'],
  });

  return (
    <Animated.View style={{ width: size, height: size, transform: [{ rotate }] }}>
      <Svg width={size} height={size} viewBox="0 0 30 30">
        <Circle cx={15} cy={15} r={15} fill={colors.tagOrange} />
        <Path d="M8 17v-2a7 7 0 0 1 14 0v2M22 19c0 2-2 3.5-5 3.5" {...strokes} />
        <Path d="M8 16v4M22 16v4" {...strokes} strokeWidth={4} />
      </Svg>
    </Animated.View>
  );
}
