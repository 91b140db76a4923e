/*
 * Offers two meal programs as radio cards, with an optional note and an optional button to
 * continue. The choice isn't kept here: a press on a card only calls onSelectMealProgram, and the
 * card looks chosen once the parent passes the program back as selectedProgram. Until a program is
 * passed in, the button stays disabled.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import {
  AppColors,
  letters,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { IMAGES } from '../../ui/assets';
import { SendButton } from './SendButton';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { alignSelf: 'stretch', gap: rh(12) },
  cards: { gap: rh(12) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(8),
    padding: rw(12),
    borderWidth: 1,
    borderRadius: rw(8),
    borderColor: '#C1C1C1',
  },
  pressed: { opacity: 0.7 },
  words: { flex: 1 },
  title: { ...letters('Bold', 18, '#2F2F2F'), textAlign: 'left' },
  description: { ...letters('Regular', 14, AppColors.dimGray), textAlign: 'left' },
  picture: { width: rw(74), height: rw(74) },
  chosenCard: { borderColor: AppColors.pumpkinOrange90 },
  chosenTitle: { color: AppColors.pumpkinOrange90 },
  chosenDescription: { color: '#000000' },
  note: { ...letters('Regular', 14, AppColors.dimGray), textAlign: 'center' },
  send: { marginTop: rh(4) },
});

export type MealProgram = 'fixed' | 'diverse';

interface CardProps {
  title: string;
  description: string;
  picture: PictureSource;
  /**
   * Colours the border, the title and the description, and tells screen readers that the card is
   * checked.
   */
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The pressed style changes nothing but the opacity, so a chosen card keeps its colours while it
 * is pressed.
 */
const Card = ({ title, description, picture, isChosen, onPress }: CardProps) => (
  <TrivonaPressable
    role="radio"
    aria-checked={isChosen}
    style={({ pressed }) => [styles.card, isChosen && styles.chosenCard, pressed && styles.pressed]}
    onPress={onPress}
  >
    <TrivonaView style={styles.words}>
      <TrivonaText style={[styles.title, isChosen && styles.chosenTitle]}>{title}</TrivonaText>
      <TrivonaText style={[styles.description, isChosen && styles.chosenDescription]}>
        {description}
      </TrivonaText>
    </TrivonaView>
    <TrivonaImage source={picture} resizeMode="contain" style={styles.picture} />
  </TrivonaPressable>
);

interface MealsOptionsProps {
  /**
   * Called on a press of either card, also of the one that is already chosen.
   */
  onSelectMealProgram?: (program: MealProgram) => void;
  /**
   * Empty or left out means that there is no choice yet: neither card is marked.
   */
  selectedProgram?: MealProgram | '';
  /**
   * The button is shown unless this is false. Without it, the parent has to go on by other means,
   * such as onSelectMealProgram.
   */
  withBtn?: boolean;
  /**
   * Gets no program, as the parent already holds the choice.
   */
  onContinuePressed?: () => void;
  /** Shows a note that the choice can be changed later. */
  withToolTip?: boolean;
}

export function MealsOptions({ selectedProgram = '', withBtn = true, ...props }: MealsOptionsProps) {
  // Builds both props from one name, so that the mark and the press of a card can't refer to
  // different programs. With 'fixed' selected, the card for 'diverse' gets isChosen false and a
  // press that reports 'diverse'.
  const stateOf = (program: MealProgram) => ({
    isChosen: selectedProgram === program,
    onPress: () => props.onSelectMealProgram?.(program),
  });
  return (
    <TrivonaView style={styles.root}>
      <TrivonaView role="radiogroup" style={styles.cards}>
        <Card
          {...stateOf('fixed')}
          title={translate('fixed.meal.text')}
          description={translate('fixed.meal.description', true)}
          picture={IMAGES.fixedMeal}
        />
        <Card
          {...stateOf('diverse')}
          title={translate('diverse.meal.text')}
          description={translate('diverse.meal.description')}
          picture={IMAGES.diverseMeal}
        />
      </TrivonaView>
      {props.withToolTip && (
        <TrivonaText style={styles.note}>
          {translate('meal.program.selection.tooltip.text', true)}
        </TrivonaText>
      )}
      {withBtn && (
        <SendButton
          disabled={!selectedProgram}
          style={styles.send}
          onPress={() => props.onContinuePressed?.()}
        />
      )}
    </TrivonaView>
  );
}
