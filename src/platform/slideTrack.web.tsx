import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import type { SlideProps } from './slideTrack';

type MoveListener = (from: number, to: number, duration: number) => void;

/** Hands each move to the browser's compositor: `Animated` would re-render every slide on every frame. */
export function createSlideTrack() {
  const listeners = new Set<MoveListener>();
  let position = 0;
  let arrival: ReturnType<typeof setTimeout> | undefined;

  const moveTo = (target: number, duration: number) => {
    clearTimeout(arrival);
    listeners.forEach(listener => listener(position, target, duration));
    position = target;
  };

  return {
    subscribe(listener: MoveListener) {
      listener(position, position, 0);
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    jumpTo: (target: number) => moveTo(target, 0),
    slideTo(target: number, duration: number, onArrive: () => void) {
      moveTo(target, duration);
      arrival = setTimeout(onArrive, duration);
    },
    stop: () => moveTo(position, 0),
  };
}

const keyframeCount = 20;

const wrap = (distance: number, length: number) =>
  length ? distance - length * Math.round(distance / length) : distance;

export function Slide(props: SlideProps<ReturnType<typeof createSlideTrack>>) {
  const { track, index, loopLength, spacing, scale, style, children } = props;
  const view = useRef<View>(null);

  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const transformAt = (distance: number) => {
      const size = scale + (scale * scale - scale) * Math.min(1, Math.abs(distance));
      return `translateX(${distance * spacing}px) scale(${size})`;
    };

    return track.subscribe((from, to, duration) => {
      element.getAnimations().forEach(animation => animation.cancel());
      element.style.transform = transformAt(wrap(index - to, loopLength));
      if (!duration) return;
      const distances = Array.from({ length: keyframeCount + 1 }, (_, frame) =>
        wrap(index - from - ((to - from) * frame) / keyframeCount, loopLength),
      );
      const keyframes = distances.map((distance, frame) => ({
        transform: transformAt(distance),
        // A slide that wraps around jumps to the other end instead of crossing the screen.
        easing: Math.abs(distances[frame + 1] - distance) > 1 ? 'step-end' : 'linear',
      }));
      element.animate(keyframes, { duration, easing: 'ease-in-out' });
    });
  }, [track, index, loopLength, spacing, scale]);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
}
