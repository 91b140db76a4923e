import { useRef, useState } from 'react';

/** Runs one request at a time. Calls during a running one are ignored. */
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
