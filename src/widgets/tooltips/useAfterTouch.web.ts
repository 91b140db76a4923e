import { type RefObject, useEffect, useRef } from 'react';
import type { View, ViewProps } from 'react-native';

/** Mouse clicks count too. Buttons don't pass theirs on, so this listens to the browser's own event. */
export function useAfterTouch(view: RefObject<View | null>, listener?: () => void): ViewProps {
  const latest = useRef(listener);
  latest.current = listener;
  const isOn = Boolean(listener);
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!isOn || !element) return undefined;
    const tell = () => {
      // The touch itself may hide the bubble, and its listener with it.
      const { current } = latest;
      setTimeout(() => current?.());
    };
    element.addEventListener('click', tell);
    return () => element.removeEventListener('click', tell);
  }, [view, isOn]);
  return {};
}
