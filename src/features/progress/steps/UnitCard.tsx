/*
 * Offers the choice between distance and step count and writes it to the store as the `steps_unit`
 * preference. Nothing is remembered here: the selected segment follows the `unit` prop, so the
 * parent has to pass the new value back down.
 */
import { StyleSheet } from 'react-native';
import { METRIC_IDS } from '../../../api/metricIds';
import { type TextKey, translate } from '../../../i18n';
import { updateGoalTrackingPrefs } from '../../../store/actions';
import { root } from '../../../store/root';
import { AppColors, letters, TrivonaText, TrivonaView } from '../../../ui';
import { Widget } from '../../../widgets/tracking';
import { Select } from './Select';

/**
 * The order must match `LABELS`, because `Select` pairs them by index: the distance is first in
 * both. The tuple also gives the `unit` prop its type.
 */
const UNITS = [METRIC_IDS.STEP_DISTANCE, METRIC_IDS.STEP_COUNT] as const;
const LABELS: TextKey[] = ['GoalTracking.progress.steps.distance.gran', 'GoalTracking.progress.steps.gran'];

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: letters('Bold', 15, AppColors.semiBlack),
});

/** Chooses steps or kilometres, also for the home screen and the overview. */
export const UnitCard = ({ unit }: { unit: (typeof UNITS)[number] }) => (
  <Widget>
    <TrivonaView style={styles.row}>
      <TrivonaText style={styles.label}>{translate('method.type')}</TrivonaText>
      <Select
        labels={LABELS}
        values={UNITS}
        selectedValue={unit}
        onSelect={(value) => void root.dispatch(updateGoalTrackingPrefs('steps_unit', value))}
      />
    </TrivonaView>
  </Widget>
);
