import { createAudioPlayer } from 'expo-audio';
import { File, FileMode } from 'expo-file-system';
import { Platform } from 'react-native';

import { setAudioMode } from './audioMode';

interface PlayState {
  /** Seconds. */
  position: number;
  duration: number;
  ended: boolean;
}

/** Returns a stop function. */
export function playSound(uri: string, onState: (state: PlayState) => void, onFailure: () => void): () => void {
  const player = createAudioPlayer(playableUri(uri), { updateInterval: 100 });
  const fail = (error: unknown) => {
    console.warn('playback', error);
    onFailure();
  };
  const subscription = player.addListener('playbackStatusUpdate', status => {
    if (status.error) fail(status.error);
    else onState({ position: status.currentTime, duration: status.duration, ended: status.didJustFinish });
  });
  let isStopped = false;
  setAudioMode(false)
    .then(() => !isStopped && player.play())
    .catch(fail);
  return () => {
    isStopped = true;
    subscription.remove();
    player.pause();
    player.remove();
    player.release();
  };
}

/** iOS decodes a file by its extension, and Android's voice notes are AAC named ".mp3". */
function playableUri(uri: string): string {
  if (Platform.OS !== 'ios') return uri;
  const file = new File(uri);
  const extension = aacExtension(file);
  if (!extension) return uri;
  const copy = new File(uri + extension);
  file.copySync(copy, { overwrite: true });
  return copy.uri;
}

function aacExtension(file: File) {
  const handle = file.open(FileMode.ReadOnly);
  const start = handle.readBytes(8);
  handle.close();
  if (String.fromCharCode(...start.slice(4)) === 'ftyp') return '.m4a';
  // A raw AAC frame; in an MP3 frame, the bits of the layer aren't zero.
  if (start[0] === 0xff && (start[1] & 0xf6) === 0xf0) return '.aac';
}
