import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { colors } from '../theme/colors';
import { tones } from '../theme/tones';

const size = 30;
/** From the lowest to the highest. */
const arrows = [
  [tones.brandAmber, 'M8 24l7-6 7 6'],
  [colors.tagOrange, 'M8 17l7-6 7 6'],
  [colors.starRed, 'M8 10l7-6 7 6'],
];

/** Three arrows that light up one after the other and invite to pull something up. */
export function RisingArrows() {
  const [time] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const play = Animated.loop(
      Animated.timing(time, {
        toValue: 1,
        duration: 1800,
        easing: Easing.linear,
        // Lists wait with their next rows until interactions have ended.
        isInteraction: false,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    play.start();
    return () => play.stop();
  }, [time]);

  return (
    <Animated.View style={{ width: size, height: size }}>
      {arrows.map(([color, d], index) => {
        const start = 0.05 + index * 0.15;
        const opacity = time.interpolate({
          inputRange: [0, start, start + 0.15, start + 0.45, 1],
          outputRange: [0.3, 0.3, 1, 0.3, 0.3],
        });
        return (
          <Animated.View key={color} style={{ position: 'absolute', opacity }}>
            <Svg width={size} height={size}>
              <Path d={d} fill="none" stroke={color} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" />
            </Svg>
          </Animated.View>
        );
      })}
    </Animated.View>
  );
}
