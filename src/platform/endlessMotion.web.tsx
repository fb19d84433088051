import { StyleSheet, View } from 'react-native';

import type { Motion, MovingProps } from './endlessMotion';

const cssFor = {
  opacity: (value: number) => ({ opacity: value }),
  scale: (value: number) => ({ transform: `scale(${value})` }),
  rotate: (value: number) => ({ transform: `rotate(${value}deg)` }),
  translateY: (value: number) => ({ transform: `translateY(${value}px)` }),
};

/** Uses a CSS animation: `Animated` would re-render the component on every frame. */
export function endlessMotion({ property, from, steps, isEased }: Motion) {
  const length = steps.reduce((sum, [, duration]) => sum + duration, 0);
  const frames: [string, object][] = [['0%', cssFor[property](from)]];
  let elapsed = 0;
  for (const [value, duration] of steps) {
    elapsed += duration;
    frames.push([`${(100 * elapsed) / length}%`, cssFor[property](value)]);
  }
  const { motion } = StyleSheet.create({
    motion: {
      animationKeyframes: Object.fromEntries(frames),
      animationDuration: `${length}ms`,
      animationTimingFunction: isEased ? 'ease-in-out' : 'linear',
      animationIterationCount: 'infinite',
    } as object,
  });

  return ({ style, children }: MovingProps) => <View style={[style, motion]}>{children}</View>;
}
