import { useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { METRIC_IDS, type ProfileMeasure } from '../../../api/metricIds';
import { roundToFraction } from '../../../helpers/numbers';
import { logBody } from '../../../services/body';
import { METRIC_CONFIGS } from '../../../services/metrics/catalogue';
import { updateUserInfo_async } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { useMetricScreen } from '../expanded/useMetricScreen';

type Popup = 'value' | 'goal';

/** State and actions of the screens for weight and body fat. */
export function useBodyScreen(id: ProfileMeasure) {
  const config = METRIC_CONFIGS[id];
  const isWeight = id === METRIC_IDS.WEIGHT;
  const screen = useMetricScreen(config.screenId, config, 'weekly');
  const { value, goal } = useSelector(() => {
    const { weight_goal, fat_goal } = State.getUserInfo();
    return {
      value: isWeight ? State.getUserWeight() : State.getUserFat(),
      goal: Number(isWeight ? weight_goal : fat_goal) || 0,
    };
  }, shallowEqual);
  const [popup, setPopup] = useState<Popup>();
  const [isSaving, setSaving] = useState(false);
  const close = () => setPopup(undefined);

  async function finish(saving: Promise<boolean>): Promise<void> {
    setSaving(true);
    const isSaved = await saving;
    setSaving(false);
    close();
    if (isSaved) screen.flipSuccess();
  }

  return {
    ...screen,
    value,
    goal,
    popup,
    isSaving,
    close,
    open: (which: Popup) => State.checkForNetwork() && setPopup(which),
    changeValue: (chosen: number) => finish(logBody(id, chosen, { onReported: screen.reload })),
    changeGoal: (chosen: number) => {
      const rounded = roundToFraction(chosen, 1);
      return finish(
        root.dispatch(updateUserInfo_async(isWeight ? { weight_goal: rounded } : { fat_goal: rounded })),
      );
    },
  };
}
