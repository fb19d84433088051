import { useEffect, useRef, useState } from 'react';

import { listen } from '@/platform/speech';

/** Listens until speech is recognised or the user cancels. */
export function useVoiceSearch(onTranscript: (text: string) => void) {
  const [isListening, setIsListening] = useState(false);
  const stop = useRef(() => {});
  useEffect(() => () => stop.current(), []);

  const stopRecording = () => {
    setIsListening(false);
    stop.current();
  };

  const startRecording = async () => {
    setIsListening(true);
    // The user may cancel or leave before the recogniser has started.
    let isOver = false;
    let end = () => {};
    stop.current = () => {
      isOver = true;
      end();
    };
    const result = ([text]: string[]) => {
      if (isOver || text === undefined) return;
      stopRecording();
      onTranscript(text);
    };
    try {
      end = await listen('en-US', { result, end() {}, error: code => console.log('speech', code) });
      if (isOver) end();
    } catch (error) {
      console.log('speech', error);
    }
  };

  return { isListening, startRecording, stopRecording };
}
