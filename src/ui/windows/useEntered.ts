import { type RefObject, useCallback, useEffect, useRef } from 'react';
import { Platform, type PressableProps, type Text, type View } from 'react-native';
import { translate } from '../../i18n';
import { screenReader } from '../../platform/screenReader';
import { COMING, isModal, type OpenWindow } from './openWindows';

/** Milliseconds. While a view is still transparent, it doesn't exist for an iPhone's screen reader. */
const MARGIN = 100;

/** Properties for the view around the window's content, for its backdrop, and a reference for its title. */
export interface Start {
  closer?: PressableProps;
  ref?: RefObject<View | null>;
  collapsable?: boolean;
  titleRef?(title: View | Text | null): void;
}

/** Many sheets have no other control that closes them, and iPhones have no back key. */
const closerOf = ({ onBackdropPress }: OpenWindow): PressableProps | undefined =>
  Platform.OS === 'ios' && screenReader.isOn()
    ? {
        accessible: true,
        accessibilityRole: 'button',
        accessibilityLabel: translate('screen.close'),
        // Otherwise the reader touches the middle of the backdrop, where the sheet lies over it.
        onAccessibilityTap: onBackdropPress,
      }
    : undefined;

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
  return { ref: box, collapsable: false, titleRef, closer: closerOf(window) };
}
