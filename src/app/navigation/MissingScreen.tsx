import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { getFontByDirection, translate } from '../../i18n';
import { watchConnection } from '../../platform/network';
import { COLORS, NewResponsive, TrivonaText, TrivonaTouchableOpacity, TrivonaView } from '../../ui';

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

/** Instead of a screen whose code couldn't be loaded. Tries again by itself once the connection is back. */
export function MissingScreen({ onRetry }: { onRetry: () => void }) {
  const retry = useRef(onRetry);
  retry.current = onRetry;
  useEffect(() => {
    let wasConnected = true;
    return watchConnection((isConnected) => {
      if (isConnected && !wasConnected) retry.current();
      wasConnected = isConnected;
    });
  }, []);
  return (
    <TrivonaView style={styles.page}>
      <TrivonaText style={styles.title}>{translate('no.internet.connection.popup.title.text')}</TrivonaText>
      <TrivonaText style={styles.text}>{translate('internet.not.connected.desc.text', true)}</TrivonaText>
      <TrivonaTouchableOpacity
        buttonType="primary"
        buttonEffect="default"
        buttonText={translate('navigation.tryAgain', true)}
        style={styles.button}
        onPress={onRetry}
      />
    </TrivonaView>
  );
}
