import { useEffect, useRef, useState } from 'react';

import { listen } from '@/platform/speech';

/** Listens until something was said or the user gives up. */
export function useVoiceSearch(onHeard: (text: string) => void) {
  const [isListening, setIsListening] = useState(false);
  const stop = useRef(() => {});
  useEffect(() => () => stop.current(), []);

  const stopRecording = () => {
    setIsListening(false);
    stop.current();
  };

  const startRecording = async () => {
    setIsListening(true);
    // The user may give up, or leave, before the phone is ready to listen.
    let isOver = false;
    let end = () => {};
    stop.current = () => {
      isOver = true;
      end();
    };
    const result = ([text]: string[]) => {
      if (isOver || text === undefined) return;
      stopRecording();
      onHeard(text);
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
