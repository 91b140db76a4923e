import { type RefObject, useCallback, useEffect, useRef } from 'react';
import type { Text, View } from 'react-native';
import { screenReader } from '../../platform/screenReader';
import { COMING, isModal, type OpenWindow } from './openWindows';

/** Milliseconds. While a view is still transparent, it doesn't exist for an iPhone's screen reader. */
const MARGIN = 100;

export interface Start {
  /** For the window's content. */
  box?: RefObject<View | null>;
  /** For its title, if that isn't its first element. */
  titleRef?(title: View | Text | null): void;
}

/** Leads users of a screen reader to the start of a window when it has opened. In a browser it takes the focus itself. */
export function useEntered(window: OpenWindow, isCovered: boolean): Start {
  // A busy overlay is left out: after it, the user goes on at the same place.
  const isInFront = isModal(window) && !isCovered && !window.isOverOwner;
  const box = useRef<View>(null);
  const title = useRef<View | Text>(null);
  const isKnown = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, with the first name
  useEffect(() => {
    if (!isInFront || isKnown.current || !screenReader.isOn()) return undefined;
    const timer = setTimeout(
      () => {
        isKnown.current = true;
        screenReader.enter(title.current ?? box.current, window.label);
      },
      (window.duration ?? COMING) + MARGIN,
    );
    return () => clearTimeout(timer);
  }, [isInFront]);
  const titleRef = useCallback((element: View | Text | null) => {
    title.current = element;
  }, []);
  return { box, titleRef };
}
