/*
 * Asks for a whole range of questions with one number wheel; the model of the step selects limits
 * and unit.
 */
import { nounAfter, type TextKey, translate } from '../../../i18n';
import { useWheelValue } from '../../../ui';
import { NumberWheel, SendButton } from '../../../widgets/inputs';
import { COUNTED } from '../answers';
import { CHAT_MODELS as ASKS } from '../models';
import type { InputProps } from './types';

type Range = [min: number, max: number, unit: TextKey];

const REPS: Range = [0, 40, 'Chat.units.count'];

const RANGES: Record<number, Range> = {
  [ASKS.Height]: [100, 220, 'Chat.units.cm'],
  [ASKS.Weight]: [30, 300, 'Chat.units.kg'],
  [ASKS.weight_goal]: [30, 150, 'Chat.units.kg'],
  [ASKS.ContinuesPractice]: [0, 36, 'Chat.units.month'],
  [ASKS.PullUp]: REPS,
  [ASKS.Dips]: REPS,
  [ASKS.Pushups]: REPS,
  [ASKS.Squat]: REPS,
  [ASKS.Stairs]: [0, 40, 'Chat.units.degree'],
};

export function NumberInput({ step, value, onAnswer }: InputProps) {
  // A step whose model has no entry in RANGES would throw here, so a new number question needs its
  // range first.
  const [min, max, unitKey] = RANGES[step.model];
  const unit = translate(unitKey);
  // With a noun, the unit on the wheel changes with the number. The suffix that is sent stays the
  // plain unit.
  const noun = COUNTED[step.model];
  const given = Number(value);
  // A start value outside the range falls back to min: 170 for weight_goal, which ends at 150,
  // starts at 30. NaN fails both comparisons and does the same.
  const wheel = useWheelValue(given >= min && given <= max ? given : min);
  return (
    <>
      <NumberWheel
        label={step.summary}
        min={min}
        max={max}
        value={wheel.value}
        unit={noun ? nounAfter(wheel.value, noun) : unit}
        onChange={wheel.change}
      />
      <SendButton onPress={() => onAnswer({ value: wheel.settled(), suffix: unit })} />
    </>
  );
}
