import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import {
  ActionBtn,
  COLORS,
  letters,
  type PictureSource,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  useBackKey,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { resetTo } from '../../../widgets/screen';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  page: { flex: 1, padding: rw(24), backgroundColor: COLORS.primary.white },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: rh(12) },
  picture: { width: rw(135), height: rw(135) },
  title: { ...letters('Bold', 20, COLORS.text.t900), textAlign: 'center' },
  text: { ...letters('Regular', 15, COLORS.text.t500), textAlign: 'center' },
  exit: { minHeight: 52 },
});

/** Confirms that the account was deleted. The user is already signed out. */
export function ProfileDeletionConfirmation({ navigation }: ScreenProps<'ProfileDeletionConfirmation'>) {
  const exit = () => {
    services.FacebookManager.event('deletemyaccount');
    resetTo(navigation, 'Intro', { logout: true });
  };
  // There is nowhere to go back to.
  useBackKey(() => true);
  return (
    <TrivonaView style={styles.page}>
      <TrivonaView style={styles.centre}>
        <TrivonaImage
          source={IMAGES.profileDeletion as PictureSource}
          resizeMode="contain"
          style={styles.picture}
        />
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {translate('profile.deletion.confirmation.title.text')}
        </TrivonaText>
        <TrivonaText style={styles.text}>
          {translate('profile.deletion.confirmation.description.text', true)}
        </TrivonaText>
      </TrivonaView>
      <ActionBtn text={translate('profile.deletion.exit.button.text')} style={[styles.exit]} onPress={exit} />
    </TrivonaView>
  );
}
