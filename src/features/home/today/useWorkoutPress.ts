/*
 * Decides where a press on the workout card leads. `open` tries the cases in order of precedence:
 * the wizard for a guarded task, then a quick workout, then the program, where a user in the tour
 * is sent to its start or to the place where it was left. The flags of the tour are read from the
 * store at the press, not at the render, so they are up to date.
 */
import { useNavigation } from '@react-navigation/native';
import { counted } from '../../../i18n';
import { services } from '../../../runtime/services';
import { runtime } from '../../../runtime/values';
import { setIsWorkoutsDayScreenTooltipsFinished } from '../../../store/globalActions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { QUICK_MINUTES } from '../../../widgets/quickWorkouts/cardRules';
import type { WorkoutTask } from './workoutTask';

/**
 * `isGuarded` wins over `quick`, and `isInTour` matters only when neither applies. `startTour` is
 * also returned, for callers that begin the tour directly.
 */
export function useWorkoutPress({ isGuarded, quick, lastDone }: WorkoutTask, isInTour: boolean) {
  const navigation = useNavigation();

  const startTour = () => {
    services.FacebookManager.event('Startonboarding');
    navigation.navigate('ProgramDetails', { fromTooltip: true });
  };

  /** Goes on at the first screen of the tour that has something left to show. */
  const resumeTour = () => {
    const flags = State.getGlobalState();
    const openDay = () =>
      navigation.navigate('WorkoutsDayScreen', {
        day: lastDone?.day,
        week: lastDone?.week,
        isAllowedDay: true,
      });
    // The first unfinished screen wins, in the order program, day, details. When all three are
    // finished, the program opens as usual.
    if (!flags.isWorkoutsProgramTooltipsFinished) navigation.navigate('WorkoutsNavigator');
    else if (!flags.isWorkoutsDayScreenTooltipsFinished) openDay();
    else if (flags.isWorkoutDetailsScreenTooltipsFinished) navigation.navigate('WorkoutsNavigator');
    else {
      // Only the details are left, and the way there starts at the day's screen. Its flag is put
      // back to unfinished before that screen opens.
      root.dispatch(setIsWorkoutsDayScreenTooltipsFinished(false));
      openDay();
    }
  };

  const open = () => {
    if (isGuarded) return navigation.navigate('Wizard', { flow: 'workouts' });
    if (quick) {
      services.FacebookManager.event('startfastworkout', { type: 'checklist' });
      // Both values are set before navigating, so they are in place when the next screen first
      // renders.
      runtime.currentFastWorkout = quick;
      runtime.lastScreen = 'checklist';
      const { entry, type, parentId, category } = quick;
      return navigation.navigate('SingleWorkout', {
        entry,
        card: State.getFastWorkoutsByType(type, parentId),
        fastWorkoutType: type,
        gran: counted(QUICK_MINUTES, 'minute'),
        category,
      });
    }
    services.FacebookManager.event('startworkout', { type: 'checklist' });
    if (!isInTour) return navigation.navigate('WorkoutsNavigator');
    return State.getGlobalState().isWorkoutTaskTooltipHidden ? resumeTour() : startTour();
  };

  return { open, startTour };
}
