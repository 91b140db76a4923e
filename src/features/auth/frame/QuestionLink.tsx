import { StyleSheet } from 'react-native';
import { COLORS, letters, TrivonaText, TrivonaView } from '../../../ui';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: letters('Regular', 15, COLORS.text.t500),
  link: { ...letters('Bold', 15, COLORS.primary.orange), paddingVertical: 10, paddingHorizontal: 6 },
});

interface QuestionLinkProps {
  question: string;
  answer: string;
  onPress: () => void;
}

/** Link for users who are on the wrong screen: "Already have an account? Log in". */
export const QuestionLink = ({ question, answer, onPress }: QuestionLinkProps) => (
  <TrivonaView style={styles.row}>
    <TrivonaText style={styles.text}>{question}</TrivonaText>
    <TrivonaText accessibilityRole="link" style={styles.link} onPress={onPress}>
      {answer}
    </TrivonaText>
  </TrivonaView>
);
