/*
 * Runs the bank questionnaire: it shows one step at a time, collects the answers in a path and
 * sends them with the verdict after the identity step. The current step is looked up from the
 * path, so moving forward or back means replacing the path. Choices for a bubbles step wait in
 * their own state until the user goes on. Submitting checks the body data first, then sends, and
 * leaves the page only on success.
 */
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { noteBankOutcome } from '../../../services/bankOutcome';
import { addUserAnswers } from '../../../store/actions';
import { failures } from '../../../store/failures';
import { State } from '../../../store/state';
import { rememberUser } from '../../../store/state/rememberUser';
import { tellFailure } from '../../../store/tellFailure';
import { useBackKey } from '../../../ui';
import { useSecondTap } from '../../../ui/windows/useSecondTap';
import { goBack, goBackOnceInFront } from '../../../widgets/screen';
import { type Identity, isComplete } from './identity';
import { forgetOutcome } from './outcome';
import { type Answer, type Option, questionsFor, type Step } from './questions';
import { answersOf, countOf, type Path, screen, stepAfter, withAnswer, withOptions } from './screening';

/**
 * Users with a lower body-mass index are always rejected. `getUserBMI` returns a hundredth of the usual index, so this
 * is 25.
 */
const LEAST_BMI = 0.25;

/**
 * The text to show if the service refuses the answers. Other errors aren't shown: they contain the user's health
 * answers.
 */
function refusalOf(reason: unknown): string | undefined {
  // An undefined result makes `submit` show the general failure message instead. A list such as
  // ['a', 'b'] becomes 'ab', and a list that starts with something other than a string gives a
  // general text.
  if (!Array.isArray(reason) || !reason.length) return undefined;
  return typeof reason[0] === 'string' ? reason.join('') : translate('Generic.Error.Message.text');
}

/** Starts over each time the page is opened. */
export function useBankQuestions({ navigation }: ScreenProps<'PalmoraChallengeQuestions'>) {
  // Read once, so the steps can't change under a path that already refers to them.
  const [{ steps, count }] = useState(() => questionsFor(State.getUserInfo().gender));
  const [isUnderweight] = useState(() => State.getUserBMI() < LEAST_BMI);
  const [path, setPath] = useState<Path>([]);
  const [options, setOptions] = useState<readonly Option[]>([]);
  const [identity, setIdentity] = useState<Identity>({ nationalId: '', userName: '', mobile: '' });
  const [isBusy, setBusy] = useState(false);
  // An object, so that the same text counts as new after each attempt.
  const [refusal, setRefusal] = useState<{ words?: string }>({});
  const [lacksBody, setLacksBody] = useState(false);
  const step: Step = steps[stepAfter(path)];
  const isSecondTap = useSecondTap(step);

  // The chosen options belong to the step being left, so they are cleared in both directions.
  // Going back to a bubbles step therefore starts with nothing chosen.
  function walk(next: Path): void {
    LayoutAnimation.easeInEaseOut();
    setPath(next);
    setOptions([]);
  }

  function back(): void {
    if (path.length) walk(path.slice(0, -1));
    else goBack(navigation);
  }
  useBackKey(() => {
    back();
    return true;
  });

  async function submit(): Promise<void> {
    const { weight, height } = State.getUserInfo();
    // A missing or zero weight or height stops here, before anything is sent.
    if (!weight || !height) {
      setLacksBody(true);
      return;
    }
    const { nationalId, userName, mobile, city } = identity;
    const who = { question: step.question.target_prop, answer: { n_id: nationalId, city } };
    const result = screen(path, isUnderweight);
    // Taken before the request, so that a result arriving after a change of user is dropped on
    // both the failure and the success path.
    const isSameUser = rememberUser();
    setBusy(true);
    try {
      await addUserAnswers(Number(nationalId), [...answersOf(path), who], result, userName, mobile);
    } catch (reason) {
      if (!isSameUser()) return;
      setBusy(false);
      const words = refusalOf(reason);
      setRefusal({ words });
      // The general message is for a page still in front; a refusal stays in state for the page to
      // show.
      if (!words && navigation.isFocused()) tellFailure(failures.tryAgain);
      return;
    }
    if (!isSameUser()) return;
    // Awaited, so that forgetting can't overlap with noting the new outcome below.
    await forgetOutcome();
    // The home tab reads the outcome from the profile and tells the user, even after a restart.
    void noteBankOutcome(result);
    setBusy(false);
    goBackOnceInFront(navigation);
  }

  // `position` is the number of answered questions, so it is 0 at the first one.
  return {
    step,
    position: path.length,
    count: countOf(path, count),
    options,
    identity,
    isBusy,
    refusal,
    lacksBody,
    closeAlert: () => setLacksBody(false),
    back,
    // Merges into the latest state, so quick changes to different fields don't overwrite each
    // other.
    changeIdentity: (part: Partial<Identity>) => setIdentity((before) => ({ ...before, ...part })),
    answer(chosen: Answer) {
      if (!isSecondTap()) walk(withAnswer(path, step, chosen));
    },
    toggle(option: Option) {
      if (isSecondTap()) return;
      // Options are compared by identity and kept in the order in which they were chosen.
      setOptions((chosen) =>
        chosen.includes(option) ? chosen.filter((one) => one !== option) : [...chosen, option],
      );
    },
    canGoOn: step.choices_type === 'ID' ? !isBusy && isComplete(identity) : options.length > 0,
    goOn() {
      if (step.choices_type === 'bubbles') walk(withOptions(path, step, options));
      else if (!isBusy) void submit();
    },
  };
}
