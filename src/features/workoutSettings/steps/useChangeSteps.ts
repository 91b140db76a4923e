/*
 * Holds the answers of one visit, picks the step to show and stores what was answered.
 * `onSelectAdvancedWorkoutProgram` derives the step from `program` and `userInfo`, on opening and
 * again after a stored answer, so an answer has to be in `userInfo` before `nextStep` runs. The
 * final step calls the opener's `onSubmitProgram`.
 */
import { useState } from 'react';
import { getParam } from '../../../helpers/routeParams';
import { convertWeekDaysToBinaryArray, shift_schd } from '../../../helpers/weekDays';
import type { ScreenProps } from '../../../runtime/routes';
import { isHasRequiredTool } from '../../../store/state/programInputs';
import { readSettings } from '../record';
import { HYBRID, onSelectAdvancedWorkoutProgram, type StepId } from '../styles/presets';

/** The answers to the steps. The button for the next step writes each one into the opener's `userInfo`. */
export function useChangeSteps(props: ScreenProps<'ChangeWorkoutInformationScreen'>) {
  const { navigation } = props;
  const [userInfo] = useState(() => getParam(props, 'userInfo', readSettings()));
  const program = getParam(props, 'program');
  const submit = () => getParam(props, 'onSubmitProgram')?.();
  const nextStep = () => onSelectAdvancedWorkoutProgram(program ?? {}, userInfo);

  const [step, setStep] = useState<StepId>(nextStep);
  const [count, setCount] = useState<number>();
  const [weekDays, setWeekDays] = useState<number[]>([]);
  const [tools, setTools] = useState<string[]>([]);
  const [intensity, setIntensity] = useState<string>();
  const counts = program?.days ?? [];

  // A number alone is not enough: with 5 chosen and four weekdays marked, `DAYS` stays unanswered.
  const isAnswered: Record<StepId, boolean> = {
    DAYS: count !== undefined && counts.includes(count) && count === weekDays.length,
    TOOLS: isHasRequiredTool({ tools }),
    WORKOUT_LEVEL: intensity !== undefined,
  };

  const answer: Record<StepId, () => void> = {
    DAYS() {
      // `weekDaysNumbers` keeps the order of the presses, while these flags begin with today: on a
      // Monday, days 1, 2, 4, 5 and 7 become 0, 1, 1, 0, 1, 1, 1.
      const week = shift_schd(convertWeekDaysToBinaryArray(weekDays));
      Object.assign(userInfo, { days: count, weekDaysNumbers: weekDays, weekDays: week });
      setStep(nextStep());
    },
    TOOLS() {
      userInfo.tools = tools;
      if (program?.value !== HYBRID) return setStep(nextStep());
      userInfo.workout_presets = [];
      // The usual style leaves the screen here, because `submit` in `useTrainingStyles` goes back
      // only for the other styles.
      navigation.goBack();
      submit();
    },
    WORKOUT_LEVEL() {
      if (intensity) userInfo.modes = [intensity];
      // Without `program`, only the intensity was asked for and the style stays.
      if (program) userInfo.workout_presets = [program.value];
      submit();
    },
  };

  return {
    step,
    counts,
    count,
    weekDays,
    tools,
    setTools,
    intensity,
    setIntensity,
    // The marked weekdays belong to the old number, so a press on a number clears them, even on
    // the same one.
    chooseCount(next: number) {
      setCount(next);
      setWeekDays([]);
    },
    toggleDay: (day: number) =>
      setWeekDays(weekDays.includes(day) ? weekDays.filter((other) => other !== day) : [...weekDays, day]),
    canGoOn: isAnswered[step],
    goOn: answer[step],
  };
}

export type ChangeSteps = ReturnType<typeof useChangeSteps>;
