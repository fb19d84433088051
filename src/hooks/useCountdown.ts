import { useEffect, useState } from 'react';

/** Based on the wall clock, because timers pause while the user reads the code in another app. */
export function useCountdown(seconds: number): [left: number, restart: (seconds: number) => void] {
  const [run, setRun] = useState({ seconds });
  const [left, setLeft] = useState(seconds);

  useEffect(() => {
    const end = Date.now() + run.seconds * 1000;
    const timer = setInterval(() => {
      const remaining = Math.max(0, Math.round((end - Date.now()) / 1000));
      setLeft(remaining);
      if (remaining === 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [run]);

  const restart = (from: number) => {
    setLeft(from);
    setRun({ seconds: from });
  };
  return [left, restart];
}
