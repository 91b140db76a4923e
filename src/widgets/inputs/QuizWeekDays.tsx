import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { convertWeekDaysToNumbers, shift_schd } from '../../helpers/weekDays';
import { getIndianNumber, type TextKey, translate } from '../../i18n';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { Pill } from './Pill';

const { rf, rh, rw } = Responsive;

const SIZE = rw(46);

const COUNTS = [3, 4, 5, 6];
const FEWEST = COUNTS[0];
const USUAL = 5;
/** Day 1 is a Saturday. */
const DAYS: TextKey[] = [
  'quiz.weekDays.0',
  'quiz.weekDays.1',
  'quiz.weekDays.2',
  'quiz.weekDays.3',
  'quiz.weekDays.4',
  'quiz.weekDays.5',
  'quiz.weekDays.6',
];

const styles = StyleSheet.create({
  root: { gap: rh(14) },
  title: { ...letters('Bold', 22, COLORS.text.t900), textAlign: 'left' },
  question: { ...letters('SemiBold', 16, COLORS.text.t700), textAlign: 'left' },
  counts: { flexDirection: 'row', gap: rw(14) },
  days: { flexDirection: 'row', justifyContent: 'space-between' },
  round: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, paddingHorizontal: 0 },
  chosen: { backgroundColor: '#ff7e00' },
  out: { opacity: 0.4 },
  day: { fontSize: rf(13) },
});

interface QuizWeekDaysProps {
  userTrainingDaysPerWeek?: number | null;
  /** The picked days in the order of picking. */
  weekDaysNumbers?: number[];
  /**
   * The training days as seven flags from Saturday on, or as numbers of days. Only used if `weekDaysNumbers` is
   * missing.
   */
  userTrainingDays?: number[] | null;
  setUserTrainingDaysPerWeek?: (count: number) => void;
  /** Called with seven flags that start with today, or with an empty list. */
  setUserTrainingDays?: (week: number[]) => void;
  setUserTrainingDaysNumbers?: (days: number[]) => void;
  displayWorkoutDays?: boolean;
  withTitle?: boolean;
  roundedNumberStyle?: StyleProp<ViewStyle>;
  roundedDayStyle?: StyleProp<ViewStyle>;
  itemSideTitle?: StyleProp<TextStyle>;
}

const weekOf = (days: number[]): number[] =>
  days.length ? shift_schd(DAYS.map((_, slot) => (days.includes(slot + 1) ? 1 : 0))) : [];

/** Asks how many days a week the user trains, and which. */
export function QuizWeekDays(props: QuizWeekDaysProps) {
  const { userTrainingDaysPerWeek, userTrainingDays, displayWorkoutDays = true, itemSideTitle } = props;
  const [count, setCount] = useState(userTrainingDaysPerWeek || USUAL);
  const [picked, setPicked] = useState(
    () => props.weekDaysNumbers ?? convertWeekDaysToNumbers(userTrainingDays ?? []),
  );

  function pick(days: number[]): void {
    setPicked(days);
    props.setUserTrainingDays?.(weekOf(days));
    props.setUserTrainingDaysNumbers?.(days);
  }

  function chooseCount(next: number): void {
    // Choosing the same count again would clear the days, and the user can't pick new ones where they aren't shown.
    if (!displayWorkoutDays && next === count && next === userTrainingDaysPerWeek) return;
    // Days picked for another count would not fit.
    if (picked.length) pick([]);
    setCount(next);
    if (!props.setUserTrainingDaysPerWeek || !props.setUserTrainingDays) return;
    props.setUserTrainingDaysPerWeek(next);
    props.setUserTrainingDays([]);
  }

  function toggleDay(day: number): void {
    if (picked.includes(day)) pick(picked.filter((other) => other !== day));
    else pick(picked.length < count ? [...picked, day] : picked);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a stored count may be too low
  useEffect(() => {
    if (userTrainingDaysPerWeek !== undefined && Number(userTrainingDaysPerWeek) < FEWEST)
      chooseCount(FEWEST);
  }, [userTrainingDaysPerWeek, userTrainingDays]);

  const questions = [
    translate('NewQuiz.daysInWeek.question.first'),
    translate('NewQuiz.daysInWeek.question.second'),
  ];
  return (
    <TrivonaView style={styles.root}>
      {props.withTitle && (
        <TrivonaText style={styles.title}>{translate('NewQuiz.daysInWeek.title')}</TrivonaText>
      )}
      <TrivonaText style={[styles.question, itemSideTitle]}>{questions[0]}</TrivonaText>
      <TrivonaView role="radiogroup" aria-label={questions[0]} style={styles.counts}>
        {COUNTS.map((one) => (
          <Pill
            key={one}
            text={String(getIndianNumber(one))}
            isChosen={one === count}
            style={[styles.round, one === count && styles.chosen, props.roundedNumberStyle]}
            onPress={() => chooseCount(one)}
          />
        ))}
      </TrivonaView>
      {displayWorkoutDays && (
        <>
          <TrivonaText style={[styles.question, itemSideTitle]}>{questions[1]}</TrivonaText>
          <TrivonaView style={styles.days}>
            {DAYS.map((name, slot) => {
              const day = slot + 1;
              const isPicked = picked.includes(day);
              // The user has to unpick another day first.
              const isOut = !isPicked && picked.length >= count;
              return (
                <Pill
                  key={name}
                  isOneOfMany
                  text={translate(name)}
                  isChosen={isPicked}
                  style={[
                    styles.round,
                    isPicked && styles.chosen,
                    props.roundedDayStyle,
                    isOut && styles.out,
                  ]}
                  textStyle={styles.day}
                  onPress={() => toggleDay(day)}
                />
              );
            })}
          </TrivonaView>
        </>
      )}
    </TrivonaView>
  );
}
