import type * as Playback from './playback';

/** Not expo-audio: it drops the promise of `play()`, which rejects when playback is stopped early. */
export const playSound: typeof Playback.playSound = (uri, onState) => {
  const audio = new Audio(uri);
  let isStopped = false;
  const report = (ended = audio.ended) => {
    if (!isStopped) onState({ position: audio.currentTime, duration: audio.duration, ended });
    if (ended) clearInterval(clock);
  };
  const clock = setInterval(() => report(), 100);
  audio.play().catch(() => report(true));
  return () => {
    isStopped = true;
    clearInterval(clock);
    audio.pause();
  };
};
