import { ExpoSpeechRecognitionModule as Recognition } from 'expo-speech-recognition';
import { Platform } from 'react-native';

interface SpeechListener {
  /** What may have been said, the likeliest first. */
  result(texts: string[]): void;
  end(): void;
  error(code: string): void;
}

/** Listens until a pause. Returns the way to stop at once. */
export async function listen(language: string, hear: SpeechListener): Promise<() => void> {
  if (Platform.OS !== 'web' && !(await Recognition.requestPermissionsAsync()).granted) {
    hear.error('not-allowed');
    return () => {};
  }
  const subscriptions = [
    Recognition.addListener('result', event => hear.result(event.results.map(result => result.transcript))),
    Recognition.addListener('end', hear.end),
    Recognition.addListener('error', event => hear.error(event.error)),
  ];
  Recognition.start({ lang: language, interimResults: false, maxAlternatives: 5 });
  return () => {
    Recognition.abort();
    subscriptions.forEach(subscription => subscription.remove());
  };
}
