import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { translate } from '../../i18n';

/** A turning wheel. */
export const TrivonaLoading = (props: ActivityIndicatorProps) => (
  <ActivityIndicator accessibilityLabel={translate('screen.loading')} {...props} />
);
