import { type RefObject, useEffect, useRef } from 'react';
import type { View, ViewProps } from 'react-native';

/** Clicks of the mouse count too. Buttons keep theirs to themselves, so the page's own event tells. */
export function useAfterTouch(view: RefObject<View | null>, listener?: () => void): ViewProps {
  const latest = useRef(listener);
  latest.current = listener;
  const isOn = Boolean(listener);
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!isOn || !element) return undefined;
    const tell = () => setTimeout(() => latest.current?.());
    element.addEventListener('click', tell);
    return () => element.removeEventListener('click', tell);
  }, [view, isOn]);
  return {};
}
