import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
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
import { WorkoutOnboardingStarter } from '../../../widgets/tour/WorkoutOnboardingStarter';
import { ChallengesStrip } from './ChallengesStrip';
import { OwnProfile } from './OwnProfile';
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
});

interface RowProps {
  text: string;
  onPress: () => void;
}

const Row = ({ text, onPress }: RowProps) => (
  <FadingButton style={styles.row} onPress={onPress}>
    <TrivonaText style={styles.text}>{text}</TrivonaText>
  </FadingButton>
);

/** The ways to the settings and to help. */
export function More({ navigation }: ScreenProps<'More'>) {
  const isGuest = useSelector(() => State.isUserGuest());
  return (
    <TrivonaScrollView style={styles.page} contentContainerStyle={styles.content}>
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {translate('trivona.tab.more')}
      </TrivonaText>
      <OwnProfile onPress={() => navigation.navigate('Profile')} />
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
        <Row text={translate('Profile.Settings.title')} onPress={() => navigation.navigate('Settings')} />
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
      </TrivonaView>
    </TrivonaScrollView>
  );
}
