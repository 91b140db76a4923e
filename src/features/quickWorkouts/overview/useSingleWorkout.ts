/*
 * Turns the parameters of the single-workout screen into a name, a duration and a start action.
 * Starting leads first to the overview, which receives a callback that opens the player through
 * `openPlayer`. The same details of card and challenge travel along both steps.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { ScheduleEntry } from '../../../api/records';
import { getParam } from '../../../helpers/routeParams';
import { getWorkoutPeriod } from '../../../helpers/workoutTexts';
import { counted, Dict } from '../../../i18n';
import { allowRestarts } from '../../../platform/restartBlock';
import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store/state';
import { titleOf } from '../../../store/state/entries';
import { FAST_WORKOUTS_TYPES } from '../../../widgets/quickWorkouts';
import { useVoicePrompts } from '../../../widgets/workouts/useVoicePrompts';
import { openPlayer } from './openPlayer';

const CHALLENGE_MINUTES = 15;

/** Name, duration and start of a quick workout, from the screen's parameters. */
export function useSingleWorkout(props: ScreenProps<'SingleWorkout'>, entry: ScheduleEntry) {
  const { navigation } = props;
  const category = getParam(props, 'category');
  const audioCoachSounds = useVoicePrompts();
  // No workout is running while this screen is in front, so updates may restart the app.
  useFocusEffect(useCallback(allowRestarts, []));

  const quick = {
    fastWorkoutType: getParam(props, 'fastWorkoutType'),
    card: getParam(props, 'card'),
    category,
    challengeId: getParam(props, 'challengeId'),
    dayOfChallenge: getParam(props, 'dayOfChallenge'),
  };

  // Subscription, place and unfinished workout are read at the press, not while rendering, so they
  // are current.
  const start = () => {
    const { id, program_id } = State.getDefaultSub();
    const { place } = State.getUserInfo();
    // Details such as `{ index: 3 }` count as a workout to resume; null and an empty object don't.
    const isResuming = Object.keys(State.getCurrentWorkoutDetails() ?? {}).length > 0;
    navigation.navigate('WorkoutOverView', {
      ...quick,
      entry,
      // `options` comes last, so what the overview passes, such as `index`, wins over the values
      // gathered here.
      startWorkoutAction: ({ payload, ...options }) =>
        openPlayer(navigation, payload, { ...quick, audioCoachSounds, ...options }),
      sub_id: id,
      program_id,
      isDemoDay: false,
      isFastWorkout: true,
      type: 'flow',
      displayTransition: !isResuming && place === 'gym',
      initialStartWorkout_homePlace: !isResuming && place === 'home',
    });
  };

  const isChallenge = category === FAST_WORKOUTS_TYPES.CHALLENGES;
  const { card, dayOfChallenge } = quick;
  // A challenge day needs both a card title and a day for a name like "Plank · Day 3"; day 0 or a
  // missing one falls back to the entry's title. Its duration is fixed, while other workouts use
  // `gran` or, without it, the general period.
  return {
    name:
      isChallenge && card?.title && dayOfChallenge
        ? `${card.title} · ${Dict.TranslateDay(dayOfChallenge)}`
        : titleOf(entry),
    duration: isChallenge
      ? counted(CHALLENGE_MINUTES, 'minute')
      : getParam(props, 'gran', getWorkoutPeriod()),
    start,
  };
}
