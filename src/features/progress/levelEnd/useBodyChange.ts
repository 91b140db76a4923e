import { useState } from 'react';
import { METRIC_IDS } from '../../../api/metricIds';
import { logMeasures } from '../../../services/body';
import { State } from '../../../store/state';

/** How the user's body has changed during the level. */
export function useBodyChange() {
  const [last] = useState(() => ({ weight: State.getUserWeight(), fat: State.getUserFat() }));
  const [weight, setWeight] = useState(last.weight);
  const [fat, setFat] = useState(last.fat);

  /** What wasn't touched is no new measure: in a challenge it would use up the week's weight. */
  function save(): void {
    const changes = {
      ...(fat !== last.fat && { [METRIC_IDS.FAT]: fat }),
      ...(weight !== last.weight && { [METRIC_IDS.WEIGHT]: weight }),
    };
    // The profile has the values at once; a failure is told wherever the user is by then.
    if (Object.keys(changes).length) void logMeasures(changes);
  }

  return { last, weight, setWeight, fat, setFat, save };
}
