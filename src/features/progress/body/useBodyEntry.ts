import { useState } from 'react';
import { METRIC_IDS, type ProfileMeasure } from '../../../api/metricIds';
import { services } from '../../../runtime/services';
import { logBody } from '../../../services/body';
import { forgetRepeats, loadSubs, replanMeals } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';

/** Entering a new weight or body fat: the popup, the question whether to change the meals, and the save. */
export function useBodyEntry() {
  const [asked, setAsked] = useState<ProfileMeasure>();
  /**
   * The new value, until the question about the meals is answered. Separate from the profile, which may change
   * meanwhile.
   */
  const [chosen, setChosen] = useState<{ id: ProfileMeasure; value: number }>();
  const [isSaving, setSaving] = useState(false);

  async function save(areMealsNew: boolean): Promise<void> {
    if (!chosen || isSaving) return;
    const { id, value } = chosen;
    setSaving(true);
    const isSaved = await logBody(id, value, {
      reload: areMealsNew ? replanMeals('pinfo_changeweight') : loadSubs(false),
      onReported: () =>
        services.FacebookManager.event('Sizeslogging', {
          sizeType: id === METRIC_IDS.WEIGHT ? 'Weight' : 'Fat',
        }),
    });
    if (isSaved) {
      root.dispatch(forgetRepeats(!areMealsNew));
      services.FacebookManager.event('Edit_info');
    }
    setSaving(false);
    setChosen(undefined);
  }

  return {
    asked,
    chosen,
    isSaving,
    ask: (id: ProfileMeasure) => State.checkForNetwork() && setAsked(id),
    close: () => setAsked(undefined),
    choose: (value: number) => {
      setAsked(undefined);
      if (asked) setChosen({ id: asked, value });
    },
    drop: () => {
      if (!isSaving) setChosen(undefined);
    },
    save,
  };
}
