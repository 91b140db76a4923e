import { useEffect } from 'react';
import { Keyboard, View, type ViewProps } from 'react-native';

export interface CoveredProps extends ViewProps {
  /** Something lies over it: keys and screen readers pass it by. */
  isCovered: boolean;
  /** It takes the keyboard from what it covers when it comes. */
  takesFocus?: boolean;
}

export function Covered({ isCovered, takesFocus, ...others }: CoveredProps) {
  // Nobody could see any more where he types.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when it comes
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
