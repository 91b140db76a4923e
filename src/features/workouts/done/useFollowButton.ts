import { useEffect, useRef, useState } from 'react';
import type { DayFeedback } from '../../../api/records';
import { services } from '../../../runtime/services';
import { runtime } from '../../../runtime/values';
import { endWorkout, keepReminder, leaveQuestion, WORKOUT_DONE } from '../../../services/doneDay';
import type { DoneDay } from '../../../store/doneDays';
import { setWorkoutStopWatchTime } from '../../../store/globalActions';
import { FOLLOW_BUTTON_TYPES, type FollowButtonProps } from '../../../widgets/featureParts';
import { goBack } from '../../../widgets/screen/goBack';
import { resetTo } from '../../../widgets/screen/resetTo';
import { finishDemoDay, measureEnd, reportDay } from './finishDay';
import { noteReminder } from './useWorkoutNotifier';

/** Milliseconds between an end button and its question. */
const DIALOG_DELAY = 500;

const { WORKOUTS_BACK_BUTTON, FASTWORKOUTS_BACKBUTTON, OVER_ALL_END_OF_FASTWORKOUTS } = FOLLOW_BUTTON_TYPES;

/** How many screens to close to return to where the workout was started. */
const screensToLeave = ({ follow_button_type, fromLoadingVideos }: FollowButtonProps): number => {
  if (follow_button_type === WORKOUTS_BACK_BUTTON) return 1;
  return fromLoadingVideos ? 3 : 2;
};

const note = (type?: string) => services.FacebookManager.event('finishworkout', { type });

/** Ends one workout: asks the questions, reports the day and closes the screens. After that, presses do nothing. */
export function useFollowButton(props: FollowButtonProps) {
  const { follow_button_type: position, navigation, isDemoDay, onPress, typeProps = {} } = props;
  const isQuick = position === FASTWORKOUTS_BACKBUTTON || position === OVER_ALL_END_OF_FASTWORKOUTS;
  const [question, setQuestion] = useState<'dialog' | 'feedback'>();
  const [isSending, setSending] = useState(false);
  const isOver = useRef(false);
  /** The workout's seconds when its end was first pressed: neither the questions nor a refused attempt add to them. */
  const time = useRef<number>(undefined);
  /** What is reported of a program day, measured at the same moment as `time`. */
  const done = useRef<DoneDay>(undefined);
  /** The day is over, but the user is still being asked how it was. */
  const isAsked = useRef(false);
  const dialogTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Whether the service has accepted the challenge day, which `onPress` reports. */
  const challenge = useRef<Promise<boolean>>(undefined);
  useEffect(
    () => () => {
      clearTimeout(dialogTimer.current);
      if (isAsked.current) void leaveQuestion();
    },
    [],
  );

  const ask = (next: 'dialog' | 'feedback') => {
    if (isOver.current) return;
    setQuestion(next);
    if (next === 'dialog' || !done.current) return;
    isAsked.current = true;
    void endWorkout({ ...done.current, isInHand: true });
  };
  const askLater = () => {
    dialogTimer.current = setTimeout(() => {
      dialogTimer.current = undefined;
      ask('dialog');
    }, DIALOG_DELAY);
  };

  /** Returns true only for the first call. */
  const end = (): boolean => {
    if (isOver.current) return false;
    isOver.current = true;
    setQuestion(undefined);
    return true;
  };

  /** Resolves whether this has ended the workout. */
  async function sendFollow(feedback: DayFeedback | null): Promise<boolean> {
    if (isOver.current || !done.current) return false;
    setQuestion(undefined);
    setSending(true);
    isAsked.current = false;
    const isDone = await reportDay(props, done.current, feedback);
    setSending(false);
    if (!isDone || !end()) return false;
    if (feedback) onPress?.(false);
    else onPress?.();
    props.onSendFollow?.();
    if (navigation) goBack(navigation, screensToLeave(props));
    typeProps.hideBackButtonModal?.(true);
    return true;
  }

  function endDemoDay(): void {
    if (!end()) return;
    finishDemoDay(props);
    typeProps.hideBackButtonModal?.(true);
    if (navigation) resetTo(navigation, 'Tabbed', { goTo: 'WorkoutsNavigator' });
    services.ActionHandler.handleAction({ ...WORKOUT_DONE, isDemoDay: true });
  }

  /** Reports a challenge day with `onPress`. A second press waits for the same answer. */
  async function sendChallenge(): Promise<boolean> {
    if (time.current !== undefined) setWorkoutStopWatchTime(time.current);
    challenge.current ??= Promise.resolve(onPress?.(true)).then(Boolean, () => false);
    setSending(true);
    const isAccepted = await challenge.current;
    setSending(false);
    if (!isAccepted) challenge.current = undefined;
    return isAccepted;
  }

  function endQuickWorkout(): void {
    if (!end()) return;
    const { fastWorkoutType: type, fastWorkoutCategory, card, onEarlyExitFW } = typeProps;
    const seconds = time.current;
    if (type === 'challenges') {
      const params = { showCelebrationModal: true, challengeDayFinished: true, seconds };
      navigation?.navigate('Singleworkouts', params, { pop: true });
    } else {
      const earned = services.ActionHandler.getActionPoints(WORKOUT_DONE.id);
      services.ActionHandler.handleAction(WORKOUT_DONE);
      note(fastWorkoutCategory);
      if (type === 'intro') {
        navigation?.navigate('Workouts', undefined, { pop: true });
        onPress?.();
        onEarlyExitFW?.(false);
      } else {
        navigation?.navigate(
          'WorkoutsGroup',
          { showCelebrationModal: true, earned, seconds, type, card },
          { pop: true },
        );
      }
    }
    typeProps.hideBackButtonModal?.(true);
  }

  async function pressQuickEnd(): Promise<void> {
    if (typeProps.fastWorkoutType === 'challenges' && !(await sendChallenge())) return;
    if (position === FASTWORKOUTS_BACKBUTTON) endQuickWorkout();
    else askLater();
  }

  function pressInSheet(): void {
    ask(isDemoDay ? 'dialog' : 'feedback');
    note(isDemoDay ? 'demoworkout' : 'Iamdone');
  }

  function press(isDone: boolean): void {
    if (isOver.current || isSending || dialogTimer.current) return;
    time.current ??= runtime.workoutTime;
    if (!isDemoDay && !isQuick) done.current ??= measureEnd(props);
    if (position === WORKOUTS_BACK_BUTTON) pressInSheet();
    else if (position === FASTWORKOUTS_BACKBUTTON) void pressQuickEnd();
    else if (isDone) ask('feedback');
    else if (position === OVER_ALL_END_OF_FASTWORKOUTS) void pressQuickEnd();
    else {
      onPress?.(true);
      askLater();
    }
  }

  return {
    question,
    isSending,
    press,
    closeDialog: () => {
      time.current = undefined;
      done.current = undefined;
      setQuestion(undefined);
    },
    confirm: () => {
      if (position === OVER_ALL_END_OF_FASTWORKOUTS) endQuickWorkout();
      else if (isDemoDay) endDemoDay();
      else ask('feedback');
    },
    closeFeedback: () => void sendFollow(null),
    /**
     * Resolves whether the reminder is dealt with: there is none, it waits for a connection together with the day, or
     * the service has refused the day, whose own reminder then stays.
     */
    sendFeedback: async (feedback: DayFeedback, reminder: Date | null): Promise<boolean> => {
      // A second press.
      if (!isAsked.current) return true;
      const isDone = await sendFollow(feedback);
      const type = feedback.dailyworkoutevaluation;
      services.FacebookManager.event('dailyworkoutevaluation', { type });
      if (!isDone || !reminder) return true;
      const isWaiting = keepReminder(reminder);
      if (isWaiting) noteReminder('celebration', reminder);
      return isWaiting;
    },
  };
}
