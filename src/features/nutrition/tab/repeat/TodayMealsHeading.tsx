/*
 * Shows the title of the day's meals next to one of two buttons, chosen by whether the day now
 * shows the meals of another day. The presses go to the caller, which passes the handlers from
 * `useRepeat`. The button sits in step 4 of the tour, whichever of the two it is.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../../i18n';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../../ui';
import { type IconKey, SVG } from '../../../../ui/assets';
import { Pressing } from '../../../../ui/components/Pressing';
import { BubbleTip } from '../../../../widgets/tooltips';
import { isRepeated } from '../../plan/days';
import { TourStep } from '../tour/TourStep';

const { rh, rw } = Responsive;

/**
 * No day of the week comes after it, so its meals have no day to be repeated on.
 */
const LAST_DAY = 7;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rw(8) },
  title: { ...letters('Bold', 18, '#383838'), flexShrink: 1, textAlign: 'left' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(6),
    minHeight: 40,
    paddingVertical: rh(4),
    paddingHorizontal: rw(12),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: '#cbd5e1',
  },
  filled: { borderColor: COLORS.primary.orange, backgroundColor: COLORS.primary.orange },
  closed: { opacity: 0.5 },
  text: letters('Bold', 14, COLORS.primary.jetBlack),
  filledText: { color: 'white' },
});

interface RepeatDayMealsBtnProps {
  text: string;
  icon: IconKey;
  isFilled?: boolean;
  /** Without this the button is disabled. */
  onPress?: () => void;
}

/**
 * Drawn the same way with and without a handler, apart from the opacity, so that the row keeps its
 * layout when the day changes.
 */
function RepeatDayMealsBtn({ text, icon, isFilled, onPress }: RepeatDayMealsBtnProps) {
  // The capital letter matters: JSX takes a lowercase name for a built-in element, not for a
  // variable.
  const Icon = SVG[icon];
  // Later entries win, so `filled` replaces the border colour of `button`. React Native ignores
  // entries that are false.
  const look = [styles.button, isFilled && styles.filled, !onPress && styles.closed];
  const content = (
    <>
      <Icon width={rw(18)} height={rw(18)} fill={isFilled ? 'white' : COLORS.primary.jetBlack} />
      <TrivonaText style={[styles.text, isFilled && styles.filledText]}>{text}</TrivonaText>
    </>
  );
  // Not a disabled button: in browsers that would swallow the press that opens the explanation.
  if (!onPress) return <TrivonaView style={look}>{content}</TrivonaView>;
  return (
    <Pressing style={look} onPress={onPress}>
      {content}
    </Pressing>
  );
}

interface TodayMealsHeadingProps {
  /**
   * From 1 to 7, within the week that `isNextWeek` selects.
   */
  day: number;
  isNextWeek: boolean;
  onPressCopy: () => void;
  onPressRemoveCopy: () => void;
}

/** The heading of a day's meals, with a button to repeat them on other days or to end that. */
export function TodayMealsHeading({ day, isNextWeek, ...props }: TodayMealsHeadingProps) {
  // The repeat is checked before the last day: day 7 can't be a source, but it can show the meals
  // of an earlier day, and then the button to end that has to work. The tip wraps only the other
  // button, since it explains why the last day can't be repeated.
  const button = isRepeated(day, isNextWeek) ? (
    <RepeatDayMealsBtn
      isFilled
      icon="CloseCircleOutline"
      text={translate('Nutrition.RepeatMeals.cancelRepeatDay')}
      onPress={props.onPressRemoveCopy}
    />
  ) : (
    <BubbleTip localizationKey="Nutrition.RepeatMeals.Unable.Repeat.lastDay">
      <RepeatDayMealsBtn
        icon="Save2"
        text={translate('Nutrition.RepeatMeals.repeatDay', true)}
        onPress={day === LAST_DAY ? undefined : props.onPressCopy}
      />
    </BubbleTip>
  );
  return (
    <TrivonaView style={styles.row}>
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {translate('Nutrition.RepeatMeals.dayMeals')}
      </TrivonaText>
      <TourStep
        step={4}
        title="Nutrition.Tooltip.Meal.Repeat.title"
        text="Nutrition.Tooltip.Meal.Repeat.desc"
      >
        {button}
      </TourStep>
    </TrivonaView>
  );
}
