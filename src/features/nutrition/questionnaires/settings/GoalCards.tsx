/*
 * Lists the goals as radio cards with their calories and explains the chosen one. The parent holds
 * the choice: a press only reports the goal's value, and the highlight moves when that value comes
 * back as `chosen`.
 */
import { StyleSheet } from 'react-native';
import { counted, type TextKey, translate } from '../../../../i18n';
import { State } from '../../../../store/state';
import {
  AppColors,
  GranCapsule,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../../ui';
import { goalsData } from '../goals';

const { rh, rw } = Responsive;
/**
 * Used for both width and height, which keeps the picture's box square whatever the proportions of
 * the screen.
 */
const PICTURE = rw(52);

const styles = StyleSheet.create({
  list: { gap: rh(10) },
  card: {
    padding: rw(12),
    gap: rh(8),
    borderWidth: 1,
    borderRadius: rw(8),
    borderColor: '#EEEEEE',
    backgroundColor: AppColors.fullwhite,
  },
  chosen: { borderColor: '#FF6804', backgroundColor: 'rgba(255, 104, 4, 0.1)' },
  pressed: { opacity: 0.7 },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  picture: { width: PICTURE, height: PICTURE },
  title: { ...letters('Bold', 15, '#333132'), flex: 1, textAlign: 'left' },
  capsule: { backgroundColor: '#595959' },
  chosenCapsule: { backgroundColor: AppColors.pumpkinOrange },
  explanation: { ...letters('Regular', 13, '#666666'), textAlign: 'left' },
});

/** In the order of `goalsData`. */
const EXPLANATIONS: readonly TextKey[] = [
  'nutrition.settings.weight.stability.text',
  'nutrition.settings.gain.weight.text',
  'nutrition.settings.fast.lose.weight.text',
  'nutrition.settings.slow.lose.weight.text',
];

interface GoalCardsProps {
  /** Index of the goal that the present plan was made for. */
  saved: number;
  /**
   * Matched against `value`, which also indexes `EXPLANATIONS`, so a goal's value has to stay
   * within 0 to 3.
   */
  chosen: number;
  onChoose: (goal: number) => void;
}

export function GoalCards({ saved, chosen, onChoose }: GoalCardsProps) {
  // Read once per render for the whole list, and used for the card of the saved goal only.
  const { energy } = State.getTodayNutrationsNeeds();
  return (
    <TrivonaView role="radiogroup" style={styles.list}>
      {goalsData().map(({ key, value, ar, image, calories }) => {
        const isChosen = value === chosen;
        // The saved goal shows the energy of the present plan, the others their own estimate. With
        // `saved` 2 and an energy of 1850, card 2 shows 1850 even while card 1 is chosen. With an
        // energy of 0, card 2 falls back to its estimate too.
        const sum = value === saved && energy > 0 ? energy : calories();
        return (
          <TrivonaPressable
            key={key}
            role="radio"
            aria-checked={isChosen}
            style={({ pressed }) => [styles.card, isChosen && styles.chosen, pressed && styles.pressed]}
            onPress={() => onChoose(value)}
          >
            <TrivonaView style={styles.row}>
              <TrivonaImage source={image} resizeMode="contain" style={styles.picture} />
              <TrivonaText style={styles.title}>{ar}</TrivonaText>
              <GranCapsule
                text={counted(sum, 'calorie')}
                containerStyle={isChosen ? styles.chosenCapsule : styles.capsule}
              />
            </TrivonaView>
            {isChosen && (
              <TrivonaText style={styles.explanation}>{translate(EXPLANATIONS[value])}</TrivonaText>
            )}
          </TrivonaPressable>
        );
      })}
    </TrivonaView>
  );
}
