import { useEffect } from 'react';
import { Keyboard, View, type ViewProps } from 'react-native';

export interface CoveredProps extends ViewProps {
  /** Something lies over the view: the Tab key and screen readers skip it. */
  isCovered: boolean;
  /** For modal windows: the view takes the focus when it opens, and a phone's keyboard closes. */
  takesFocus?: boolean;
}

export function Covered({ isCovered, takesFocus, ...others }: CoveredProps) {
  // The window may hide the field in which the user is typing.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the window opens
  useEffect(() => {
    if (takesFocus && !isCovered) Keyboard.dismiss();
  }, []);
  return (
    <View
      {...others}
      accessibilityViewIsModal={takesFocus && !isCovered}
      accessibilityElementsHidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    />
  );
}
