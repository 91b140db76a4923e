import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { Accordion, COLORS, NewResponsive, TrivonaView } from '../../ui';
import { FAQ } from './questions';

const { rw } = NewResponsive;

const styles = StyleSheet.create({
  list: { gap: rw(8) },
  question: { borderColor: COLORS.gray.g200 },
});

/** Questions about logging weights, with answers that unfold. */
export const Questions = () => (
  <TrivonaView style={styles.list}>
    {FAQ.map(({ id, question, answer }) => (
      <Accordion
        key={id}
        title={translate(question)}
        content={translate(answer)}
        borderColorAccordionContainer
        containerStyle={styles.question}
      />
    ))}
  </TrivonaView>
);
