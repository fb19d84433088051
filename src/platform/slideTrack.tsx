import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

/** Where a row of slides is, counted in slides. It moves without re-rendering them. */
export function createSlideTrack() {
  const position = new Animated.Value(0);
  return {
    position,
    jumpTo: (target: number) => position.setValue(target),
    /** `onArrive` is not called if the move is interrupted. */
    slideTo(target: number, duration: number, onArrive: () => void) {
      // An interaction would block lists from rendering more rows.
      const move = Animated.timing(position, {
        toValue: target,
        duration,
        isInteraction: false,
        useNativeDriver: true,
      });
      move.start(({ finished }) => finished && onArrive());
    },
    stop: () => position.stopAnimation(),
  };
}

export interface SlideProps<Track> {
  track: Track;
  index: number;
  /** The number of slides in a loop, which wrap around halfway; 0 for a plain row. */
  loopLength: number;
  /** Distance between the centres of two slides. */
  spacing: number;
  /** Scale of the current slide; its neighbours are smaller by the same factor again. */
  scale: number;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function Slide(props: SlideProps<ReturnType<typeof createSlideTrack>>) {
  const { track, index, loopLength, spacing, scale, style, children } = props;
  const half = loopLength / 2;
  const inRow = Animated.subtract(index, track.position);
  const distance = loopLength ? Animated.subtract(Animated.modulo(Animated.add(inRow, half), loopLength), half) : inRow;
  const size = distance.interpolate({
    inputRange: [-1, 0, 1],
    outputRange: [scale * scale, scale, scale * scale],
    extrapolate: 'clamp',
  });
  const transform = [{ translateX: Animated.multiply(distance, spacing) }, { scale: size }];
  return <Animated.View style={[style, { transform }]}>{children}</Animated.View>;
}
