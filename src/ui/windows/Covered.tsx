import { useEffect } from 'react';
import { Keyboard, View, type ViewProps } from 'react-native';

export interface CoveredProps extends ViewProps {
  /** Something lies over it: keys and screen readers pass it by. */
  isCovered: boolean;
  /** It takes the focus of the keyboard when it comes. */
  takesFocus?: boolean;
}

export function Covered({ isCovered, takesFocus, ...others }: CoveredProps) {
  // Nobody would see what he types.
  useEffect(() => {
    if (isCovered) Keyboard.dismiss();
  }, [isCovered]);
  return (
    <View
      {...others}
      accessibilityViewIsModal={takesFocus && !isCovered}
      accessibilityElementsHidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    />
  );
}
