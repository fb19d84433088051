import { Animated, PanResponder, Platform } from 'react-native';

export interface SlideMotionOptions {
  count: number;
  /** Length of a slide along the way it moves. */
  size: number;
  vertical: boolean;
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
    onMoveShouldSetPanResponder: (_, { dx, dy }) => {
      const [along, across] = now.vertical ? [dy, dx] : [dx, dy];
      return now.count > 1 && Math.abs(along) > now.threshold && Math.abs(along) > Math.abs(across);
    },
    onPanResponderGrant: rest,
    onPanResponderMove: (_, { dx, dy }) => position.setValue(at - (now.vertical ? dy : dx) / now.size),
    onPanResponderRelease: (_, { dx, dy, vx, vy }) => {
      const [way, speed] = now.vertical ? [dy, vy] : [dx, vx];
      const isFarEnough = Math.abs(way) > now.size / 4 || Math.abs(speed) > 0.4;
      turnTo(isFarEnough ? at - Math.sign(way) : at);
    },
    onPanResponderTerminate: () => turnTo(at),
  });

  return {
    position,
    touch: touch.panHandlers,
    follow: (next: SlideMotionOptions) => {
      now = next;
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
