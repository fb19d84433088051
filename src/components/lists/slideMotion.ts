import { PanResponder } from 'react-native';

import { createSlideTrack } from '@/platform/slideTrack';

interface SlideMotionOptions {
  count: number;
  /** Width of a slide. */
  size: number;
  loop: boolean;
  /** Drag distance before the slides start to move. */
  threshold: number;
  duration: number;
  /** Autoplay pause in milliseconds; 0 disables autoplay. */
  interval: number;
  /** Runs `action` unless the carousel is scrolled out of view. */
  ifInView: (action: () => void) => void;
  onSettle: (index: number) => void;
}

/** Drives a carousel's animation and gestures outside React. The position is unbounded when looping. */
export function slideMotion(options: SlideMotionOptions) {
  const track = createSlideTrack();
  let config = options;
  let current = 0;
  let timer: ReturnType<typeof setTimeout>;

  const pause = () => {
    clearTimeout(timer);
    track.stop();
  };

  const scheduleNext = () => {
    clearTimeout(timer);
    if (config.interval > 0 && config.count > 1) timer = setTimeout(advance, config.interval);
  };

  const advance = () => {
    scheduleNext();
    config.ifInView(() => scrollTo(!config.loop && current === config.count - 1 ? 0 : current + 1));
  };

  const scrollTo = (target: number) => {
    clearTimeout(timer);
    current = config.loop ? target : Math.max(0, Math.min(config.count - 1, target));
    track.slideTo(current, config.duration, () => {
      config.onSettle(((current % config.count) + config.count) % config.count);
      scheduleNext();
    });
  };

  const panHandlers = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) =>
      config.count > 1 && Math.abs(dx) > config.threshold && Math.abs(dx) > Math.abs(dy),
    onPanResponderGrant: pause,
    onPanResponderMove: (_, { dx }) => track.jumpTo(current - dx / config.size),
    onPanResponderRelease: (_, { dx, vx }) => {
      const isFarEnough = Math.abs(dx) > config.size / 4 || Math.abs(vx) > 0.4;
      scrollTo(isFarEnough ? current - Math.sign(dx) : current);
    },
    onPanResponderTerminate: () => scrollTo(current),
  });

  return {
    track,
    panHandlers: panHandlers.panHandlers,
    setOptions: (next: SlideMotionOptions) => {
      config = next;
    },
    pause,
    resume: () => {
      if (config.count > 1) scrollTo(current);
    },
    /** Restarts from the first slide. */
    start: () => {
      current = 0;
      track.jumpTo(0);
      scheduleNext();
    },
  };
}
