import { useEffect, useRef } from 'react';
import { device } from '../../platform/device';
import { screenReader } from '../../platform/screenReader';

/**
 * Has Android say the value of a slider, wheel or ruler after the user has changed it: iPhones and browsers do so by
 * themselves. Call the returned function before the caller is told a new value.
 */
export function useNewValue(text: string): () => void {
  const isNew = useRef(false);
  const withdraw = useRef<() => void>(undefined);
  // Not withdrawn when the value changes by itself, as the position in a video does.
  useEffect(() => {
    if (!isNew.current) return;
    isNew.current = false;
    withdraw.current?.();
    withdraw.current = screenReader.announce(text, true);
  }, [text]);
  useEffect(() => () => withdraw.current?.(), []);
  return () => {
    isNew.current = device.platform === 'android';
  };
}
