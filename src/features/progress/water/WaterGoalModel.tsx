import { translate } from '../../../i18n';
import { MetricTargetCard } from '../../../widgets/tracking';
import { useWaterGoal } from './useWaterGoal';
import { WaterGoalPopup } from './WaterGoalPopup';

/** The daily water goal, and the popup that changes it. */
export function WaterGoalModel({ onSave }: { onSave?: () => void }) {
  const goal = useWaterGoal(onSave);
  return (
    <>
      <MetricTargetCard
        title={translate('goalTracking.waterLabel.title')}
        value={`${goal.value / 1000} ${translate('goalTracking.waterUnit.liter')}`}
        onPress={goal.onPressOnLabel}
      />
      <WaterGoalPopup goal={goal} />
    </>
  );
}
