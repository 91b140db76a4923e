import { useEffect, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import type { ScreenProps } from '../../../runtime/routes';
import { subscribeChallenge, updateUserInfo_async } from '../../../store/actions';
import { failures } from '../../../store/failures';
import { root } from '../../../store/root';
import { getChallengesState } from '../../../store/state/access';
import { rememberUser } from '../../../store/state/rememberUser';
import { tellFailure } from '../../../store/tellFailure';
import { useBackKey } from '../../../ui';
import { goBackOnceInFront, goBack as leave } from '../../../widgets/screen';
import { type Answer, answerTo, asOne, withAnswer } from './answers';

/** Time to store and show the new membership before the page changes. */
const PAUSE_MS = 500;

export function useVeltoChallengeQuestionsHooks({
  navigation,
  route: { params },
}: ScreenProps<'VeltoChallengeQuestions'>) {
  // Read only once: after joining, another challenge is the first of the list.
  const [challenge] = useState(() => params?.challengeDetails ?? getChallengesState().challenges[0]);
  const questions = challenge?.info?.questions ?? [];
  const [currentQuestionIndex, setIndex] = useState(0);
  const [userAnswer, setAnswers] = useState<Answer[]>([]);
  const [value, setValue] = useState('');
  const [loading, setLoading] = useState(false);
  const [displayPopup, setDisplayPopup] = useState(false);
  const currentQuestion = questions.at(currentQuestionIndex);

  function show(index: number, answer: string): void {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIndex(index);
    setValue(answer);
  }

  async function join(answers: Answer[]): Promise<void> {
    const challenge_answers = asOne(answers);
    const isSameUser = rememberUser();
    setLoading(true);
    const isSaved = await root.dispatch(updateUserInfo_async({ challenge_answers }));
    if (!isSameUser()) return;
    // The answers are sent here as well, because the partner gets them with this request.
    const isJoined = await root.dispatch(subscribeChallenge(challenge, undefined, { challenge_answers }));
    if (isJoined) await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    setLoading(false);
    const isInFront = navigation.isFocused();
    if (!isJoined) {
      // If the save has failed, too, the user has already been told.
      if (isSaved && isInFront) tellFailure(failures.tryAgain);
    } else if (params?.fromBanner && isInFront) {
      navigation.navigate('ChallengeDetails', { challengeDetails: challenge, fromBanner: true });
    } else goBackOnceInFront(navigation);
  }

  function goBack(): void {
    if (loading) return;
    if (currentQuestionIndex === 0) leave(navigation);
    else {
      const before = currentQuestionIndex - 1;
      show(before, answerTo(userAnswer, questions[before].attr_key));
    }
  }
  useBackKey(() => {
    goBack();
    return true;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: decided once, when the page opens
  useEffect(() => {
    if (questions.length) return;
    // Join only if the user has pressed a button for it. Links have parameters, too, but neither of these.
    if (challenge && (params?.fromBanner || params?.challengeDetails)) void join([]);
    else leave(navigation);
  }, []);

  return {
    currentQuestionIndex,
    totalQuestionNumber: questions.length,
    progress: (100 / questions.length) * (currentQuestionIndex + 1),
    loading,
    currentQuestion,
    value,
    setValue,
    displayPopup,
    setDisplayPopup,
    isDisabled: !value,
    userAnswer,
    goBack,
    onSubmit(): void {
      if (!currentQuestion || loading) return;
      const answers = withAnswer(userAnswer, currentQuestion.attr_key, value);
      setAnswers(answers);
      if (currentQuestionIndex < questions.length - 1) show(currentQuestionIndex + 1, '');
      else void join(answers);
    },
  };
}
