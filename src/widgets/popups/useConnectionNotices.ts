import { useEffect, useRef, useState } from 'react';
import { State } from '../../store/state';

const STAY = 5000;

export type Strip = 'connected' | 'offline';

/** What to show about the connection: a strip for some seconds and, while the phone stays offline, a bar. */
export function useConnectionNotices(isConnected: boolean) {
  const [isBackOn, setBackOn] = useState(false);
  const [isLossNew, setLossNew] = useState(false);
  const [isBarShown, setBarShown] = useState(false);
  const wasConnected = useRef(true);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);

  useEffect(() => () => timers.current.forEach(clearTimeout), []);
  useEffect(() => {
    const inAWhile = (end: () => void) => void timers.current.push(setTimeout(end, STAY));
    if (!isConnected) {
      setBackOn(false);
      setLossNew(true);
      inAWhile(() => {
        setLossNew(false);
        setBarShown(!State.getNetworkState().isConnected);
      });
    } else if (!wasConnected.current) {
      setBarShown(false);
      setBackOn(true);
      inAWhile(() => setBackOn(false));
    }
    wasConnected.current = isConnected;
  }, [isConnected]);

  // If the connection returns while the strip about its loss is shown, both flags are set. Then no strip is shown until
  // the first one's time is over.
  const strip: Strip = isBackOn ? 'connected' : 'offline';
  return { strip: isLossNew === isBackOn ? undefined : strip, isBarShown };
}
