/*
 * Lays out the quiz: back arrow, greeting, one page per question and a footer, with a loader while
 * a match is sought. Answers and steps live in `useQuiz`; this code only draws them and reports
 * taps. A tap calls `choose` or `choosePlace`, `Pages` moves to the page at `quiz.step`, and
 * `onShown` tells the hook when it has come to rest.
 */
import { use, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import {
  COLORS,
  Loading,
  letters,
  Responsive,
  ThemeContext,
  TrivonaImage,
  TrivonaPressable,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
  useBackKey,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { goalQuestion, placeQuestion, QuizTrainingPlace, QuizUserTarget } from '../../../widgets/inputs';
import { GenderStep } from './GenderStep';
import { Pages } from './Pages';
import { useQuiz } from './useQuiz';

const { rh, rw } = Responsive;

/** Milliseconds. A match only takes longer on a bad connection. */
const SLOW_AFTER = 8000;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.primary.white },
  top: { height: 48, justifyContent: 'center', paddingHorizontal: rw(8) },
  back: { alignSelf: 'flex-start', padding: 12 },
  greeting: { paddingHorizontal: rw(24), paddingBottom: rh(12) },
  hello: { width: 193, height: 50, alignSelf: 'flex-start' },
  text: { ...letters('SemiBold', 18, COLORS.text.t700), textAlign: 'left' },
  page: { paddingHorizontal: rw(24), paddingTop: rh(52), paddingBottom: rh(12) },
  choice: { minHeight: rh(164) },
  footer: {
    ...letters('Regular', 14, COLORS.text.t500),
    textAlign: 'center',
    paddingHorizontal: rw(24),
    paddingVertical: rh(16),
  },
});

/** True once `isRunning` has been true for `SLOW_AFTER`. */
function useIsSlow(isRunning: boolean): boolean {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    if (!isRunning) return undefined;
    // A match of 5 seconds ends before the timer fires, so its text never changes. One of 12
    // seconds shows the other text for its last 4.
    const timer = setTimeout(() => setSlow(true), SLOW_AFTER);
    return () => {
      clearTimeout(timer);
      // Runs when the match ends, so that the next one starts with the normal text again.
      setSlow(false);
    };
  }, [isRunning]);
  return isSlow;
}

/**
 * A component of its own, so that the change to the slow text renders the loader again but not the
 * pages.
 */
function Match({ isMatching }: { isMatching: boolean }) {
  const isSlow = useIsSlow(isMatching);
  const text = translate(isSlow ? 'Quiz.stillMatching' : 'Quiz.matching', true);
  return <Loading active={isMatching} textUnderLoader={text} />;
}

/** A few questions, each answered with a tap, by which a trainer and a program are found. */
export function Quiz(props: ScreenProps<'Wizard'>) {
  const quiz = useQuiz(props);
  // `answers.gender` marks the card in the first step, while `gender` picks the wording and is
  // passed to the other questions. They are kept apart because the gender may be known without
  // being asked here, as when a member sets up workouts.
  const { answers, gender } = quiz;
  const { common, isRTL } = use(ThemeContext);
  // Also active while `hideBack` hides the arrow, so `quiz.back` must cope with being called then.
  useBackKey(() => {
    quiz.back();
    return true;
  });

  // All three elements are created at each render, but only those named in `quiz.steps` are
  // mounted. A new step needs an entry here and in `titles`.
  const pages = {
    gender: <GenderStep gender={answers.gender} onChoose={(value) => quiz.choose('gender', value)} />,
    goal: (
      <QuizUserTarget
        withTitle
        userGender={gender}
        itemContainerStyle={styles.choice}
        onPressContinue={(goal) => quiz.choose('goal', goal)}
      />
    ),
    place: (
      <QuizTrainingPlace
        withTitle
        userGender={gender}
        itemContainerStyle={styles.choice}
        onPressContinue={quiz.choosePlace}
      />
    ),
  };
  // Spoken by screen readers when a page comes to rest. With the steps 'goal' and 'place', step 1
  // gives the question about the place.
  const titles = {
    gender: translate('Quiz.whatIsUrGender'),
    goal: goalQuestion(gender),
    place: placeQuestion(gender),
  };
  return (
    <TrivonaView style={styles.screen}>
      <Match isMatching={quiz.isMatching} />
      <TrivonaView style={styles.top}>
        {!quiz.hideBack && (
          <TrivonaPressable
            accessibilityRole="button"
            accessibilityLabel={translate('screen.back')}
            style={styles.back}
            onPress={quiz.back}
          >
            <SVG.BackArrow width={24} height={24} fill={COLORS.text.t900} style={common.reverse} />
          </TrivonaPressable>
        )}
      </TrivonaView>
      <TrivonaView style={styles.greeting}>
        <TrivonaImage
          source={isRTL ? IMAGES.quizHi : IMAGES.quizHiEn}
          resizeMode="contain"
          style={styles.hello}
        />
        <TrivonaText style={styles.text}>
          {translate(gender === 'female' ? 'Quiz.letsKnowYou.female' : 'Quiz.letsKnowYou.male')}
        </TrivonaText>
      </TrivonaView>
      <Pages shown={quiz.step} title={titles[quiz.steps[quiz.step]]} onShown={quiz.onShown}>
        {quiz.steps.map((step) => (
          <TrivonaScrollView key={step} contentContainerStyle={styles.page}>
            {pages[step]}
          </TrivonaScrollView>
        ))}
      </Pages>
      <TrivonaText style={styles.footer}>{translate('OnBoarding.Footer.text')}</TrivonaText>
    </TrivonaView>
  );
}
