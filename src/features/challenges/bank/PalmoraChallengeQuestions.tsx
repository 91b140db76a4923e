/*
 * Shows one question at a time and leaves the rest to useBankQuestions, which supplies the step,
 * the answers so far and the actions. The kind of step decides the input: a 'text' step has
 * buttons that answer at once, while bubbles and the ID form collect something first and need the
 * button at the bottom, enabled only while canGoOn holds. User input goes back to the hook, and
 * the next render draws whatever step it then names, so the order of the questions isn't known
 * here.
 */
import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '../../../runtime/routes';
import {
  COLORS,
  letters,
  Responsive,
  TrivonaLoading,
  TrivonaPressable,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { Bubble } from '../../../widgets/inputs';
import { AlertPopupMessage } from '../../../widgets/popups';
import { NextButton, Question, QuestionsProgress } from '../../../widgets/questions';
import { NationalId } from './NationalId';
import { wordsOf } from './questions';
import { useBankQuestions } from './useBankQuestions';
import { inReadersLanguage } from './words';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: COLORS.primary.white },
  page: { flex: 1 },
  content: { paddingHorizontal: rw(16), paddingBottom: rh(24) },
  busy: { marginTop: rh(16) },
  answers: { gap: rh(12) },
  answer: {
    minHeight: 56,
    justifyContent: 'center',
    paddingHorizontal: rw(16),
    borderWidth: 1,
    borderRadius: rw(12),
    borderColor: COLORS.gray.g200,
  },
  pressed: { borderColor: COLORS.primary.orange, backgroundColor: COLORS.orange.o50 },
  answerText: { ...letters('SemiBold', 17, COLORS.text.t900), textAlign: 'center' },
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: rw(10) },
  option: { color: COLORS.text.t700 },
  bottom: {
    paddingHorizontal: rw(16),
    paddingVertical: rh(12),
    borderTopWidth: 1,
    borderTopColor: COLORS.gray.g100,
  },
});

/**
 * Follows the hook's return type, because the screen spreads the whole result into the props of
 * Answers.
 */
type Questions = ReturnType<typeof useBankQuestions>;

/**
 * Picked options are found by identity: options has to hold the very objects from step.choices, as
 * an equal copy would leave the bubble unpicked.
 */
function Answers({ step, options, identity, refusal, answer, toggle, changeIdentity }: Questions) {
  if (step.choices_type === 'ID')
    return <NationalId identity={identity} change={changeIdentity} error={refusal.words} />;
  if (step.choices_type === 'bubbles')
    return (
      <TrivonaView style={styles.options}>
        {step.choices.map((option) => (
          <Bubble
            key={option.name}
            isWanted
            isPicked={options.includes(option)}
            textStyle={styles.option}
            text={inReadersLanguage(wordsOf(option))}
            onPress={() => toggle(option)}
          />
        ))}
      </TrivonaView>
    );
  // Only 'text' is left here, and TypeScript narrows step to it, so each choice has a title and a
  // value.
  return (
    <TrivonaView style={styles.answers}>
      {step.choices.map((choice) => (
        <TrivonaPressable
          key={choice.value}
          accessibilityRole="button"
          style={({ pressed }) => [styles.answer, pressed && styles.pressed]}
          onPress={() => answer(choice)}
        >
          <TrivonaText style={styles.answerText}>{inReadersLanguage(choice.title)}</TrivonaText>
        </TrivonaPressable>
      ))}
    </TrivonaView>
  );
}

/** The partner bank's questions about the user's health and identity. */
export function PalmoraChallengeQuestions(props: ScreenProps<'PalmoraChallengeQuestions'>) {
  const questions = useBankQuestions(props);
  const { step, position, count, isBusy, refusal } = questions;
  // Points to the ScrollView of the current position, since the changing key below mounts a new
  // one for each question.
  const page = useRef<ScrollView>(null);
  // Depends on the refusal object and not on its words, so a new object with the same words
  // scrolls up again.
  useEffect(() => {
    // The error is at the top of the form, but the user has just pressed the button at its bottom.
    if (refusal.words) page.current?.scrollTo({ y: 0 });
  }, [refusal]);
  // position counts from 0, and the bar shows what is already behind the user: at position 1 of 5,
  // currentNum is 2 and progress is 20. Because position is also the key of the ScrollView, a
  // question starts at the top and takes over no field state from the one before; the identity
  // typed so far survives this, as it comes from the hook.
  return (
    <TrivonaView style={styles.root}>
      <QuestionsProgress
        goBack={questions.back}
        currentNum={position + 1}
        totalNum={count}
        progress={(100 / count) * position}
      />
      {isBusy && <TrivonaLoading style={styles.busy} />}
      <TrivonaScrollView
        key={position}
        ref={page}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <Question question={{ message: inReadersLanguage(step.question.message) }} />
        <Answers {...questions} />
      </TrivonaScrollView>
      {step.choices_type !== 'text' && (
        <TrivonaView style={styles.bottom}>
          <NextButton question={step} disabled={!questions.canGoOn} onPress={questions.goOn} />
        </TrivonaView>
      )}
      <AlertPopupMessage
        isGenderTranslate
        displayPop={questions.lacksBody}
        setDisplayPop={questions.closeAlert}
        title="palmora.questions.alertTitle"
        subTitle="palmora.questions.alertSubTitle"
      />
    </TrivonaView>
  );
}
