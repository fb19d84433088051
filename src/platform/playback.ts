import { createAudioPlayer } from 'expo-audio';

import { setAudioMode } from './audioMode';

interface PlayState {
  /** Seconds. */
  position: number;
  duration: number;
  ended: boolean;
}

/** Returns a stop function. */
export function playSound(uri: string, onState: (state: PlayState) => void): () => void {
  const player = createAudioPlayer(uri, { updateInterval: 100 });
  const subscription = player.addListener('playbackStatusUpdate', status =>
    onState({ position: status.currentTime, duration: status.duration, ended: status.didJustFinish }),
  );
  let isStopped = false;
  setAudioMode(false)
    .then(() => !isStopped && player.play())
    .catch(error => console.warn('playback', error));
  return () => {
    isStopped = true;
    subscription.remove();
    player.pause();
    player.remove();
  };
}
