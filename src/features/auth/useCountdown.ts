import { useCallback, useEffect, useState } from 'react';

const SECONDS = 59;

/** Counts down by the clock, since a phone stops the app's timers while the user looks for the message. */
export function useCountdown() {
  const [end, setEnd] = useState(() => Date.now() + SECONDS * 1000);
  const [secondsLeft, setLeft] = useState(SECONDS);
  useEffect(() => {
    const timer = setInterval(() => {
      const left = Math.max(0, Math.ceil((end - Date.now()) / 1000));
      setLeft(left);
      if (!left) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);
  const startAgain = useCallback(() => {
    setEnd(Date.now() + SECONDS * 1000);
    setLeft(SECONDS);
  }, []);
  return { secondsLeft, startAgain };
}
