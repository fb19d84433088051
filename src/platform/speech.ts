import { ExpoSpeechRecognitionModule as M } from 'expo-speech-recognition';
import { Platform } from 'react-native';
export const canListen = () => M.isRecognitionAvailable();
export async function listen(
  lang: string,
  on: { result: (texts: string[]) => void; end: () => void; error: (code: string) => void },
) {
  if (Platform.OS !== 'web' && !(await M.requestPermissionsAsync()).granted) {
    on.error('not-allowed');
    return () => {};
  }
  const subs = [
    M.addListener('result', e => on.result(e.results.map(r => r.transcript))),
    M.addListener('end', on.end),
    M.addListener('error', e => on.error(e.error)),
  ];
  M.start({ lang, interimResults: false, maxAlternatives: 5 });
  return () => {
    M.abort();
    subs.forEach(s => s.remove());
  };
}
