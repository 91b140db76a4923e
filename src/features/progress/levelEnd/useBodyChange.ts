import { useState } from 'react';
import { METRIC_IDS } from '../../../api/metricIds';
import { logMeasures } from '../../../services/body';
import { State } from '../../../store/state';

/** How the user's body has changed during the level. */
export function useBodyChange() {
  const [last] = useState(() => ({ weight: State.getUserWeight(), fat: State.getUserFat() }));
  const [weight, setWeight] = useState(last.weight);
  const [fat, setFat] = useState(last.fat);

  /** Only saves what was changed: in a challenge, an unchanged weight would use up the one report of the week. */
  function save(): void {
    const changes = {
      ...(fat !== last.fat && { [METRIC_IDS.FAT]: fat }),
      ...(weight !== last.weight && { [METRIC_IDS.WEIGHT]: weight }),
    };
    // Not awaited: the profile has the values at once, and a failure is shown on whatever screen is open by then.
    if (Object.keys(changes).length) void logMeasures(changes);
  }

  return { last, weight, setWeight, fat, setFat, save };
}
