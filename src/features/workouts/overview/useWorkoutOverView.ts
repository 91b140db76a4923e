import { useEffect, useRef, useState } from 'react';
import type { ExerciseItem } from '../../../api/records';
import { flat, stepOfPlace } from '../../../helpers/plan/steps';
import { services } from '../../../runtime/services';
import { keepWorkout, keepWorkoutSwaps, takeUpWorkout } from '../../../store/runningWorkout';
import type { ItemPlace } from '../../../store/state/entries';
import type { StopWatchHandle } from '../../../widgets/clocks';
import { resumeRecordOf } from '../day/day';
import type { OverviewParams, PlayerStart } from '../routes';
import { useReturn } from '../useReturn';
import { dayOfWorkout, putInRound, swapsOf } from './dayOfWorkout';

/** The stored state of this workout, not of another one. Quick workouts have none. */
const ownRecord = ({ activeDay: day = 0, activeWeek: week = 0, isDemoDay = false }: OverviewParams) =>
  resumeRecordOf({ day, week, isDemoDay });

/** The stopwatch of a workout, and the ways from its overview into the player. */
export function useWorkoutOverView(params: OverviewParams) {
  const { activeDay, activeWeek, isDemoDay } = params;
  const [entry] = useState(() => dayOfWorkout(params.entry, ownRecord(params)?.swaps));
  const stopWatch = useRef<StopWatchHandle>(null);
  /** The step at which the player was left. */
  const left = useRef(0);
  /** The stopwatch stands still for the player, which measures the time itself once it has loaded. */
  const isHeldForPlayer = useRef(false);
  const [isPaused, setPaused] = useState(false);
  const [isTransition, setTransition] = useState(() => {
    // Before the stopwatch is mounted and reads the time.
    takeUpWorkout(ownRecord(params));
    return params.displayTransition ?? false;
  });

  const resumeTimer = (step = left.current) => {
    left.current = step;
    isHeldForPlayer.current = false;
    setPaused(false);
    stopWatch.current?.resumeAfterIncreasePausedTime();
    stopWatch.current?.setPause(false);
  };
  // The user may have turned back before the player was there.
  useReturn(() => {
    if (isHeldForPlayer.current && !isPaused) stopWatch.current?.setPause(false);
    isHeldForPlayer.current = false;
  });
  const keepSwaps = () => {
    if (params.trackWorkout) keepWorkoutSwaps(swapsOf(entry));
  };
  const keepRoundSwap = (place: ItemPlace, item: ExerciseItem) => {
    putInRound(entry, place, item);
    keepSwaps();
  };
  const play = (start: PlayerStart) => {
    stopWatch.current?.setPause(true);
    isHeldForPlayer.current = true;
    params.startWorkoutAction({ ...start, payload: entry, fromOverView: true, resumeTimer, keepRoundSwap });
  };
  const keptIndex = () => Math.max(ownRecord(params)?.index ?? 0, 0);
  const playAt = (index: number) => play({ index, currentProgress: index, playing: true });

  const begin = () => {
    if (params.displayTransition) stopWatch.current?.setPause(true);
    if (params.initialStartWorkout_homePlace && !isDemoDay) {
      play({ index: 0, playing: false, initialStartWorkout_homePlace: true });
    } else if (params.isVideoPlayer) {
      playAt(keptIndex());
    } else if (params.trackWorkout) {
      keepWorkout({
        index: 0,
        currentProgress: 0,
        currentDay: activeDay,
        currentWeek: activeWeek,
        isDemoDay,
      });
    }
  };
  const atMount = useRef(begin);
  useEffect(() => atMount.current(), []);

  return {
    entry,
    keepSwaps,
    stopWatch,
    isPaused,
    setPause: (flag: boolean) => {
      stopWatch.current?.setPause(flag);
      setPaused(flag);
    },
    isTransition,
    endTransition: () => {
      setTransition(false);
      stopWatch.current?.reset();
      stopWatch.current?.setPause(false);
    },
    /** Opens the player at the exercise at `place`. Does nothing while the stopwatch is paused. */
    openExercise: (place: ItemPlace) => {
      if (stopWatch.current?.isPaused()) return;
      services.FacebookManager.event('Checkworkout', { from: 'Overview' });
      playAt(Math.max(stepOfPlace(flat(entry), place, left.current), 0));
    },
    /** Opens the player at the first exercise, or at the step that the user has reached. */
    openFirst: () => playAt(keptIndex()),
  };
}
