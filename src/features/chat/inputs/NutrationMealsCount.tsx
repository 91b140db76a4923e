/*
 * Builds the list of meal plans from the food type answered earlier and from whether it is
 * Ramadan, and marks one of them as the best. The best plan is also the start choice if there is
 * no earlier answer. A choice is sent only if it is among the plans on offer.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getIndianNumber, type TextKey, translate } from '../../../i18n';
import { State } from '../../../store/state';
import { AppColors, letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../ui';
import { SendButton } from '../../../widgets/inputs';
import { answeredValue } from '../answers';
import { CHAT_MODELS } from '../models';
import type { InputProps } from './types';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  card: { gap: rh(8), padding: rw(8), borderRadius: rw(12), backgroundColor: AppColors.gray20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(8),
    minHeight: Math.max(rh(54), 44),
    paddingHorizontal: rw(14),
    borderRadius: rw(10),
    backgroundColor: AppColors.fullwhite,
  },
  chosen: { backgroundColor: AppColors.pumpkinOrange90 },
  text: { ...letters('SemiBold', 16, AppColors.black100), flex: 1, textAlign: 'left' },
  chosenText: { color: AppColors.fullwhite },
  best: {
    ...letters('Bold', 13, AppColors.fullwhite),
    paddingHorizontal: rw(8),
    borderWidth: 1,
    borderRadius: rw(10),
    overflow: 'hidden',
    borderColor: AppColors.fullwhite,
    backgroundColor: '#ff7e00',
  },
});

interface MealCount {
  value: string;
  title: TextKey;
}

/**
 * Mind the values: this plan is 'syam' although its title key says ramadan, while 'ramadan' is the
 * value of INTERMITTENT.
 */
const FASTING: MealCount = { value: 'syam', title: 'Chat.models.ramadan.title' };
const COUNTS: readonly MealCount[] = [
  { value: '5', title: 'Chat.models.28.5.title' },
  { value: '4', title: 'Chat.models.28.4.title' },
  { value: '3', title: 'Chat.models.28.3.title' },
];
const INTERMITTENT: MealCount = { value: 'ramadan', title: 'Chat.models.28.ramadan.title' };

/** How many meals a day. Users who eat no meat aren't offered the fasting plans. */
export function NutrationMealsCount({ value, answers, onAnswer }: InputProps) {
  // The food type has to be answered before this question. Without an answer neither word matches,
  // and the user gets the full offer.
  const isPlantBased = ['vegan', 'vegetarian'].includes(String(answeredValue(answers, CHAT_MODELS.FoodType)));
  const isFasting = State.isRamadan() && !isPlantBased;
  // The order here is the order of the rows. In Ramadan a user who eats meat sees syam, 5, 4, 3,
  // ramadan; outside it the first is gone; a vegan sees 5, 4, 3 at any time.
  const counts = [...(isFasting ? [FASTING] : []), ...COUNTS, ...(isPlantBased ? [] : [INTERMITTENT])];
  // This must be a plan on offer, or no row would carry the badge. '4' is in COUNTS, which is
  // offered to everybody, and FASTING is taken only when it is in the list.
  const best = isFasting ? FASTING.value : '4';
  const [chosen, setChosen] = useState(String(value) || best);
  // An earlier choice may no longer be on offer, for example 'ramadan' after the food type was
  // changed to vegan. Then this is undefined, no row is marked, and the button waits for a new
  // pick.
  const given = counts.find((count) => count.value === chosen);
  return (
    <>
      <TrivonaView role="radiogroup" style={styles.card}>
        {counts.map((count) => (
          <TrivonaPressable
            key={count.value}
            role="radio"
            aria-checked={count === given}
            style={[styles.row, count === given && styles.chosen]}
            onPress={() => setChosen(count.value)}
          >
            <TrivonaText style={[styles.text, count === given && styles.chosenText]}>
              {getIndianNumber(translate(count.title))}
            </TrivonaText>
            {count.value === best && (
              <TrivonaText style={styles.best}>{translate('choices.theBest')}</TrivonaText>
            )}
          </TrivonaPressable>
        ))}
      </TrivonaView>
      <SendButton
        disabled={!given}
        onPress={() => given && onAnswer({ value: given.value, text: translate(given.title) })}
      />
    </>
  );
}
