/*
 * Lists a program's common questions under a header, each as an accordion that holds its answer.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { ProgramOverview } from '../../api/records';
import { translate } from '../../i18n';
import { Accordion, letters, Responsive, TrivonaText, TrivonaView, typography } from '../../ui';

const { rh, scwidth } = Responsive;

/**
 * The root has no bottom padding because every question brings its own margin below. A question
 * takes 90% of `scwidth`, but `maxWidth` keeps it inside a narrower container.
 */
const styles = StyleSheet.create({
  root: {
    alignItems: 'flex-start',
    marginBottom: 12,
    padding: 16,
    paddingBottom: 0,
    backgroundColor: 'white',
  },
  title: {
    ...letters('Bold', 18, '#1C1C1C'),
    ...typography().alignStart,
    alignSelf: 'stretch',
    marginBottom: rh(20),
  },
  question: { width: scwidth * 0.9, maxWidth: '100%', marginBottom: rh(8) },
  bar: { borderRadius: 8, backgroundColor: '#F8F9FB' },
});

interface CommonFAQsProps {
  /**
   * A missing list becomes an empty one, which leaves just the header. The default doesn't apply
   * to null.
   */
  data?: ProgramOverview['Faqs'];
  /**
   * Applied after the card's own style, so it wins where both set the same property.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** The questions that people ask about a program. */
export const CommonFAQs = ({ data = [], containerStyle }: CommonFAQsProps) => (
  <TrivonaView style={[styles.root, containerStyle]}>
    <TrivonaText accessibilityRole="header" style={styles.title}>
      {translate('common.questions.text')}
    </TrivonaText>
    {data.map(({ question, answer }, position) => (
      <Accordion
        // biome-ignore lint/suspicious/noArrayIndexKey: they stay in place, and may be asked twice
        key={`${question}${position}`}
        title={question}
        content={answer}
        containerStyle={styles.question}
        titleContainerStyle={styles.bar}
      />
    ))}
  </TrivonaView>
);
