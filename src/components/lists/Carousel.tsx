import { NavigationContext } from '@react-navigation/native';
import { type ReactElement, useContext, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Slide } from '@/platform/slideTrack';
import { screenHeight } from '@/theme/scaling';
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
  /** Pause between slides, in milliseconds. */
  autoPlayInterval?: number;
  /** Duration of the slide animation, in milliseconds. */
  duration?: number;
  threshold?: number;
  /** Below 1, the neighbouring slides peek in from the sides, smaller than the current one. */
  scale?: number;
  /** How far the neighbouring slides are pulled in. */
  offset?: number;
  onSettle?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A swipeable carousel with optional autoplay. */
export function Carousel<Item>(props: CarouselProps<Item>) {
  const { data, renderItem, width, height, loop = true, scale = 1, offset = 0, style } = props;
  // With only two slides, duplicate them so that there is a neighbour on each side.
  const slides = loop && offset > 0 && data.length === 2 ? [...data, ...data] : data;
  const count = slides.length;
  const interval = props.autoPlay ? (props.autoPlayInterval ?? 1000) : 0;
  const frame = useRef<View>(null);
  const options = {
    count,
    size: width,
    loop,
    interval,
    threshold: props.threshold ?? 10,
    duration: props.duration ?? 500,
    onSettle: (index: number) => props.onSettle?.(index % data.length),
  };
  const [motion] = useState(() => slideMotion({ ...options, ifInView: () => {} }));

  // Measured once per autoplay pause, which is cheaper than following the scroll position.
  const ifInView = (action: () => void) =>
    frame.current?.measure((_x, _y, _width, shownHeight, _left, top) => {
      if (top < screenHeight && top + shownHeight > 0) action();
    });

  useEffect(() => motion.setOptions({ ...options, ifInView }));

  // Pause while the screen is covered, also when the data arrives then.
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    motion.start();
    if (navigation?.isFocused() === false) motion.pause();
    return motion.pause;
  }, [navigation, motion, data, interval]);
  useEffect(() => {
    const unsubscribers = [
      navigation?.addListener('blur', motion.pause),
      navigation?.addListener('focus', motion.resume),
    ];
    return () => unsubscribers.forEach(unsubscribe => unsubscribe?.());
  }, [navigation, motion]);

  return (
    <View ref={frame} {...motion.panHandlers} style={[styles.window, { width, height }, webSwipe, style]}>
      {slides.map((item, index) => (
        <Slide
          key={index}
          track={motion.track}
          index={index}
          loopLength={loop && count > 1 ? count : 0}
          spacing={width - offset}
          scale={scale}
          style={[styles.slide, { width, height }]}
        >
          {renderItem({ item, index: index % data.length })}
        </Slide>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { alignItems: 'center', overflow: 'hidden' },
  slide: { position: 'absolute' },
});
