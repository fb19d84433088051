import { NavigationContext } from '@react-navigation/native';
import { type ReactElement, useContext, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { webSwipe } from '../base/browserStyles';
import { slideMotion } from './slideMotion';

export interface CarouselProps<Item> {
  data: readonly Item[];
  renderItem: (info: { item: Item; index: number }) => ReactElement;
  /** Size of a slide. */
  width: number;
  height: number;
  loop?: boolean;
  autoPlay?: boolean;
  /** Pause before a slide turns, in milliseconds. */
  autoPlayInterval?: number;
  /** How long a slide takes to turn, in milliseconds. */
  duration?: number;
  threshold?: number;
  /** Below 1 the neighbours look in from the sides, smaller than the slide in the middle. */
  scale?: number;
  /** How far the neighbours move in. */
  offset?: number;
  onSettle?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Slides that turn by themselves or by the finger. */
export function Carousel<Item>(props: CarouselProps<Item>) {
  const { data, renderItem, width, height, loop = true, scale = 1, offset = 0, style } = props;
  // Two slides alone can't stand on both sides of the middle at once.
  const slides = loop && offset > 0 && data.length === 2 ? [...data, ...data] : data;
  const count = slides.length;
  const interval = props.autoPlay ? (props.autoPlayInterval ?? 1000) : 0;
  const options = {
    count,
    size: width,
    loop,
    interval,
    threshold: props.threshold ?? 10,
    duration: props.duration ?? 500,
    onSettle: (index: number) => props.onSettle?.(index % data.length),
  };
  const [motion] = useState(() => slideMotion(options));

  useEffect(() => motion.follow(options));
  useEffect(() => motion.start(), [motion, data, interval]);

  // Nobody sees the slides of a covered screen.
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const stops = [navigation?.addListener('blur', motion.rest), navigation?.addListener('focus', motion.goOn)];
    return () => stops.forEach(stop => stop?.());
  }, [navigation, motion]);

  const wayFromMiddle = (index: number) => {
    const way = Animated.subtract(index, motion.position);
    if (!loop || count < 2) return way;
    return Animated.subtract(Animated.modulo(Animated.add(way, count / 2), count), count / 2);
  };

  return (
    <View {...motion.touch} style={[styles.window, { width, height }, webSwipe, style]}>
      {slides.map((item, index) => {
        const way = wayFromMiddle(index);
        const shift = Animated.multiply(way, width - offset);
        const size = way.interpolate({
          inputRange: [-1, 0, 1],
          outputRange: [scale * scale, scale, scale * scale],
          extrapolate: 'clamp',
        });
        return (
          <Animated.View
            key={index}
            style={[styles.slide, { width, height, transform: [{ translateX: shift }, { scale: size }] }]}
          >
            {renderItem({ item, index: index % data.length })}
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { alignItems: 'center', overflow: 'hidden' },
  slide: { position: 'absolute' },
});
