import {
  AudioModule,
  createAudioPlayer,
  RecordingPresets,
  requestRecordingPermissionsAsync,
  setAudioModeAsync,
} from 'expo-audio';
import { Platform } from 'react-native';

export const askMicrophone = async () => (await requestRecordingPermissionsAsync()).granted;

/** As the library's own hook does it: the platform's options laid flat, and a class of another name in a browser. */
function createRecorder() {
  const { android, ios, web, ...common } = RecordingPresets.HIGH_QUALITY;
  const browserModule = AudioModule as unknown as { AudioRecorderWeb: typeof AudioModule.AudioRecorder };
  const Recorder = Platform.OS === 'web' ? browserModule.AudioRecorderWeb : AudioModule.AudioRecorder;
  return new Recorder({ ...common, ...Platform.select<object>({ android, ios, web }) });
}

/** Tells the milliseconds recorded every tenth of a second. Returns the way to stop, which gives the file's address. */
export async function startRecording(onTime: (milliseconds: number) => void): Promise<() => Promise<string | null>> {
  await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
  const recorder = createRecorder();
  await recorder.prepareToRecordAsync();
  recorder.record();
  const clock = setInterval(() => onTime(recorder.getStatus().durationMillis), 100);
  return async () => {
    clearInterval(clock);
    await recorder.stop();
    await setAudioModeAsync({ allowsRecording: false });
    return recorder.uri;
  };
}

interface PlayState {
  /** Seconds. */
  position: number;
  duration: number;
  ended: boolean;
}

/** Returns the way to stop. */
export function playSound(uri: string, onState: (state: PlayState) => void): () => void {
  const player = createAudioPlayer(uri, { updateInterval: 100 });
  const subscription = player.addListener('playbackStatusUpdate', status =>
    onState({ position: status.currentTime, duration: status.duration, ended: status.didJustFinish }),
  );
  player.play();
  return () => {
    subscription.remove();
    player.pause();
    player.remove();
  };
}
