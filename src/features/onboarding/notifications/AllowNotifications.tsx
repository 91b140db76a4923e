import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { currentAppState, watchAppState } from '../../../platform/appState';
import { device } from '../../../platform/device';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { localNotificationsManagerInstance as permission } from '../../../services/messaging/LocalNotificationsManager';
import { State } from '../../../store/state';
import { COLORS, letters, Responsive, TrivonaText, TrivonaTouchableOpacity, TrivonaView } from '../../../ui';
import { Screen } from '../../../widgets/screen';
import { nextScreen } from '../nextScreen';
import { SampleNotification } from './SampleNotification';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.primary.white },
  content: { flex: 1, paddingHorizontal: rw(8), paddingTop: rh(32), paddingBottom: rh(16), gap: rh(16) },
  title: { ...letters('Bold', 24, COLORS.text.t900), textAlign: 'center' },
  text: { ...letters('Regular', 17, COLORS.text.t700), textAlign: 'center' },
  button: { minHeight: 52, paddingVertical: 8 },
  link: { minHeight: 48, paddingVertical: 8, marginTop: 4 },
});

const record = (type: 'enable' | 'later') =>
  services.FacebookManager.event('onboardingnotifications', { type });

/** Asks for permission to send notifications, once a trainer was found. */
export function AllowNotifications({ navigation }: ScreenProps<'AllowNotifications'>) {
  const hasLeft = useRef(false);

  /** `later`: the permission is still missing, and the quiz shall not ask for it again. */
  const goOn = (later: boolean) => {
    // The answer and the return to the app both report a granted permission.
    if (hasLeft.current) return;
    hasLeft.current = true;
    const profile = State.getTrainerOfUser() ?? undefined;
    navigation.replace(nextScreen(), { profile, allowNotificationPermissionLater: later });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: one listener for as long as the screen is mounted
  useEffect(() => {
    hasLeft.current = false;
    const endWatch = watchAppState(currentAppState(), {
      onReturn: () => void permission.checkNotificationsPermission({ onGranted: () => goOn(false) }),
    });
    return () => {
      // The user may answer the system's dialog after leaving this screen.
      hasLeft.current = true;
      endWatch();
    };
  }, []);

  const allow = async () => {
    record('enable');
    await permission.checkAndRequestNotificationsPermission({
      onGranted: () => goOn(false),
      onDenied: () => goOn(true),
    });
    // The app can't open the browser's settings, so there is no return to wait for.
    if (device.isBrowser) goOn(true);
  };

  const skip = () => {
    record('later');
    goOn(true);
  };

  return (
    <Screen withHeader={false} useScrollView={false} style={styles.screen}>
      <TrivonaView style={styles.content}>
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {translate('allow.notifications.title', true)}
        </TrivonaText>
        <SampleNotification />
        <TrivonaText style={styles.text}>{translate('allow.notifications.desc', true)}</TrivonaText>
        <TrivonaView>
          <TrivonaTouchableOpacity
            buttonType="primary"
            buttonEffect="default"
            buttonText={translate('allow.notifications.allow.btn.text')}
            style={styles.button}
            onPress={allow}
          />
          <TrivonaTouchableOpacity
            buttonType="link"
            buttonEffect="blacked"
            buttonText={translate('allow.notifications.later.btn.text')}
            style={styles.link}
            onPress={skip}
          />
        </TrivonaView>
      </TrivonaView>
    </Screen>
  );
}
