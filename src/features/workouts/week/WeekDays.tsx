import { StyleSheet } from 'react-native';
import type { ScheduleEntry } from '../../../api/records';
import { workoutDuration } from '../../../helpers/workoutTexts';
import { Dict, translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { titleOf } from '../../../store/state/entries';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { isDemoDay, type WeekName } from './programWeek';
import { WorkoutProgramDay } from './WorkoutProgramDay';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  list: { gap: rh(20), marginTop: rh(20) },
  rest: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  texts: { flex: 1 },
  title: { ...letters('Bold', 16, COLORS.text.t900), textAlign: 'left' },
  message: { ...letters('Regular', 14, COLORS.text.t500), textAlign: 'left' },
});

const RestNotice = () => (
  <TrivonaView style={styles.rest}>
    <SVG.InfoCircle width={rw(24)} height={rw(24)} fill={COLORS.text.t500} />
    <TrivonaView style={styles.texts}>
      <TrivonaText style={styles.title}>{translate('workout.common.restDay')}</TrivonaText>
      <TrivonaText style={styles.message}>{translate('workout.common.restDayMessage')}</TrivonaText>
    </TrivonaView>
  </TrivonaView>
);

function pictureOf({ element }: ScheduleEntry) {
  const path = State.getUserGender() === 'male' ? element?.image : element?.image_female;
  return path ? ({ workoutImage: { uri: Dict.Image(path) } } as const) : ({ resizeMode: 'contain' } as const);
}

interface WeekDaysProps {
  days: ScheduleEntry[];
  week: WeekName;
  next?: ScheduleEntry;
  isDone: (entry: ScheduleEntry) => boolean;
  navigation: ScreenProps<'Workouts'>['navigation'];
}

/** The days of a week that have a workout. Rest days aren't counted in their labels. */
export function WeekDays({ days, week, next, isDone, navigation }: WeekDaysProps) {
  const first = days[0] && isDemoDay(days[0]) ? 0 : 1;
  const open = (entry: ScheduleEntry) => {
    services.FacebookManager.event('checkworkoutday');
    navigation.navigate('WorkoutsDayScreen', {
      day: entry.day,
      week: entry.week,
      isAllowedDay: week === 'current',
      isDemoDay: isDemoDay(entry),
    });
  };
  const unit = translate('GoalTracking.progress.workout.minuteGran');
  const duration = workoutDuration(String(State.getUserInfo().duration), unit);
  return (
    <TrivonaView style={styles.list}>
      {days.map((entry, index) =>
        entry.is_rest ? (
          <RestNotice key={entry.id} />
        ) : (
          <WorkoutProgramDay
            key={entry.id}
            {...pictureOf(entry)}
            index={index}
            workoutDay={Dict.TranslateDay(index + first)}
            workoutName={titleOf(entry)}
            duration={duration}
            checked={isDone(entry)}
            isDemoWorkout={isDemoDay(entry)}
            isNext={entry === next}
            onPress={() => open(entry)}
          />
        ),
      )}
    </TrivonaView>
  );
}
