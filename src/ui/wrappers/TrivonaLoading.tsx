import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { translate } from '../../i18n';

/** A spinner. To block the whole screen, use `Loading`. */
export const TrivonaLoading = (props: ActivityIndicatorProps) => (
  <ActivityIndicator accessibilityLabel={translate('screen.loading')} {...props} />
);
