import type { IngredientLine } from '../../../../api/records';
import { getIndianNumber, translate } from '../../../../i18n';
import { State } from '../../../../store/state';
import { formatingRoundNumber } from '../../plan/figures';

/** An amount with its unit, as the reader writes them; nothing where the plan has no number. */
export function amountText(
  amount: number | string | undefined,
  unit = '',
  write: (amount: string) => string = String,
): string {
  // A broken sum reaches the phone as a text.
  if (amount == null || /^(NaN|-?Infinity)$/.test(String(amount))) return '';
  const { text, desc, key, amount: count } = State.parseGran(`${amount}${unit}`);
  // Amounts name slices in the plural only.
  const isOneSlice = key === 'slice' && Number(count) <= 1;
  return [getIndianNumber(write(text)), isOneSlice ? translate('slice.text') : desc]
    .filter(Boolean)
    .join(' ');
}

/** What may take the place of an ingredient, and how much of it. */
export function alternativesOf({ amount, gran, weight, replaces }: IngredientLine) {
  const { unit, weight: unitWeight, replaces: others = [] } = replaces ?? {};
  const times = Number(gran === unit ? amount : Number(weight) / Number(unitWeight));
  return others.map((other) => ({
    name: other.name ?? '',
    gran: amountText(Number(other.quantity) * times, other.unit, formatingRoundNumber),
  }));
}
