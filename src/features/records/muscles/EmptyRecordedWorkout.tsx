import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { COLORS, letters, NewResponsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets';

const { rh, rw } = NewResponsive;

const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: rh(8),
    paddingHorizontal: rw(32),
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  title: { ...letters('Bold', 18, COLORS.gray.g900), textAlign: 'center' },
  subtitle: { ...letters('Regular', 15, COLORS.gray.g700), textAlign: 'center' },
});

/** Covers the screen of a muscle without any logged sets. */
export const EmptyRecordedWorkout = () => (
  <TrivonaView style={styles.veil}>
    <SVG.LockCircle width={rw(61)} height={rw(61)} />
    <TrivonaText accessibilityRole="header" style={styles.title}>
      {translate('muscle.details.empty.workout.records.title', true)}
    </TrivonaText>
    <TrivonaText style={styles.subtitle}>
      {translate('muscle.details.empty.workout.records.subtitle', true)}
    </TrivonaText>
  </TrivonaView>
);
