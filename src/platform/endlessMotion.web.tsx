import { StyleSheet, View } from 'react-native';

import type { Motion, MovingProps } from './endlessMotion';

const written = {
  opacity: (value: number) => ({ opacity: value }),
  scale: (value: number) => ({ transform: `scale(${value})` }),
  rotate: (value: number) => ({ transform: `rotate(${value}deg)` }),
  translateY: (value: number) => ({ transform: `translateY(${value}px)` }),
};

/** The style sheet moves it: the script would draw the component anew for every frame. */
export function endlessMotion({ property, from, steps, isSoft }: Motion) {
  const length = steps.reduce((sum, [, duration]) => sum + duration, 0);
  const frames: [string, object][] = [['0%', written[property](from)]];
  let passed = 0;
  for (const [value, duration] of steps) {
    passed += duration;
    frames.push([`${(100 * passed) / length}%`, written[property](value)]);
  }
  const { motion } = StyleSheet.create({
    motion: {
      animationKeyframes: Object.fromEntries(frames),
      animationDuration: `${length}ms`,
      animationTimingFunction: isSoft ? 'ease-in-out' : 'linear',
      animationIterationCount: 'infinite',
    } as object,
  });

  return ({ style, children }: MovingProps) => <View style={[style, motion]}>{children}</View>;
}
