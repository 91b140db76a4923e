import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';

const styles = StyleSheet.create({
  root: { alignItems: 'center', justifyContent: 'center', height: Responsive.rh(120) },
  text: { ...letters('SemiBold', 15, AppColors.dimGray), textAlign: 'center' },
});

/** In place of a chart without values. After a failed load the user can try again. */
export const EmptyChart = ({ hasFailed }: { hasFailed?: boolean }) => (
  <TrivonaView style={styles.root}>
    <TrivonaText style={styles.text}>
      {hasFailed ? translate('GoalTracking.Refresh', true) : translate('GoalTracking.common.noInfo')}
    </TrivonaText>
  </TrivonaView>
);
