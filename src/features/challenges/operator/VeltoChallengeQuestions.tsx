import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import {
  COLORS,
  Responsive,
  TrivonaKeyboardAvoidingView,
  TrivonaLoading,
  TrivonaScrollView,
  TrivonaView,
} from '../../../ui';
import { Field } from '../../../widgets/inputs/Field';
import { AnswerSelector, NextButton, Question, QuestionsProgress } from '../../../widgets/questions';
import { useVeltoChallengeQuestionsHooks } from './useVeltoChallengeQuestionsHooks';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: COLORS.primary.white },
  content: { paddingHorizontal: rw(16), paddingTop: rh(8), paddingBottom: rh(24) },
  bottom: { padding: rw(16) },
});

/** The questions of the partner operator. After the last answer the user joins the challenge. */
export function VeltoChallengeQuestions(props: ScreenProps<'VeltoChallengeQuestions'>) {
  const form = useVeltoChallengeQuestionsHooks(props);
  const { currentQuestion, value, setValue } = form;
  return (
    <TrivonaKeyboardAvoidingView style={styles.root}>
      <QuestionsProgress
        goBack={form.goBack}
        currentNum={form.currentQuestionIndex + 1}
        totalNum={Math.max(form.totalQuestionNumber, 1)}
        progress={currentQuestion ? form.progress : 100}
      />
      <TrivonaScrollView
        key={form.currentQuestionIndex}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {form.loading && <TrivonaLoading size="large" color={COLORS.primary.orange} />}
        {currentQuestion && (
          <>
            <Question question={{ message: currentQuestion.question }} />
            {currentQuestion.answers?.length ? (
              <AnswerSelector
                question={currentQuestion.question}
                answers={currentQuestion.answers}
                value={value}
                placeholder={translate('velto.questions.choose')}
                onChoose={setValue}
                isOpen={form.displayPopup}
                setOpen={form.setDisplayPopup}
              />
            ) : (
              <Field placeholder={currentQuestion.question} value={value} onChangeText={setValue} />
            )}
          </>
        )}
      </TrivonaScrollView>
      <TrivonaView style={styles.bottom}>
        <NextButton
          question={currentQuestion}
          disabled={form.isDisabled || form.loading}
          onPress={form.onSubmit}
        />
      </TrivonaView>
    </TrivonaKeyboardAvoidingView>
  );
}
