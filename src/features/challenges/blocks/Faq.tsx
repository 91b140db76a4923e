/*
 * Shows questions and answers as accordions under a common heading. They come from the challenge
 * or, if it brings none, from a fixed list of translated texts.
 */
import { StyleSheet } from 'react-native';
import type { ChallengeInfo } from '../../../api/records';
import { type TextKey, translate } from '../../../i18n';
import { Accordion, AppColors, Responsive } from '../../../ui';
import { Section } from './Section';

const { rw } = Responsive;

const styles = StyleSheet.create({
  entry: { alignSelf: 'center', width: '100%', borderRadius: rw(12), backgroundColor: '#F8F9FB' },
  open: { color: AppColors.pumpkinOrange },
  closed: { color: '#b9b9b9' },
});

/** Shown if the challenge has no questions of its own. */
const USUAL: readonly [question: TextKey, answer: TextKey][] = [
  ['Challenges.faq.question1', 'Nutrition.faq.answer1'],
  ['Challenges.faq.question2', 'Nutrition.faq.answer2'],
  ['Challenges.faq.question3', 'Nutrition.faq.answer3'],
];

/**
 * A function rather than a constant, so that the texts are translated when the section renders and
 * not once when the module loads.
 */
const usual = () =>
  USUAL.map(([question, answer]) => ({ question: translate(question), answer: translate(answer) }));

/**
 * The usual questions replace only null or undefined. An empty list is kept as it is and leaves
 * the heading without entries, so a challenge can turn the questions off by sending [].
 */
export const Faq = ({ questions }: { questions?: ChallengeInfo['faq'] | null }) => (
  <Section title={translate('Challenges.faq.text')}>
    {(questions ?? usual()).map(({ question, answer }, place) => (
      <Accordion
        // biome-ignore lint/suspicious/noArrayIndexKey: the entries stay in place
        key={place}
        title={question}
        content={answer}
        containerStyle={styles.entry}
        iconActiveStyle={styles.open}
        iconNonActiveStyle={styles.closed}
      />
    ))}
  </Section>
);
