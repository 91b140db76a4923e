/*
 * Runs the quiz as a small state machine: `step` points into the list of questions, `choose`
 * stores an answer and moves on, and `choosePlace` ends the quiz by requesting a match and opening
 * the next screen. Refs carry what asynchronous code has to see at once, while React state carries
 * what is drawn. After a change of step, input stays locked until the screen calls `onShown`;
 * without that call no further answer would be accepted.
 */
import { useEffect, useRef, useState } from 'react';
import type { TrainerProfile } from '../../../api/records';
import { getParam } from '../../../helpers/routeParams';
import type { EventName } from '../../../runtime/events';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { localNotificationsManagerInstance } from '../../../services/messaging/LocalNotificationsManager';
import { programMatch, setInfo } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { nextScreen } from '../nextScreen';
import { firstInfo, NO_ANSWERS, type QuizAnswers } from './firstInfo';

export type QuizStep = 'gender' | 'goal' | 'place';

const STEPS: QuizStep[] = ['gender', 'goal', 'place'];

const recordEvent = (name: EventName, properties?: Record<string, unknown>) =>
  services.FacebookManager.event(name, properties);

/**
 * Turns the callback into a result. A permission counts only if `onGranted` has run by the time
 * the awaited check resolves; otherwise the answer is false.
 */
async function areNotificationsAllowed(): Promise<boolean> {
  let isGranted = false;
  await localNotificationsManagerInstance.checkNotificationsPermission({
    onGranted: () => {
      isGranted = true;
    },
  });
  return isGranted;
}

/** State of the quiz, and the way on with the trainer that fits the answers. */
export function useQuiz(props: ScreenProps<'Wizard'>) {
  const { navigation } = props;
  const [flow] = useState(() => getParam(props, 'flow', 'all'));
  const [hideBack] = useState(() => getParam(props, 'hideBack', false));
  // Without the gender question, step 0 is "goal" and step 1 is "place". `finish` then takes the
  // gender from the stored profile.
  const steps = flow === 'workouts' ? STEPS.slice(1) : STEPS;
  const [answers, setAnswers] = useState(NO_ANSWERS);
  const [step, setStep] = useState(0);
  const [isMatching, setMatching] = useState(false);
  /** A ref, because it must change at once: a double tap must not answer the next question too, or go back twice. */
  const isReady = useRef(true);
  const lastChoice = useRef<EventName>('pref_bodybuilding');
  const isOpen = useRef(true);
  // Other screens come back to this one with new parameters.
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    // Set again here, not only in `useRef`, because React may run the cleanup and the effect again
    // on the same component.
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  function show(next: number): void {
    isReady.current = false;
    setStep(next);
  }

  function choose(question: 'gender' | 'goal', value: string | string[]): void {
    if (!isReady.current) return;
    // An array is joined with commas by the template: the goals `['a', 'b']` are recorded as
    // "goal_a,b".
    recordEvent(`${question}_${value}`);
    setAnswers({ ...answers, [question]: value });
    show(step + 1);
  }

  async function goOn(profile: TrainerProfile): Promise<void> {
    if (State.IsLoggedIn()) {
      navigation.navigate('Chat', { profile, flow });
      return;
    }
    // Read through the ref, since the match may have taken a while and the `props` of this closure
    // can be outdated by now.
    const wasAsked = latest.current.route.params?.allowNotificationPermissionLater;
    if (!wasAsked && !(await areNotificationsAllowed())) navigation.navigate('AllowNotifications');
    else navigation.navigate(nextScreen(), { profile });
  }

  async function finish(given: QuizAnswers): Promise<void> {
    recordEvent(lastChoice.current);
    recordEvent('trainingpref');
    recordEvent('Userlookingfor', { type: given.focus });
    const complete = { ...given, gender: given.gender || (State.getUserInfo().gender ?? '') };
    setAnswers(complete);
    const noteAnswers = () => root.dispatch(setInfo(firstInfo(complete)));
    // An existing profile isn't changed before a trainer was found: until then, the user can still go back.
    const hasProfile = State.IsLoggedIn();
    if (!hasProfile) noteAnswers();
    // Otherwise the trainer of an earlier match would count as the result of this one.
    State.resetStateValue('trainers', null);
    await root.dispatch(programMatch({ ...complete }));
    const trainer = State.getTrainerOfUser();
    // Without a trainer the quiz stays where it is, and `choosePlace` unlocks it for another try.
    // After unmounting, a late result must not navigate.
    if (!trainer || !isOpen.current) return;
    if (hasProfile) noteAnswers();
    await goOn(trainer);
  }

  async function choosePlace(place: string): Promise<void> {
    if (!isReady.current) return;
    isReady.current = false;
    setMatching(true);
    recordEvent(`place_${place}`);
    // The place is passed on directly, because a state update would only be visible after the next
    // render. `finish` runs up to its first `await` before the next line, so it reports the
    // `lastChoice` from before this tap.
    const match = finish({ ...answers, place });
    lastChoice.current = `place_${place}`;
    await match;
    setMatching(false);
    isReady.current = true;
  }

  function back(): void {
    if (hideBack || !isReady.current) return;
    if (step > 0) show(step - 1);
    else navigation.navigate(State.IsLoggedIn() ? 'Tabbed' : 'Intro');
  }

  return {
    steps,
    step,
    answers,
    hideBack,
    isMatching,
    gender: answers.gender || State.getUserGender(),
    choose,
    choosePlace,
    back,
    onShown: () => {
      isReady.current = true;
    },
  };
}
