import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { raised } from '@/theme/shadows';
import { tones } from '@/theme/tones';
import { Touch, type TouchProps } from '../base/Touch';

interface CustomSwitchProps extends Omit<TouchProps, 'children' | 'onPress'> {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  /** A larger variant, white with a border when off. */
  isOutlined?: boolean;
}

/** A controlled switch. */
export function CustomSwitch({ value = false, onValueChange, isOutlined, style, ...rest }: CustomSwitchProps) {
  const { track, knob, travel, duration } = isOutlined ? outlined : plain;
  const [offset] = useState(() => new Animated.Value(value ? travel : 0));

  useEffect(() => {
    const toValue = value ? travel : 0;
    const slide = Animated.timing(offset, { toValue, duration, useNativeDriver: Platform.OS !== 'web' });
    slide.start();
    return () => slide.stop();
  }, [offset, value, travel, duration]);

  return (
    <Touch
      role="switch"
      aria-checked={value}
      hitSlop={12}
      {...rest}
      style={[styles.track, track, isOutlined && styles.outlined, value && styles.on, style]}
      onPress={() => onValueChange?.(!value)}
    >
      <Animated.View
        style={[
          styles.knob,
          knob,
          isOutlined && !value && styles.outlinedKnob,
          { transform: [{ translateX: offset }] },
        ]}
      />
    </Touch>
  );
}

function shape(size: number, width: number, height: number, duration: number) {
  const margin = (height - size) / 2;
  return {
    track: { width, height, borderRadius: height / 2, paddingHorizontal: margin },
    knob: { width: size, height: size, borderRadius: size / 2 },
    travel: width - size - 2 * margin,
    duration,
  };
}

const plain = shape(widthPixels(12), 2.8 * widthPixels(12), heightPixels(20), 150);
const outlined = shape(widthPixels(16), widthPixels(48), widthPixels(24), 200);

const styles = StyleSheet.create({
  track: { justifyContent: 'center', backgroundColor: tones.switchOff },
  outlined: { backgroundColor: colors.white, boxShadow: `inset 0 0 0 1px ${colors.cyanBlue}` },
  on: { backgroundColor: colors.tagOrange, boxShadow: 'none' },
  knob: { backgroundColor: colors.white, ...raised(1) },
  outlinedKnob: { backgroundColor: colors.cyanBlue },
});
