import { Linking, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getFontByDirection, translate } from '../i18n';
import { services } from '../runtime/services';
import { store } from '../store';
import { refresh } from '../store/actions';
import type { ForceUpdateMessage, RootState } from '../store/types';
import { COLORS, NewResponsive, TrivonaText, TrivonaTouchableOpacity, TrivonaView } from '../ui';

const { rf, rh, rw } = NewResponsive;

const styles = StyleSheet.create({
  veil: {
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'rgba(211, 211, 211, 0.7)',
  },
  card: {
    width: '80%',
    padding: rw(24),
    gap: rh(8),
    borderRadius: rw(16),
    backgroundColor: COLORS.primary.white,
  },
  title: {
    fontFamily: getFontByDirection('Bold', 'Bold'),
    fontSize: rf(18),
    textAlign: 'center',
    color: COLORS.text.t900,
  },
  body: {
    fontFamily: getFontByDirection('Regular', 'Regular'),
    fontSize: rf(16),
    textAlign: 'center',
    color: COLORS.text.t500,
  },
  button: { marginTop: rh(16) },
});

/** A pending forced update covers every other message, and the user can't get past it. */
function currentMessage({ appState }: RootState): ForceUpdateMessage | null | undefined {
  const { force_update, force_update_message, global_message } = appState;
  if (force_update !== true && !global_message) return undefined;
  return force_update_message ?? global_message;
}

const close = () => void store.dispatch(refresh());

/** The app-wide message: an error, or the order to update the app. */
export function GlobalMessage() {
  const message = useSelector(currentMessage);
  if (!message) return null;
  const { title, body, buttonTitle, goTo, goToParams } = message;
  const open = () => {
    const url = goToParams?.url ?? '';
    if (/^https?:/i.test(url)) Linking.openURL(url).catch(services.SentryManager.logError);
  };
  const isOrder = goTo === 'url';
  return (
    <TrivonaView
      accessibilityRole="alert"
      accessibilityViewIsModal
      style={[StyleSheet.absoluteFill, styles.veil]}
    >
      <TrivonaView style={styles.card}>
        <TrivonaText style={styles.title}>{title}</TrivonaText>
        <TrivonaText style={styles.body}>{body}</TrivonaText>
        <TrivonaTouchableOpacity
          buttonType="primary"
          buttonEffect="default"
          buttonText={isOrder ? buttonTitle : translate('global.message.close')}
          style={styles.button}
          onPress={isOrder ? open : close}
        />
      </TrivonaView>
    </TrivonaView>
  );
}
