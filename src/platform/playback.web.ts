import type * as Playback from './playback';

/** Not expo-audio: it drops the promise of `play()`, which rejects when playback is stopped early. */
export const playSound: typeof Playback.playSound = (uri, onState, onFailure) => {
  const audio = new Audio(uri);
  let isStopped = false;
  const clock = setInterval(() => {
    onState({ position: audio.currentTime, duration: audio.duration, ended: audio.ended });
    if (audio.ended) clearInterval(clock);
  }, 100);
  audio.play().catch(() => !isStopped && onFailure());
  return () => {
    isStopped = true;
    clearInterval(clock);
    audio.pause();
  };
};
