import { StyleSheet } from 'react-native';
import type { ScheduleEntry } from '../../../api/records';
import { minutesText } from '../../../helpers/clock';
import { iconOfUserLevel } from '../../../helpers/statusIcons';
import { getUserLevel } from '../../../helpers/workoutTexts';
import { counted, nounAfter } from '../../../i18n';
import { State } from '../../../store/state';
import { COLORS } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FiguresRow } from '../../../widgets/workouts/FiguresRow';
import { WorkoutMetric } from '../../../widgets/workouts/WorkoutMetric';

const styles = StyleSheet.create({
  row: { borderRadius: 12, backgroundColor: COLORS.gray.g50 },
});

interface DayFiguresProps {
  entry: Partial<ScheduleEntry>;
  day: number;
  week: number;
}

/** Number of exercises, the time that the user took, and the training level. */
export function DayFigures({ entry, day, week }: DayFiguresProps) {
  const seconds = State.getTimeOfWorkout(week, day);
  const minutes = nounAfter(Math.floor(seconds / 60), 'minute');
  const exercises = State.getInfoOfWorkout(entry).numOfWorkouts;
  return (
    <FiguresRow style={styles.row}>
      <WorkoutMetric SVGIcon={SVG.WorkoutSVG} text={counted(exercises, 'exercise')} />
      <WorkoutMetric SVGIcon={SVG.ClockOutlineSVG} text={`${minutesText(seconds)} ${minutes}`} />
      <WorkoutMetric Img={iconOfUserLevel(State.getUserInfo().level || 1)} text={getUserLevel()} />
    </FiguresRow>
  );
}
