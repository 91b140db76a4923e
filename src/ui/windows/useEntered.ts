import { type RefObject, useCallback, useEffect, useRef } from 'react';
import { Platform, type PressableProps, type Text, type View } from 'react-native';
import { translate } from '../../i18n';
import { screenReader } from '../../platform/screenReader';
import { COMING, isModal, type OpenWindow } from './openWindows';

/** Milliseconds. While a view is still transparent, it doesn't exist for an iPhone's screen reader. */
const MARGIN = 100;

/** Properties for the view around the window's content and for its backdrop, and what its title calls. */
export interface Start {
  closer?: PressableProps;
  ref?: RefObject<View | null>;
  collapsable?: boolean;
  noteTitle?(element: Text | null, text: string): void;
}

/** What is known of a window, or of a sheet inside a page. */
type Entered = Pick<
  OpenWindow,
  'isOpen' | 'isModal' | 'isOverOwner' | 'label' | 'duration' | 'onBackdropPress'
>;

/** Many sheets have no other control that closes them, and iPhones have no back key. */
const closerOf = ({ onBackdropPress }: Entered): PressableProps | undefined =>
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
export function useEntered(window: Entered, isCovered: boolean): Start {
  // A busy overlay is left out: after it, the user goes on at the same place.
  const isInFront = isModal(window) && !isCovered && !window.isOverOwner;
  const box = useRef<View>(null);
  const title = useRef<{ element: Text | null; text: string }>(undefined);
  const isKnown = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, with the first name
  useEffect(() => {
    if (!isInFront || isKnown.current || !screenReader.isOn()) return undefined;
    const timer = setTimeout(
      () => {
        isKnown.current = true;
        screenReader.enter(title.current?.element ?? box.current, window.label || title.current?.text);
      },
      (window.duration ?? COMING) + MARGIN,
    );
    return () => clearTimeout(timer);
  }, [isInFront]);
  const noteTitle = useCallback((element: Text | null, text: string) => {
    title.current = { element, text };
  }, []);
  return { ref: box, collapsable: false, noteTitle, closer: closerOf(window) };
}
