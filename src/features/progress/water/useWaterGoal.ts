/*
 * Holds the edited goal in millilitres, while the store counts in cups: it's converted once when
 * the screen opens and back when saved.
 */
import { useState } from 'react';
import { CUPmL, convertCupsTomL, convertmLToCups } from '../../../helpers/water';
import { services } from '../../../runtime/services';
import { keepGoals } from '../../../services/metrics';
import { updateUserInfo_async } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';

/** In millilitres. */
const MIN = 2500;
const MAX = 10_000;

/** The daily water goal while the user changes it. An unsaved value stays until the screen is closed. */
export function useWaterGoal(onSave?: () => void) {
  // Read only once, so the limits stay put after a save. A goal of 2000 ml lowers the minimum to
  // 2000, and one of 12,000 raises the maximum.
  const [stood] = useState(() => convertCupsTomL(State.getRequiredWaterCups()));
  // A goal outside the usual limits stays possible.
  const [minValue, maxValue] = [Math.min(stood, MIN), Math.max(stood, MAX)];
  const [value, setValue] = useState(stood);
  const [display, setDisplay] = useState(false);
  const [displayWarning, setWarning] = useState(false);
  return {
    value,
    display,
    displayWarning,
    minValue,
    maxValue,
    increase() {
      setWarning(false);
      setValue(Math.min(value + CUPmL, maxValue));
    },
    // A step that would pass the minimum is refused with a warning, not shortened as in
    // `increase`.
    decrease() {
      const isTooLow = value - CUPmL < minValue;
      setWarning(isTooLow);
      if (!isTooLow) setValue(value - CUPmL);
    },
    onPressOnLabel() {
      setDisplay(true);
      services.FacebookManager.event('customwaterintake');
    },
    onClose: () => setDisplay(false),
    // The popup closes before the saving ends. `keepGoals` runs whether or not it succeeded,
    // `onSave` only if it did.
    async onSubmit() {
      setDisplay(false);
      services.FacebookManager.event('changewaterintake', { amount: value });
      const isSaved = await root.dispatch(updateUserInfo_async({ water_goal: convertmLToCups(value) }));
      keepGoals();
      if (isSaved) onSave?.();
    },
  };
}
