/*
 * Joins the card that shows the goal with the popup that edits it. Both work on one
 * `useWaterGoal`: a press on the card opens the popup.
 */
import { useSelector } from 'react-redux';
import { SCREEN_IDS } from '../../../api/metricIds';
import { convertCupsTomL } from '../../../helpers/water';
import { translate } from '../../../i18n';
import { METRIC_CONFIGS } from '../../../services/metrics/catalogue';
import { State } from '../../../store/state';
import { MetricTargetCard } from '../../../widgets/tracking';
import { useWaterGoal } from './useWaterGoal';
import { WaterGoalPopup } from './WaterGoalPopup';

const WATER = METRIC_CONFIGS[SCREEN_IDS.WATER];

/** The daily water goal, and the popup that changes it. */
export function WaterGoalModel({ onSave }: { onSave?: () => void }) {
  const goal = useWaterGoal(onSave);
  // Taken from the store and not from `goal.value`, so the card doesn't follow unsaved changes. It
  // shows litres: 2500 ml become 2.5.
  const saved = useSelector(() => convertCupsTomL(State.getRequiredWaterCups()));
  return (
    <>
      <MetricTargetCard
        title={translate('goalTracking.waterLabel.title')}
        value={saved / 1000}
        gran={WATER.gran}
        onPress={goal.onPressOnLabel}
      />
      <WaterGoalPopup goal={goal} />
    </>
  );
}
