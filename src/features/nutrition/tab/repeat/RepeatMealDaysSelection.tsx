/*
 * Lets the user mark the later days of a week that shall show the meals of one source day. The
 * marks live in local state, and nothing is stored from here: the save button hands the list to
 * the caller, which in `useRepeat` opens the confirmation. Until a day is marked, that button is
 * disabled and grey.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getDayName, getFullDayName } from '../../../../helpers/weekDays';
import { getIndianNumber, translate } from '../../../../i18n';
import {
  ActionBtn,
  COLORS,
  letters,
  Responsive,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../../ui';
import { Separator } from '../../../../widgets/basics';
import { dateOf } from '../../plan/days';

const { rh, rw } = Responsive;

const ORANGE = '#ff7e00';
/**
 * Width and height of the circle, and also the least width of a day's column. Half of it is the
 * corner radius, 22, which makes the square round.
 */
const CIRCLE = 44;

/**
 * `overflow: 'hidden'` on the pill is needed on iOS, where a text's background otherwise ignores
 * the rounded corners.
 */
const styles = StyleSheet.create({
  content: { gap: rh(16), padding: rw(16) },
  source: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rw(12) },
  label: { ...letters('Bold', 16, COLORS.text.t900), flexShrink: 1, textAlign: 'left' },
  pill: {
    ...letters('Bold', 15, ORANGE),
    paddingHorizontal: rw(16),
    paddingVertical: rh(4),
    borderRadius: rw(20),
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 126, 0, 0.1)',
  },
  days: { flexDirection: 'row', justifyContent: 'center', gap: rw(8) },
  day: { alignItems: 'center', gap: rh(4), minWidth: CIRCLE },
  name: letters('Regular', 13, COLORS.text.t500),
  chosenName: letters('Bold', 13, COLORS.text.t700),
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    backgroundColor: '#f7f7f7',
  },
  chosen: { backgroundColor: ORANGE },
  date: letters('Bold', 16, COLORS.text.t500),
  chosenDate: { color: 'white' },
  frame: { borderRadius: rw(8) },
});

const BUTTON = { height: rh(56), borderRadius: rw(8), backgroundColor: ORANGE };
/**
 * The colour has to follow the spread, or the orange of `BUTTON` would win.
 */
const CLOSED_BUTTON = { ...BUTTON, backgroundColor: '#a0a0a0' };

interface RepeatMealDaysSelectionProps {
  /** The day whose meals are repeated. Only later days can be chosen for them. */
  day: number;
  /**
   * Affects only the dates shown; the day numbers stay within 1 to 7 in either week.
   */
  nextWeek: boolean;
  /** Called with the days in the order in which they were chosen. */
  onPressSave: (days: number[]) => void;
}

export function RepeatMealDaysSelection({ day, nextWeek, onPressSave }: RepeatMealDaysSelectionProps) {
  // Holds day numbers, not positions in `offered`.
  const [chosen, choose] = useState<number[]>([]);
  // Computed on the first render only. Day 5 gives a length of 2 and so the days 6 and 7; day 7
  // gives an empty list, which is why the heading doesn't offer a repeat on the last day.
  const [offered] = useState(() => Array.from({ length: 7 - day }, (_, at) => day + 1 + at));
  // Builds a new array, because React skips the update if it gets the same one. With [5, 6], a
  // press on 5 leaves [6], and another press on 5 gives [6, 5].
  const toggle = (one: number) =>
    choose(chosen.includes(one) ? chosen.filter((other) => other !== one) : [...chosen, one]);
  // The day of the month, for the source day as well as for the offered ones.
  const numberOf = (one: number) => getIndianNumber(dateOf(one, nextWeek).date());
  return (
    <TrivonaView style={styles.content}>
      <TrivonaView style={styles.source}>
        <TrivonaText style={styles.label}>{translate('Nutrition.RepeatMeals.dayToRepeat')}</TrivonaText>
        <TrivonaText style={styles.pill}>{`${getFullDayName(day)} ${numberOf(day)}`}</TrivonaText>
      </TrivonaView>
      <Separator />
      <TrivonaText style={styles.label}>
        {translate('Nutrition.RepeatMeals.chooseDaysToBeRepeated')}
      </TrivonaText>
      <TrivonaView style={styles.days}>
        {offered.map((one) => {
          const isChosen = chosen.includes(one);
          return (
            <TrivonaPressable
              key={one}
              accessibilityRole="checkbox"
              aria-checked={isChosen}
              style={styles.day}
              onPress={() => toggle(one)}
            >
              <TrivonaText style={isChosen ? styles.chosenName : styles.name}>{getDayName(one)}</TrivonaText>
              <TrivonaView style={[styles.circle, isChosen && styles.chosen]}>
                <TrivonaText style={[styles.date, isChosen && styles.chosenDate]}>
                  {numberOf(one)}
                </TrivonaText>
              </TrivonaView>
            </TrivonaPressable>
          );
        })}
      </TrivonaView>
      <ActionBtn
        native
        text={translate('Nutrition.RepeatMeals.save')}
        disabled={!chosen.length}
        style={chosen.length ? BUTTON : CLOSED_BUTTON}
        containerStyle={styles.frame}
        onPress={() => onPressSave(chosen)}
      />
    </TrivonaView>
  );
}
