import type { IngredientLine } from '../../../../api/records';
import { amountWords } from '../../../../helpers/granTexts';
import { State } from '../../../../store/state';
import { formatingRoundNumber } from '../../plan/figures';

/** An amount with its unit, in the user's language; "" if the plan has no number. */
export function amountText(
  amount: number | string | undefined,
  unit = '',
  write: (amount: string) => string = String,
): string {
  // The service sends a failed calculation as a text, such as "NaN".
  if (amount == null || /^(NaN|-?Infinity)$/.test(String(amount))) return '';
  const gran = State.parseGran(`${amount}${unit}`);
  const text = write(gran.text);
  return amountWords({ ...gran, text, amount: gran.amount && Number(text) });
}

export function alternativesOf({ amount, gran, weight, replaces }: IngredientLine) {
  const { unit, weight: unitWeight, replaces: others } = replaces ?? {};
  const times = Number(gran === unit ? amount : Number(weight) / Number(unitWeight));
  return (others ?? []).map((other) => ({
    name: other.name ?? '',
    gran: amountText(Number(other.quantity) * times, other.unit, formatingRoundNumber),
  }));
}
