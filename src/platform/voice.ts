import {
  AudioModule,
  RecordingPresets,
  createAudioPlayer,
  requestRecordingPermissionsAsync,
  setAudioModeAsync,
} from 'expo-audio';
import { Platform } from 'react-native';
export const askMicrophone = async () => (await requestRecordingPermissionsAsync()).granted;
export async function startRecording(onTime: (ms: number) => void) {
  await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
  const { android, ios, web, ...common } = RecordingPresets.HIGH_QUALITY; // AAC in .m4a; webm in the browser
  // As the library's own hook does: the platform's options flattened, and another class name in the browser.
  const Recorder: typeof AudioModule.AudioRecorder =
    Platform.OS === 'web' ? (AudioModule as any).AudioRecorderWeb : AudioModule.AudioRecorder;
  const rec = new Recorder({ ...common, ...Platform.select<object>({ android, ios, web }) });
  await rec.prepareToRecordAsync();
  rec.record();
  const t = setInterval(() => onTime(rec.getStatus().durationMillis), 100);
  return async () => {
    clearInterval(t);
    await rec.stop();
    await setAudioModeAsync({ allowsRecording: false });
    return rec.uri;
  };
}
export function play(uri: string, onStatus: (at: number, of: number, ended: boolean) => void) {
  const p = createAudioPlayer(uri, { updateInterval: 100 });
  const s = p.addListener('playbackStatusUpdate', e => onStatus(e.currentTime, e.duration, e.didJustFinish));
  p.play();
  return () => {
    s.remove();
    p.pause();
    p.remove();
  };
}
