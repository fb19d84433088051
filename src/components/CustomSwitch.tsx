import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

import { colors } from '../theme/colors';
import { heightPixels, widthPixels } from '../theme/scaling';
import { tones } from '../theme/tones';
import { Touch, type TouchProps } from './Touch';

export interface CustomSwitchProps extends Omit<TouchProps, 'children' | 'onPress'> {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
}

/** Shows the host's value, never one of its own. */
export function CustomSwitch({ value = false, onValueChange, style, ...rest }: CustomSwitchProps) {
  const [place] = useState(() => new Animated.Value(value ? travel : 0));

  useEffect(() => {
    const toValue = value ? travel : 0;
    const slide = Animated.timing(place, { toValue, duration: 150, useNativeDriver: Platform.OS !== 'web' });
    slide.start();
    return () => slide.stop();
  }, [place, value]);

  return (
    <Touch
      role="switch"
      aria-checked={value}
      reach={12}
      {...rest}
      style={[styles.track, value && styles.trackOn, style]}
      onPress={() => onValueChange?.(!value)}
    >
      <Animated.View style={[styles.knob, { transform: [{ translateX: place }] }]} />
    </Touch>
  );
}

const knob = widthPixels(12);
const width = 2.8 * knob;
const height = heightPixels(20);
const margin = (height - knob) / 2;
const travel = width - knob - 2 * margin;

const styles = StyleSheet.create({
  track: {
    width,
    height,
    borderRadius: height / 2,
    paddingHorizontal: margin,
    justifyContent: 'center',
    backgroundColor: tones.switchOff,
  },
  trackOn: { backgroundColor: colors.tagOrange },
  knob: {
    width: knob,
    height: knob,
    borderRadius: knob / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    elevation: 1,
  },
});
