import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { signOutLocally } from '../../../services/signOutLocally';
import { State } from '../../../store/state';
import {
  COLORS,
  letters,
  Responsive,
  TrivonaScrollView,
  TrivonaText,
  TrivonaTouchableOpacity,
  TrivonaView,
  typography,
} from '../../../ui';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { resetTo } from '../../../widgets/screen';
import { WorkoutOnboardingStarter } from '../../../widgets/tour/WorkoutOnboardingStarter';
import { ChallengesStrip } from './ChallengesStrip';
import { QuickWorkouts } from './QuickWorkouts';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.gray.g50 },
  content: { padding: rw(16), gap: rh(16) },
  wide: { marginHorizontal: -rw(16) },
  title: { ...letters('Bold', 22, COLORS.text.t900), ...typography().alignStart },
  rows: { borderRadius: rw(16), overflow: 'hidden', backgroundColor: COLORS.primary.white },
  row: { minHeight: 52, justifyContent: 'center', paddingHorizontal: rw(16) },
  text: { ...letters('SemiBold', 16, COLORS.text.t900), ...typography().alignStart },
  signOut: { color: COLORS.red.r600 },
});

interface RowProps {
  text: string;
  onPress: () => void;
  isLeaving?: boolean;
}

const Row = ({ text, onPress, isLeaving }: RowProps) => (
  <FadingButton style={styles.row} onPress={onPress}>
    <TrivonaText style={[styles.text, isLeaving && styles.signOut]}>{text}</TrivonaText>
  </FadingButton>
);

/** The ways to help and out of the account. The settings will join them. */
export function More({ navigation }: ScreenProps<'More'>) {
  const isGuest = useSelector(() => State.isUserGuest());
  const signOut = () =>
    signOutLocally().then(() => {
      const stack = navigation.getParent();
      if (stack) resetTo(stack, 'Intro', { logout: true });
    }, services.SentryManager.logError);
  return (
    <TrivonaScrollView style={styles.page} contentContainerStyle={styles.content}>
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {translate('trivona.tab.more')}
      </TrivonaText>
      {isGuest && (
        <TrivonaTouchableOpacity
          buttonType="primary"
          buttonEffect="default"
          buttonText={translate('guestSignup.title')}
          onPress={() =>
            navigation.navigate('GuestSignup', { withBackIcon: true, onSignup: () => undefined })
          }
        />
      )}
      <ChallengesStrip style={styles.wide} />
      <WorkoutOnboardingStarter />
      <QuickWorkouts style={styles.wide} />
      <TrivonaView style={styles.rows}>
        <Row
          text={translate('common.questions.text')}
          onPress={() =>
            navigation.navigate('FAQ', { type: 'common', title: translate('common.questions.text') })
          }
        />
        <Row
          text={translate('Profile.ContactSupport.title')}
          onPress={() => navigation.navigate('ContactSupport')}
        />
        <Row isLeaving text={translate('more.signOut')} onPress={signOut} />
      </TrivonaView>
    </TrivonaScrollView>
  );
}
