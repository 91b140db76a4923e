import { useRef, useState } from 'react';

/** One request at a time, however often the user taps. After it, failed or not, the next one can go out. */
export function useSingleRequest() {
  const isRunning = useRef(false);
  const [isBusy, setBusy] = useState(false);
  async function send(request: () => Promise<unknown>): Promise<void> {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    try {
      await request();
    } finally {
      isRunning.current = false;
      setBusy(false);
    }
  }
  return { isBusy, send };
}
