import { ExpoSpeechRecognitionModule as Recognition } from 'expo-speech-recognition';
import { Platform } from 'react-native';

interface SpeechListener {
  /** Candidate transcripts, most likely first. */
  result(texts: string[]): void;
  end(): void;
  error(code: string): void;
}

/** Listens until the speaker pauses. Returns a function that aborts. */
export async function listen(language: string, listener: SpeechListener): Promise<() => void> {
  if (Platform.OS !== 'web' && !(await Recognition.requestPermissionsAsync()).granted) {
    listener.error('not-allowed');
    return () => {};
  }
  const subscriptions = [
    Recognition.addListener('result', event => listener.result(event.results.map(result => result.transcript))),
    Recognition.addListener('end', listener.end),
    Recognition.addListener('error', event => listener.error(event.error)),
  ];
  Recognition.start({ lang: language, interimResults: false, maxAlternatives: 5 });
  return () => {
    Recognition.abort();
    subscriptions.forEach(subscription => subscription.remove());
  };
}
