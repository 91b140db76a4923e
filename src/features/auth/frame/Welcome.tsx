import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';

const { rf, rh } = Responsive;

const styles = StyleSheet.create({
  box: { gap: rh(4) },
  // Lines are close together, so that a low phone shows the whole page.
  title: { ...letters('Bold', 22, COLORS.text.t900), lineHeight: rf(34), textAlign: 'center' },
  text: { ...letters('Regular', 15, COLORS.text.t500), lineHeight: rf(24), textAlign: 'center' },
});

/** Tells what an account is good for. */
export const Welcome = () => (
  <TrivonaView style={styles.box}>
    <TrivonaText accessibilityRole="header" style={styles.title}>
      {translate('Signup.subHeader.title', true)}
    </TrivonaText>
    <TrivonaText style={styles.text}>{translate('Signup.subHeader.subTitle', true)}</TrivonaText>
  </TrivonaView>
);
