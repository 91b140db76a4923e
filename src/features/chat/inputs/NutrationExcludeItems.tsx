import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  AppColors,
  letters,
  Responsive,
  TrivonaPressable,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SendButton } from '../../../widgets/inputs';
import { answeredValue } from '../answers';
import { CHAT_MODELS } from '../models';
import { excludableFoods, excludedIn, NOTHING, toggleFood } from './excludedFoods';
import type { InputProps } from './types';

const { rh, rw, scheight } = Responsive;

const styles = StyleSheet.create({
  // The send button stays in sight under a long list.
  list: { maxHeight: scheight / 1.8 - rh(100), flexGrow: 0 },
  foods: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: rw(8) },
  food: {
    justifyContent: 'center',
    minHeight: Math.max(rh(44), 40),
    paddingHorizontal: rw(16),
    borderWidth: 1.5,
    borderRadius: rw(22),
    borderColor: '#eee',
  },
  excluded: { borderColor: AppColors.pumpkinOrange },
  text: letters('SemiBold', 16, '#a0a0a0'),
  excludedText: { color: AppColors.pumpkinOrange, textDecorationLine: 'line-through' },
});

/** What the user doesn't eat. */
export function NutrationExcludeItems({ value, answers, onAnswer }: InputProps) {
  const [excluded, setExcluded] = useState(String(value));
  const foodType = String(answeredValue(answers, CHAT_MODELS.FoodType));
  const [foods] = useState(excludableFoods);
  const chosen = excludedIn(excluded);

  function send(): void {
    const titles = chosen.map((food) =>
      food === NOTHING
        ? translate('choices.noPreferences')
        : (foods.find((one) => one.value === food)?.title ?? food),
    );
    onAnswer({ value: excluded, text: titles.join('، ') });
  }
  return (
    <>
      <TrivonaScrollView nestedScrollEnabled style={styles.list}>
        <TrivonaView style={styles.foods}>
          {foods
            .filter(({ exclude_prop_val }) => !exclude_prop_val?.includes(foodType))
            .map(({ value: food = '', title }) => {
              const isExcluded = chosen.includes(food);
              return (
                <TrivonaPressable
                  key={food}
                  role="checkbox"
                  aria-checked={isExcluded}
                  style={[styles.food, isExcluded && styles.excluded]}
                  onPress={() => setExcluded(toggleFood(excluded, food))}
                >
                  <TrivonaText style={[styles.text, isExcluded && styles.excludedText]}>{title}</TrivonaText>
                </TrivonaPressable>
              );
            })}
        </TrivonaView>
      </TrivonaScrollView>
      <SendButton onPress={send} />
    </>
  );
}
