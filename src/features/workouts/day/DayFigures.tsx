import { StyleSheet } from 'react-native';
import type { ScheduleEntry } from '../../../api/records';
import { formatTimeToMinsAndSecs } from '../../../helpers/clock';
import { iconOfUserLevel } from '../../../helpers/statusIcons';
import { getUserLevel } from '../../../helpers/workoutTexts';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { WorkoutMetric } from '../../../widgets/workouts/WorkoutMetric';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: rh(12),
    paddingHorizontal: rw(12),
    borderRadius: 12,
    backgroundColor: COLORS.gray.g50,
  },
  divider: letters('Regular', 15, COLORS.gray.g300),
});

const Divider = () => (
  <TrivonaText aria-hidden style={styles.divider}>
    |
  </TrivonaText>
);

interface DayFiguresProps {
  entry: Partial<ScheduleEntry>;
  day: number;
  week: number;
}

/** How many exercises, how long the user took for them, and for which level they are. */
export function DayFigures({ entry, day, week }: DayFiguresProps) {
  const { mins, secs } = formatTimeToMinsAndSecs(State.getTimeOfWorkout(week, day));
  const exercises = State.getInfoOfWorkout(entry).numOfWorkouts;
  return (
    <TrivonaView style={styles.row}>
      <WorkoutMetric
        SVGIcon={SVG.WorkoutSVG}
        text={`${exercises} ${translate('GoalTracking.progress.workout.gran')}`}
      />
      <Divider />
      <WorkoutMetric
        SVGIcon={SVG.ClockOutlineSVG}
        text={`${mins}:${secs} ${translate('GoalTracking.progress.workout.minuteGran')}`}
      />
      <Divider />
      <WorkoutMetric Img={iconOfUserLevel(State.getUserInfo().level || 1)} text={getUserLevel()} />
    </TrivonaView>
  );
}
