/*
 * Shows two answers as radio rows above a button that sends the picked one. A press on a row marks
 * it and reports it through setUserType, while onPressContinue waits for the button. Only the
 * value of the answer is kept as state; the whole answer is looked up from it on each render.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type TextKey, translate } from '../../i18n';
import { sameId } from '../../runtime/sameId';
import { AppColors, COLORS, letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { SendButton } from './SendButton';
import { useGivenValue } from './useGivenValue';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  panel: {
    gap: rh(12),
    paddingTop: rh(24),
    paddingHorizontal: rw(16),
    paddingBottom: rh(40),
    borderTopStartRadius: 35,
    borderTopEndRadius: 35,
    backgroundColor: COLORS.primary.white,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    minHeight: Math.max(rh(58), 48),
    paddingHorizontal: rw(12),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.gray30,
  },
  text: { ...letters('SemiBold', 16, AppColors.semiBlack), flex: 1, textAlign: 'left' },
  send: { height: Math.max(rh(56), 46), marginTop: rh(20) },
});

export interface RamadanAnswer {
  /**
   * The React key of the row. The picked answer is found by its value instead.
   */
  id: number;
  /** What the profile stores as the number of meals. */
  value: string | number;
  text: TextKey;
}

/**
 * One value is a word and the other a number, so code that reads the stored number of meals has to
 * expect both.
 */
const ANSWERS: readonly RamadanAnswer[] = [
  { id: 1, value: 'ramadan', text: 'Nutrition.ramadanNutrition.popup.positive.choice' },
  { id: 2, value: 2, text: 'Nutrition.ramadanNutrition.popup.negative.choice' },
];

/**
 * Only draws the state; the press belongs to the row around it.
 */
function Mark({ isPicked }: { isPicked: boolean }) {
  const Circle = isPicked ? SVG.OrangeCheckMarkCircle : SVG.GreyCheckCircle;
  return <Circle width={24} height={24} />;
}

interface RamadanNutritionConfirmationProps {
  /** The `value` of the present answer. */
  userType?: string | number;
  /**
   * Called on each press of a row, before the button is used.
   */
  setUserType?: (answer: RamadanAnswer) => void;
  /** Called with an empty object if nothing was chosen. */
  onPressContinue: (answer: Partial<RamadanAnswer>) => void;
  /**
   * Laid over the style of both rows, not of the panel.
   */
  itemContainerStyle?: StyleProp<ViewStyle>;
}

/** Asks whether the meals should fit the fast in Ramadan. */
export function RamadanNutritionConfirmation(props: RamadanNutritionConfirmationProps) {
  const { userType, setUserType, onPressContinue, itemContainerStyle } = props;
  const [chosen, setChosen] = useGivenValue(userType);
  // Undefined if the value fits neither answer: no row is marked then, and the button sends an
  // empty object. Otherwise it is the very object from ANSWERS, which is why the rows can compare
  // it by identity.
  const picked = ANSWERS.find(({ value }) => sameId(value, chosen));
  return (
    <TrivonaView role="radiogroup" style={styles.panel}>
      {ANSWERS.map((answer) => (
        <TrivonaPressable
          key={answer.id}
          role="radio"
          aria-checked={answer === picked}
          style={[styles.row, itemContainerStyle]}
          onPress={() => {
            // Keeps the value and not the answer, to match what userType holds.
            setChosen(answer.value);
            setUserType?.(answer);
          }}
        >
          <Mark isPicked={answer === picked} />
          <TrivonaText style={styles.text}>{translate(answer.text)}</TrivonaText>
        </TrivonaPressable>
      ))}
      <SendButton style={styles.send} onPress={() => onPressContinue(picked ?? {})} />
    </TrivonaView>
  );
}
