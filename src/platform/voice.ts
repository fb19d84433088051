import {
  AudioModule,
  createAudioPlayer,
  RecordingPresets,
  requestRecordingPermissionsAsync,
  setAudioModeAsync,
} from 'expo-audio';
import { Platform } from 'react-native';

export const requestMicrophonePermission = async () => (await requestRecordingPermissionsAsync()).granted;

/** Mirrors `useAudioRecorder`: it flattens the platform's options, and the browser's class has another name. */
function createRecorder() {
  const { android, ios, web, ...common } = RecordingPresets.HIGH_QUALITY;
  const browserModule = AudioModule as unknown as { AudioRecorderWeb: typeof AudioModule.AudioRecorder };
  const Recorder = Platform.OS === 'web' ? browserModule.AudioRecorderWeb : AudioModule.AudioRecorder;
  return new Recorder({ ...common, ...Platform.select<object>({ android, ios, web }) });
}

// Without `playsInSilentMode`, iOS mutes playback while the silent switch is on.
const setMode = (allowsRecording: boolean) => setAudioModeAsync({ allowsRecording, playsInSilentMode: true });

/** Reports the recorded milliseconds every 0.1 s. Returns a stop function, which resolves with the file's URI. */
export async function startRecording(onTime: (milliseconds: number) => void): Promise<() => Promise<string | null>> {
  await setMode(true);
  const recorder = createRecorder();
  try {
    await recorder.prepareToRecordAsync();
    recorder.record();
  } catch (error) {
    await setMode(false);
    throw error;
  }
  const clock = setInterval(() => onTime(recorder.getStatus().durationMillis), 100);
  return async () => {
    clearInterval(clock);
    await recorder.stop();
    await setMode(false);
    return recorder.uri;
  };
}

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
  setMode(false)
    .then(() => !isStopped && player.play())
    .catch(error => console.warn('playback', error));
  return () => {
    isStopped = true;
    subscription.remove();
    player.pause();
    player.remove();
  };
}
