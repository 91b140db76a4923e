/*
 * Lists the entries of one week, as a rest-day row or as a workout card that opens the day screen.
 * `WeekDays` works out the picture, the label, the duration and the done and next marks for each
 * card, so the cards themselves need no knowledge of the schedule.
 */
import type { Ref } from 'react';
import { StyleSheet, type View } from 'react-native';
import type { ScheduleEntry } from '../../../api/records';
import { shownWorkoutDuration } from '../../../helpers/workoutTexts';
import { Dict } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { titleOf } from '../../../store/state/entries';
import { Responsive, TrivonaView } from '../../../ui';
import { RestDay } from '../day/RestDay';
import { isDemoDay, type WeekName } from './programWeek';
import { WorkoutProgramDay } from './WorkoutProgramDay';

const { rh } = Responsive;

const styles = StyleSheet.create({
  list: { gap: rh(20), marginTop: rh(20) },
});

/**
 * Only 'male' selects `image`; other values use `image_female`. Without a path the result has no
 * `workoutImage`, so the card falls back to its sample picture, shown with 'contain'.
 */
function pictureOf({ element }: ScheduleEntry) {
  const path = State.getUserGender() === 'male' ? element?.image : element?.image_female;
  return path ? ({ workoutImage: { uri: Dict.Image(path) } } as const) : ({ resizeMode: 'contain' } as const);
}

interface WeekDaysProps {
  days: ScheduleEntry[];
  week: WeekName;
  /**
   * Compared by identity, so it must be the very object found in `days`. A copy with the same id
   * would mark no card and leave `nextRef` unset.
   */
  next?: ScheduleEntry;
  /** For the card of `next`. */
  nextRef?: Ref<View>;
  isDone: (entry: ScheduleEntry) => boolean;
  navigation: ScreenProps<'Workouts'>['navigation'];
}

/** The days of a week that have a workout. Rest days aren't counted in their labels. */
export function WeekDays({ days, week, next, nextRef, isDone, navigation }: WeekDaysProps) {
  // Keeps a leading demo day out of the numbering. With one, index 1 gives 1 + 0 = day 1; without
  // one, index 0 gives 0 + 1 = day 1. The demo card itself would get 0, but it doesn't show its
  // label.
  const first = days[0] && isDemoDay(days[0]) ? 0 : 1;
  // Days outside the current week can be opened too, but with `isAllowedDay` false.
  const open = (entry: ScheduleEntry) => {
    services.FacebookManager.event('checkworkoutday');
    navigation.navigate('WorkoutsDayScreen', {
      day: entry.day,
      week: entry.week,
      isAllowedDay: week === 'current',
      isDemoDay: isDemoDay(entry),
    });
  };
  // The duration belongs to the user and not to the entry, so it is worked out once for the whole
  // list.
  const duration = shownWorkoutDuration(String(State.getUserInfo().duration));
  return (
    <TrivonaView style={styles.list}>
      {days.map((entry, index) =>
        entry.is_rest ? (
          <RestDay key={entry.id} />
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
            ref={entry === next ? nextRef : undefined}
            onPress={() => open(entry)}
          />
        ),
      )}
    </TrivonaView>
  );
}
