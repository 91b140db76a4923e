/*
 * Draws two groups of pills: one for the number of training days, taken from `counts`, and one for
 * the weekdays themselves. It keeps no state: presses go to `chooseCount` and `toggleDay` of
 * `useChangeSteps`, and the new values come back as props. Any weekday can be pressed whatever the
 * number is; the hook compares the two and treats the step as answered only when they agree.
 */
import { StyleSheet } from 'react-native';
import { getIndianNumber, type TextKey, translate } from '../../../i18n';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { Pill } from '../../../widgets/inputs';
import type { ChangeSteps } from './useChangeSteps';

const { rf, rh, rw } = Responsive;
/**
 * Never smaller than 52: if `rw(60)` gives 48, the side is 52, and if it gives 66, it stays 66.
 * Half of it is the radius, which turns the square into a circle.
 */
const CIRCLE = Math.max(rw(60), 52);

/** In the order of their numbers: day 1 is a Saturday. */
const DAYS: readonly TextKey[] = [
  'workout.weekDays.0',
  'workout.weekDays.1',
  'workout.weekDays.2',
  'workout.weekDays.3',
  'workout.weekDays.4',
  'workout.weekDays.5',
  'workout.weekDays.6',
];

const styles = StyleSheet.create({
  step: { gap: rh(14) },
  question: { ...letters('Bold', 16, COLORS.text.t900), textAlign: 'left' },
  counts: { flexDirection: 'row', gap: rw(12), marginBottom: rh(12) },
  count: { width: CIRCLE, height: CIRCLE, borderRadius: CIRCLE / 2, paddingHorizontal: 0 },
  number: { fontSize: rf(20) },
  days: { flexDirection: 'row', flexWrap: 'wrap', gap: rw(8) },
  day: { minWidth: rw(76) },
});

/**
 * The screen spreads its whole state into this component; these are the parts that it uses.
 */
type DaysStepProps = Pick<ChangeSteps, 'counts' | 'count' | 'chooseCount' | 'weekDays' | 'toggleDay'>;

/** Asks how many days a week the user trains, and on which. */
export function DaysStep({ counts, count, chooseCount, weekDays, toggleDay }: DaysStepProps) {
  // Used twice, as the visible question and as the label of the radio group.
  const question = translate('advanced.workout.how.many.days.text', true);
  // Names are placed from 0 but days are numbered from 1, hence `place + 1`: the third name, at
  // place 2, is day 3, a Monday.
  return (
    <TrivonaView style={styles.step}>
      <TrivonaText style={styles.question}>{question}</TrivonaText>
      <TrivonaView role="radiogroup" aria-label={question} style={styles.counts}>
        {counts.map((days) => (
          <Pill
            key={days}
            text={String(getIndianNumber(days))}
            isChosen={days === count}
            style={styles.count}
            textStyle={styles.number}
            onPress={() => chooseCount(days)}
          />
        ))}
      </TrivonaView>
      <TrivonaText style={styles.question}>
        {translate('advanced.workout.distribution.days', true)}
      </TrivonaText>
      <TrivonaView style={styles.days}>
        {DAYS.map((name, place) => (
          <Pill
            key={name}
            isOneOfMany
            text={translate(name)}
            isChosen={weekDays.includes(place + 1)}
            style={styles.day}
            onPress={() => toggleDay(place + 1)}
          />
        ))}
      </TrivonaView>
    </TrivonaView>
  );
}
