import { StyleSheet } from 'react-native';
import { getFontByDirection, translate } from '../i18n';
import { COLORS, NewResponsive, TrivonaText, TrivonaTouchableOpacity, TrivonaView } from '../ui';

const { rf, rh, rw } = NewResponsive;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    padding: rw(32),
    gap: rh(8),
    backgroundColor: COLORS.primary.white,
  },
  title: {
    fontFamily: getFontByDirection('Bold', 'Bold'),
    fontSize: rf(20),
    textAlign: 'center',
    color: COLORS.text.t900,
  },
  text: {
    fontFamily: getFontByDirection('Regular', 'Regular'),
    fontSize: rf(16),
    textAlign: 'center',
    color: COLORS.text.t500,
  },
  button: { marginTop: rh(24) },
});

/** After an error that no screen could handle. */
export const CrashPage = ({ onRetry }: { onRetry: () => void }) => (
  <TrivonaView accessibilityRole="alert" style={styles.page}>
    <TrivonaText style={styles.title}>{translate('crash.title')}</TrivonaText>
    <TrivonaText style={styles.text}>{translate('crash.text', true)}</TrivonaText>
    <TrivonaTouchableOpacity
      buttonType="primary"
      buttonEffect="default"
      buttonText={translate('crash.button', true)}
      style={styles.button}
      onPress={onRetry}
    />
  </TrivonaView>
);
