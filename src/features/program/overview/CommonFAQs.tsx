/*
 * Renders questions and answers as accordions inside a titled section, in the order of the data.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { ProgramOverview } from '../../../api/records';
import { translate } from '../../../i18n';
import { Accordion, Responsive } from '../../../ui';
import { Section } from './Section';

const { rh } = Responsive;

const styles = StyleSheet.create({
  question: { alignSelf: 'stretch', marginBottom: rh(8) },
  bar: { borderRadius: 8, backgroundColor: '#F8F9FB' },
});

interface CommonFAQsProps {
  /**
   * When undefined, the default empty list applies and the section shows its title alone.
   */
  data?: ProgramOverview['Faqs'];
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Question and position together form the key, so the same question at positions 0 and 3 still
 * gives two different keys.
 */
export const CommonFAQs = ({ data = [], containerStyle }: CommonFAQsProps) => (
  <Section title={translate('common.questions.text')} style={containerStyle}>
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
  </Section>
);
