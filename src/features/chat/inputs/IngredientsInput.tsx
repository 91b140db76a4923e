/*
 * Lets the user switch ingredients of one meal on and off, and holds the send button back while
 * missingIn still reports something. The model of the step picks the meal, and with it the list of
 * pills. The chosen items stay in local state as whole objects until they are sent together with
 * their joined titles.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { missingIn } from '../../../helpers/foods';
import { translate } from '../../../i18n';
import { NoteLabel, Responsive, TrivonaView } from '../../../ui';
import { Pill, SendButton } from '../../../widgets/inputs';
import { CHAT_MODELS } from '../models';
import { ingredientsOf, type Meal } from './ingredients';
import type { Ingredient, InputProps } from './types';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: rw(8) },
  // The same height with and without the note, so that the pills don't move under the finger.
  note: { minHeight: rh(36), marginTop: rh(12), alignItems: 'center' },
  noteLabel: { alignSelf: 'center' },
  chosen: { backgroundColor: '#ff7e00' },
});

/**
 * Only steps with one of these three models may use this input; for another model the lookup gives
 * undefined.
 */
const MEALS: Record<number, Meal> = {
  [CHAT_MODELS.breakfastIngredients]: 'breakfast_ing',
  [CHAT_MODELS.launchIngredients]: 'launch_ing',
  [CHAT_MODELS.dinnerIngredients]: 'dinner_ing',
};

/** Asks which ingredients a fixed meal program may use for one meal. */
export function IngredientsInput({ step, value, onAnswer }: InputProps) {
  // The cast checks nothing. The value has to be an array, because the next line calls map on it.
  const [chosen, setChosen] = useState(value as Ingredient[]);
  // Any truthy result blocks sending and shows a note: 'more' gives the limit text, and every
  // other result the cheese text.
  const missing = missingIn(chosen.map((item) => item.value));
  // Compares by key and not by object, since the items of an earlier answer need not be the same
  // objects as those in the list.
  const has = ({ value: key }: Ingredient) => chosen.some((one) => one.value === key);
  // A new item goes to the end, so the text that is sent follows the order of picking: A and B
  // picked, then A switched off and on again, gives "B | A".
  const toggle = (item: Ingredient) =>
    setChosen(has(item) ? chosen.filter((one) => one.value !== item.value) : [...chosen, item]);
  return (
    <>
      <TrivonaView style={styles.pills}>
        {ingredientsOf(MEALS[step.model]).map((item) => (
          <Pill
            key={item.value}
            isOneOfMany
            text={item.title_Ar}
            isChosen={has(item)}
            style={has(item) && styles.chosen}
            onPress={() => toggle(item)}
          />
        ))}
      </TrivonaView>
      <TrivonaView style={styles.note}>
        {missing && (
          <NoteLabel
            containerStyle={styles.noteLabel}
            text={
              missing === 'more'
                ? translate('chat.meals.limit.text', true)
                : translate('cheese.meal.warning.text')
            }
          />
        )}
      </TrivonaView>
      <SendButton
        disabled={Boolean(missing)}
        onPress={() => onAnswer({ value: chosen, text: chosen.map(({ title_Ar }) => title_Ar).join(' | ') })}
      />
    </>
  );
}
