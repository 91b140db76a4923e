/*
 * Supplies the challenge page with its days, the user's progress and the actions on them.
 * `useDays` reads the days from the store and requests them when they are missing; `press` checks
 * whether a day may be opened, remembers it and leads to the overview or straight to the player.
 * On the way back `useDayCelebration` uses the remembered day to tell whether a celebration is
 * due. Starting the challenge goes through `press` too, so the same checks hold for both.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { ChallengePreviewDay, FastWorkoutCard } from '../../../api/records';
import { getParam } from '../../../helpers/routeParams';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { sameId } from '../../../runtime/sameId';
import { services } from '../../../runtime/services';
import { clearChallenge, getWorkoutsPreviewCard } from '../../../store/actions';
import { failures } from '../../../store/failures';
import { resetWorkoutStopWatchTime } from '../../../store/globalActions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { ChallengeProgress } from '../../../store/state/quickWorkouts';
import { tellFailure } from '../../../store/tellFailure';
import type { Deferred, RootState } from '../../../store/types';
import { FAST_WORKOUTS_TYPES, isLocked } from '../../../widgets/quickWorkouts';
import { tellMembersOnly } from '../../../widgets/tellMembersOnly';
import { useVoicePrompts } from '../../../widgets/workouts/useVoicePrompts';
import { openPlayer } from '../overview/openPlayer';
import { isDayOpen } from './dayMarks';
import { useDayCelebration } from './useDayCelebration';

/** A failure appears as a dialog, since the user may be on another page by then. */
async function ask(request: Deferred<Promise<boolean>>): Promise<boolean> {
  const isDone = await root.dispatch(request);
  if (!isDone) tellFailure(failures.general);
  return isDone;
}

/**
 * Expects a day that isn't the open one. With day 3 next, position 0 is less than 3 and counts as
 * done, while position 3 is still to come.
 */
const tellWhyClosed = ({ activeDay }: ChallengeProgress, position: number): void =>
  services.alert(translate(position < activeDay ? 'quickWorkout.day.done' : 'quickWorkout.day.notYet', true));

/**
 * The days of the challenge. Loaded again whenever the store has lost them, but after a failure only if the user asks
 * for it.
 */
function useDays(type: string, id?: number) {
  const days = useSelector(
    ({ fwsState }: RootState) => fwsState.previewCards?.find((card) => sameId(card.id, id))?.items,
  );
  // Set before the request and cleared when days arrive. It keeps the effect from asking again
  // while a request runs or after one has failed.
  const isAsked = useRef(false);
  const [hasFailed, setFailed] = useState(false);
  const load = useCallback(async () => {
    isAsked.current = true;
    // A retry that succeeds also clears the earlier failure. Without an id nothing is requested,
    // and that isn't a failure.
    if (id !== undefined) setFailed(!(await ask(getWorkoutsPreviewCard(type, id))));
  }, [type, id]);
  useEffect(() => {
    if (days) isAsked.current = false;
    else if (!isAsked.current) void load();
  }, [days, load]);
  return { days, hasFailed, load };
}

export function useChallengeDays(props: ScreenProps<'Singleworkouts'>, card: Partial<FastWorkoutCard>) {
  const { navigation } = props;
  const type = getParam(props, 'type', FAST_WORKOUTS_TYPES.CHALLENGES);
  const { days, hasFailed, load } = useDays(type, card.id);
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.busy));
  // The value isn't used: the subscription redraws the page when progress changes, so that the
  // next line reads it afresh.
  useSelector(({ fwsState }: RootState) => fwsState.currentChallenges);
  const progress = State.getChallengeProgress(card.id);
  // Stays set once a day is pressed, since it must still be known when the user comes back from
  // the player.
  const [chosen, choose] = useState<ChallengePreviewDay>();
  const celebration = useDayCelebration(props, chosen !== undefined);
  const audioCoachSounds = useVoicePrompts();
  const isStartable = !isLocked(card, type);

  const open = (day: ChallengePreviewDay, position: number) => {
    // Clears the mark of an earlier celebration, or a return from an unfinished day would
    // celebrate again.
    celebration.forget();
    const quick = { fastWorkoutType: type, challengeId: card.id, dayOfChallenge: position + 1 };
    // Counts the exercises in the first item of the first section. If there are none, the day goes
    // to the player like a day with one.
    const exercises = day.element.sections?.[0]?.items?.[0]?.items ?? [];
    if (exercises.length > 1)
      navigation.navigate('SingleWorkout', { ...quick, entry: day.element, card, category: type });
    else {
      // Without an overview, nothing else resets the stopwatch for this day.
      resetWorkoutStopWatchTime();
      openPlayer(navigation, day.element, { ...quick, audioCoachSounds });
    }
  };

  const press = (position: number) => {
    const day = days?.[position];
    if (!day) return;
    // Comes before the check of the day, so a locked challenge gives the notice for members
    // whichever day is pressed.
    if (!isStartable) return tellMembersOnly();
    if (!isDayOpen(progress, position)) return tellWhyClosed(progress, position);
    choose(day);
    open(day, position);
  };

  return {
    type,
    days,
    retry: hasFailed && !days ? () => void load() : undefined,
    isBusy,
    progress,
    chosen,
    celebration,
    press,
    /** Undefined if there is no day to start. */
    start:
      isStartable && !isBusy && days?.[progress.activeDay - 1]
        ? () => press(progress.activeDay - 1)
        : undefined,
    leave: () => {
      if (card.id === undefined) return;
      // Not awaited: the user leaves at once, and a failure shows as a dialog on the next page.
      void ask(clearChallenge(card.id));
      services.FacebookManager.event('Deactivatechallenge');
      navigation.navigate('Tabbed', { goTo: 'WorkoutsNavigator' });
    },
  };
}
