/*
 * Lets the user mark foods to leave out, offering only those that suit the food type answered
 * earlier. The selection is a single string throughout: toggleFood makes the next one, and
 * excludedIn takes it apart to mark the bubbles and to build the text. Sending is possible at any
 * time, even with nothing marked.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { excludedIn, NOTHING, toggleFood } from '../../../helpers/foods';
import { translate } from '../../../i18n';
import { Responsive, TrivonaScrollView, TrivonaView } from '../../../ui';
import { Bubble, SendButton } from '../../../widgets/inputs';
import { answeredValue } from '../answers';
import { CHAT_MODELS } from '../models';
import { excludableFoods } from './excludedFoods';
import type { InputProps } from './types';

const { rh, rw, scheight } = Responsive;

const styles = StyleSheet.create({
  // The send button stays in sight under a long list.
  list: { maxHeight: scheight / 1.8 - rh(100), flexGrow: 0 },
  foods: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: rw(8) },
});

export function NutrationExcludeItems({ value, answers, onAnswer }: InputProps) {
  const [excluded, setExcluded] = useState(String(value));
  const foodType = String(answeredValue(answers, CHAT_MODELS.FoodType));
  // React calls the function once, on the first render, so the list stays the same while the user
  // picks.
  const [foods] = useState(excludableFoods);
  const chosen = excludedIn(excluded);

  function send(): void {
    // Titles are looked up in the unfiltered list, so a food that the food type now hides can
    // still get its title. NOTHING has wording of its own, and an entry that isn't found appears
    // as it is.
    const titles = chosen.map((food) =>
      food === NOTHING
        ? translate('choices.noPreferences')
        : (foods.find((one) => one.value === food)?.title ?? food),
    );
    // The value stays the raw string, so that it can be the start value when the question is
    // opened again; the joined titles are only its text.
    onAnswer({ value: excluded, text: titles.join('، ') });
  }
  return (
    <>
      <TrivonaScrollView nestedScrollEnabled style={styles.list}>
        <TrivonaView style={styles.foods}>
          {foods
            .filter(({ exclude_prop_val }) => !exclude_prop_val?.includes(foodType))
            .map(({ value: food, title }) => (
              <Bubble
                key={food}
                text={title}
                isPicked={chosen.includes(String(food))}
                onPress={() => setExcluded(toggleFood(excluded, String(food)))}
              />
            ))}
        </TrivonaView>
      </TrivonaScrollView>
      <SendButton onPress={send} />
    </>
  );
}
