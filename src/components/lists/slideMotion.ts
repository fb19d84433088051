import { Animated, PanResponder, Platform } from 'react-native';

interface SlideMotionOptions {
  count: number;
  /** Width of a slide. */
  size: number;
  loop: boolean;
  /** How far a finger moves before the slides follow it. */
  threshold: number;
  duration: number;
  /** Pause between two turns in milliseconds; 0 leaves the turning to the finger. */
  interval: number;
  onSettle: (index: number) => void;
}

/** Moves the slides of one carousel, beside React, which only draws them. `position` counts slides, also past the end. */
export function slideMotion(options: SlideMotionOptions) {
  const position = new Animated.Value(0);
  let now = options;
  let at = 0;
  let timer: ReturnType<typeof setTimeout>;

  const rest = () => {
    clearTimeout(timer);
    position.stopAnimation();
  };

  const wait = () => {
    clearTimeout(timer);
    if (now.interval > 0 && now.count > 1) {
      timer = setTimeout(() => turnTo(!now.loop && at === now.count - 1 ? 0 : at + 1), now.interval);
    }
  };

  const turnTo = (target: number) => {
    at = now.loop ? target : Math.max(0, Math.min(now.count - 1, target));
    Animated.timing(position, {
      toValue: at,
      duration: now.duration,
      // Lists wait with their next rows until interactions have ended.
      isInteraction: false,
      useNativeDriver: Platform.OS !== 'web',
    }).start(({ finished }) => {
      if (!finished) return;
      now.onSettle(((at % now.count) + now.count) % now.count);
      wait();
    });
  };

  const touch = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) =>
      now.count > 1 && Math.abs(dx) > now.threshold && Math.abs(dx) > Math.abs(dy),
    onPanResponderGrant: rest,
    onPanResponderMove: (_, { dx }) => position.setValue(at - dx / now.size),
    onPanResponderRelease: (_, { dx, vx }) => {
      const isFarEnough = Math.abs(dx) > now.size / 4 || Math.abs(vx) > 0.4;
      turnTo(isFarEnough ? at - Math.sign(dx) : at);
    },
    onPanResponderTerminate: () => turnTo(at),
  });

  return {
    position,
    touch: touch.panHandlers,
    follow: (next: SlideMotionOptions) => {
      now = next;
    },
    rest,
    goOn: () => {
      if (now.count > 1) turnTo(at);
    },
    /** Begins with the first slide. */
    start: () => {
      at = 0;
      position.setValue(0);
      wait();
      return rest;
    },
  };
}
