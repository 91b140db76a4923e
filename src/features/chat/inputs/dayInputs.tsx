/*
 * Asks for the training days in two steps: first how many a week, then which ones. The second
 * input reads the count from the earlier answers and makes it the exact number of days to pick.
 * Each keeps its selection in local state until it is sent.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { counted, fillIn, getIndianNumber, translate } from '../../../i18n';
import { AnnouncedText, AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets';
import { DayCountPicker, SendButton, WeekDayPicker } from '../../../widgets/inputs';
import { answeredValue } from '../answers';
import { CHAT_MODELS } from '../models';
import type { InputProps } from './types';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  title: { ...letters('Bold', 18, AppColors.semiBlack), textAlign: 'center' },
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(6),
    marginBottom: rh(16),
  },
  noteText: { ...letters('Regular', 15, AppColors.dimGray), flexShrink: 1 },
  count: { ...letters('SemiBold', 16, AppColors.dimGray), textAlign: 'center', marginBottom: rh(12) },
});

export function WorkoutDaysInput({ value, onAnswer }: InputProps) {
  // The count is a number from here on, as the picker and the wording of the title both work with
  // it.
  const [count, setCount] = useState(Number(value));
  return (
    <>
      <TrivonaText style={styles.title}>
        {`${translate('Chat.Workout.Days.Count')} (${counted(count, 'day')})`}
      </TrivonaText>
      <TrivonaView style={styles.note}>
        <SVG.FilledStarSVG width={rw(18)} height={rw(18)} />
        <TrivonaText style={styles.noteText}>{translate('chat.workout.days.recomendation')}</TrivonaText>
      </TrivonaView>
      <DayCountPicker count={count} onChange={setCount} />
      <SendButton onPress={() => onAnswer({ value: count })} />
    </>
  );
}

/** The number of training days, if the script doesn't ask for it. */
const USUAL_COUNT = 5;

export function WeekDaysInput({ value, answers, onAnswer }: InputProps) {
  // The cast checks nothing; the value must already be an array, as its length is read below.
  const [days, setDays] = useState(value as number[]);
  // The usual count steps in only for a missing answer (null or undefined); any other answer is
  // turned into a number and used as it is.
  const limit = Number(answeredValue(answers, CHAT_MODELS.WorkoutDays) ?? USUAL_COUNT);
  // Both placeholders are filled before getIndianNumber runs on the text, so that it covers the
  // inserted numbers too. With two of four days picked, ### becomes 2 and *** becomes 4.
  const text = fillIn(fillIn(translate('Chat.WeekDays.picked'), '###', days.length), '***', limit);
  // The button needs exactly the limit: with a limit of 4, three days keep it disabled, and so
  // would five carried over from an earlier answer.
  return (
    <>
      <AnnouncedText kind="value" style={styles.count}>
        {getIndianNumber(text)}
      </AnnouncedText>
      <WeekDayPicker days={days} limit={limit} onChange={setDays} />
      <SendButton disabled={days.length !== limit} onPress={() => onAnswer({ value: days })} />
    </>
  );
}
