/*
 * Shows a question as a centred heading with an optional smaller line below it. Questions of the
 * type 'images' show their `title` as it is, while the others show their `message` in the wording
 * that `speakToUser` picks for the user's gender.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { NutritionQuestion } from '../../api/records';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { speakToUser } from './speakTo';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  block: { gap: rh(8), marginTop: rh(24), marginBottom: rh(28), paddingHorizontal: rw(16) },
  question: { ...letters('Bold', 22, COLORS.text.t900), textAlign: 'center' },
  more: { ...letters('Regular', 15, COLORS.text.t500), textAlign: 'center' },
});

interface QuestionProps {
  question?: Partial<Pick<NutritionQuestion, 'message' | 'subMessage' | 'title' | 'choices_type'>>;
  styleContainer?: StyleProp<ViewStyle>;
  questionStyle?: StyleProp<TextStyle>;
}

/**
 * Stands in when no question is passed, so that the destructuring below has an object to read. The
 * heading is then empty, because `speakToUser` turns a missing message into ''.
 */
const NOTHING = {};

export const Question = memo(({ question = NOTHING, styleContainer, questionStyle }: QuestionProps) => {
  const { message, subMessage, title, choices_type } = question;
  return (
    <TrivonaView style={[styles.block, styleContainer]}>
      <TrivonaText accessibilityRole="header" style={[styles.question, questionStyle]}>
        {choices_type === 'images' ? title : speakToUser(message)}
      </TrivonaText>
      {Boolean(subMessage) && <TrivonaText style={styles.more}>{subMessage}</TrivonaText>}
    </TrivonaView>
  );
});
