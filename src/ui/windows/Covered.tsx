import { View, type ViewProps } from 'react-native';

export interface CoveredProps extends ViewProps {
  /** Something lies over it: keys and screen readers pass it by. */
  isCovered: boolean;
  /** It takes the focus of the keyboard when it comes. */
  takesFocus?: boolean;
}

export const Covered = ({ isCovered, takesFocus, ...others }: CoveredProps) => (
  <View
    {...others}
    accessibilityViewIsModal={takesFocus && !isCovered}
    accessibilityElementsHidden={isCovered}
    importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
  />
);
