import { AudioModule, RecordingPresets, requestRecordingPermissionsAsync } from 'expo-audio';
import { Platform } from 'react-native';

import { setAudioMode } from './audioMode';

export { playSound } from './playback';

export const requestMicrophonePermission = async () => (await requestRecordingPermissionsAsync()).granted;

/** Mirrors `useAudioRecorder`: it flattens the platform's options, and the browser's class has another name. */
function createRecorder() {
  const { android, ios, web, ...common } = RecordingPresets.HIGH_QUALITY;
  const browserModule = AudioModule as unknown as { AudioRecorderWeb: typeof AudioModule.AudioRecorder };
  const Recorder = Platform.OS === 'web' ? browserModule.AudioRecorderWeb : AudioModule.AudioRecorder;
  return new Recorder({ ...common, ...Platform.select<object>({ android, ios, web }) });
}

/**
 * Reports the recorded milliseconds every 0.1 s. Returns a stop function, which resolves with the file's URI, or with
 * null if nothing usable was recorded.
 */
export async function startRecording(onTime: (milliseconds: number) => void): Promise<() => Promise<string | null>> {
  await setAudioMode(true);
  const recorder = createRecorder();
  try {
    await recorder.prepareToRecordAsync();
    recorder.record();
  } catch (error) {
    recorder.release();
    await setAudioMode(false);
    throw error;
  }
  const clock = setInterval(() => onTime(recorder.getStatus().durationMillis), 100);
  return async () => {
    clearInterval(clock);
    try {
      // Android returns a status, and only its missing URL shows that stopping has failed.
      const status = (await recorder.stop()) as { url?: string } | undefined;
      return status && !status.url ? null : recorder.uri;
    } finally {
      recorder.release();
      await setAudioMode(false);
    }
  };
}
