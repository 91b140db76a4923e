/*
 * Shows a centred title and text as a plain placeholder, without taking props or keeping state.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';

const { rh, rw } = Responsive;

/**
 * The alignment comes after the spread, so it would win over one set by `letters`.
 */
const styles = StyleSheet.create({
  root: { alignItems: 'center', gap: rh(8), paddingHorizontal: rw(24), paddingTop: rh(120) },
  title: { ...letters('Bold', 18, AppColors.primaryJetBlack), textAlign: 'center' },
  text: { ...letters('Regular', 15, AppColors.dimGray), textAlign: 'center' },
});

/** In place of a tab that the app doesn't have yet. */
export const ComingTab = () => (
  <TrivonaView style={styles.root}>
    <TrivonaText accessibilityRole="header" style={styles.title}>
      {translate('navigation.coming.title')}
    </TrivonaText>
    <TrivonaText style={styles.text}>{translate('navigation.coming.text', true)}</TrivonaText>
  </TrivonaView>
);
