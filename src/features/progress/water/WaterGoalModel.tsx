import { useSelector } from 'react-redux';
import { convertCupsTomL } from '../../../helpers/water';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import { MetricTargetCard } from '../../../widgets/tracking';
import { useWaterGoal } from './useWaterGoal';
import { WaterGoalPopup } from './WaterGoalPopup';

/** The daily water goal, and the popup that changes it. */
export function WaterGoalModel({ onSave }: { onSave?: () => void }) {
  const goal = useWaterGoal(onSave);
  const saved = useSelector(() => convertCupsTomL(State.getRequiredWaterCups()));
  return (
    <>
      <MetricTargetCard
        title={translate('goalTracking.waterLabel.title')}
        value={saved / 1000}
        gran={translate('goalTracking.waterUnit.liter')}
        onPress={goal.onPressOnLabel}
      />
      <WaterGoalPopup goal={goal} />
    </>
  );
}
