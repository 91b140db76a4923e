import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { AppColors, CardContainer, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { Pressing } from '../../../ui/components/Pressing';
import { RowChevron } from '../../../widgets/tracking/metric/RowChevron';
import { useWaterGoal } from './useWaterGoal';
import { WaterGoalPopup } from './WaterGoalPopup';

const { rw } = Responsive;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(8),
    minHeight: rw(52),
    paddingHorizontal: rw(12),
  },
  title: { ...letters('Bold', 15, AppColors.semiBlack), flexShrink: 1, textAlign: 'left' },
  end: { flexDirection: 'row', alignItems: 'center', gap: rw(4) },
  value: letters('Bold', 15, AppColors.gray90),
});

/** The daily water goal, and the popup that changes it. */
export function WaterGoalModel({ onSave }: { onSave?: () => void }) {
  const goal = useWaterGoal(onSave);
  return (
    <>
      <CardContainer>
        <Pressing style={styles.row} onPress={goal.onPressOnLabel}>
          <TrivonaText style={styles.title}>{translate('goalTracking.waterLabel.title')}</TrivonaText>
          <TrivonaView style={styles.end}>
            <TrivonaText style={styles.value}>
              {`${goal.value / 1000} ${translate('goalTracking.waterUnit.liter')}`}
            </TrivonaText>
            <RowChevron />
          </TrivonaView>
        </Pressing>
      </CardContainer>
      <WaterGoalPopup goal={goal} />
    </>
  );
}
