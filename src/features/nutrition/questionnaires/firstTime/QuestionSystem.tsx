/*
 * Draws one question of the questionnaire at a time, with the progress above it and the button to
 * go on below. It keeps no state itself: the hook hands it a `Progress` and the actions, and an
 * action that changes the `Progress` has it drawn again. `canGoOn` and `shareDone` derive from it
 * what the button and the bar show.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../../i18n';
import type { ScreenProps } from '../../../../runtime/routes';
import {
  COLORS,
  Loading,
  letters,
  Responsive,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
} from '../../../../ui';
import { NextButton, Question, QuestionsProgress } from '../../../../widgets/questions';
import { MissingQuestions } from '../MissingQuestions';
import { Answers } from './Answers';
import { canGoOn, shareDone } from './steps';
import { useQuestionSystem } from './useQuestionSystem';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: COLORS.primary.white },
  page: { flex: 1 },
  content: { paddingHorizontal: rw(16), paddingBottom: rh(24) },
  bottom: {
    gap: rh(8),
    paddingHorizontal: rw(16),
    paddingTop: rh(12),
    paddingBottom: rh(16),
    borderTopWidth: 1,
    borderTopColor: COLORS.gray.g100,
  },
  note: { ...letters('Regular', 13, COLORS.text.t500), textAlign: 'center' },
});

/** The questions before a member's first meal plan, one at a time. */
export function QuestionSystem(props: ScreenProps<'QuestionSystem'>) {
  const { progress, isSaving, goBack, makeMyNutrProgram, restart, onChoose, nextQuestion } =
    useQuestionSystem(props);
  const { questions, at, isComplete } = progress;
  const question = questions.at(at);
  // An empty list has no question at index 0. `restart` is needed after loading, because the
  // present progress was built from the empty list.
  if (!question)
    return (
      <TrivonaView style={styles.root}>
        <QuestionsProgress goBack={goBack} />
        <MissingQuestions onLoaded={restart} />
      </TrivonaView>
    );
  // Must stay below the check above, since `canGoOn` reads the choices of the current question.
  const mayGoOn = canGoOn(progress);
  // The key on the scroll view makes a new question start at the top, and the key on the last
  // button makes React mount a new one instead of reusing "Next".
  return (
    <TrivonaView style={styles.root}>
      <Loading active={isSaving} />
      <QuestionsProgress
        goBack={goBack}
        currentNum={at + 1}
        totalNum={isComplete ? at + 1 : questions.length}
        progress={shareDone(progress)}
      />
      <TrivonaScrollView key={question.q_id} style={styles.page} contentContainerStyle={styles.content}>
        <Question question={question} />
        <Answers question={question} progress={progress} onChoose={onChoose} />
      </TrivonaScrollView>
      <TrivonaView style={styles.bottom}>
        <TrivonaText style={styles.note}>{translate('Nutrition.QS.youCanChangeLater')}</TrivonaText>
        {isComplete ? (
          <NextButton
            key="done"
            question={question}
            text={translate('Nutrition.QS.buttons.prepareNutrProgram')}
            onPress={makeMyNutrProgram}
          />
        ) : (
          <NextButton question={question} disabled={!mayGoOn} onPress={nextQuestion} />
        )}
      </TrivonaView>
    </TrivonaView>
  );
}
