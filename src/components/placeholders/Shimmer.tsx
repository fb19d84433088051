import { useEffect } from 'react';
import { Animated, Easing, Platform, StyleSheet, View, type ViewProps } from 'react-native';

import { LinearGradient } from '@/platform/gradient';
import { colors } from '@/theme/colors';
import { heightPixels, screenWidth, widthPixels } from '@/theme/scaling';

const duration = 1200;
const clear = `${colors.white}00`;

// On phones one animated value drives all blocks, so that they stay in sync. Browsers use a CSS animation.
const clock = new Animated.Value(0);
let blocks = 0;

function runClock() {
  if (Platform.OS === 'web') return;
  if (blocks++ === 0) {
    clock.setValue(0);
    Animated.loop(
      Animated.timing(clock, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: true }),
    ).start();
  }
  return () => {
    if (--blocks === 0) clock.stopAnimation();
  };
}

// Animated.View flattens its styles, which drops CSS keyframes.
const Highlight = Platform.OS === 'web' ? View : Animated.View;

export function Shimmer({ style, ...rest }: ViewProps) {
  useEffect(runClock, []);

  return (
    <View aria-hidden {...rest} style={[styles.block, style]}>
      <Highlight style={[styles.highlight, sweep]}>
        <LinearGradient
          colors={[clear, `${colors.white}cc`, clear]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.fill}
        />
      </Highlight>
    </View>
  );
}
/** @public */
export default Shimmer;

const travel = [-screenWidth, screenWidth];

const styles = StyleSheet.create({
  block: {
    width: widthPixels(200),
    height: heightPixels(15),
    borderRadius: heightPixels(5),
    backgroundColor: colors.borderGrey,
    overflow: 'hidden',
  },
  highlight: { position: 'absolute', top: 0, bottom: 0, left: 0, width: screenWidth },
  fill: { flex: 1 },
});

const sweep =
  Platform.OS === 'web'
    ? StyleSheet.create({
        sweep: {
          animationKeyframes: {
            from: { transform: `translateX(${travel[0]}px)` },
            to: { transform: `translateX(${travel[1]}px)` },
          },
          animationDuration: `${duration}ms`,
          animationTimingFunction: 'linear',
          animationIterationCount: 'infinite',
        } as object,
      }).sweep
    : { transform: [{ translateX: clock.interpolate({ inputRange: [0, 1], outputRange: travel }) }] };
