import { StyleSheet } from 'react-native';
import { translate } from '../../i18n';
import { State } from '../../store/state';
import {
  ActionBtn,
  CenteredPopup,
  COLORS,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
} from '../../ui';
import { IMAGES } from '../../ui/assets/IMAGES';

const { rh, rw } = Responsive;
const DISC = rw(112);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: rh(16) },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: COLORS.orange.o50,
  },
  picture: { width: rw(64), height: rw(64) },
  title: { ...letters('Bold', 20, COLORS.text.t900), textAlign: 'center' },
  label: {
    paddingHorizontal: rw(16),
    paddingVertical: rh(8),
    borderRadius: rw(20),
    backgroundColor: COLORS.green.g50,
  },
  text: { ...letters('SemiBold', 14, COLORS.green.g700), textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});

interface InvitedPopupProps {
  visible: boolean;
  togglePopup: () => void;
}

/** Welcomes a user who has come by a friend's invitation. */
export const InvitedPopup = ({ visible, togglePopup }: InvitedPopupProps) => (
  <CenteredPopup
    visible={visible}
    label={translate('Landing.invited.popup.title', true)}
    togglePopup={togglePopup}
  >
    <TrivonaView style={styles.content}>
      <TrivonaView style={styles.disc}>
        <TrivonaImage source={IMAGES.popper} resizeMode="contain" style={styles.picture} />
      </TrivonaView>
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {translate('Landing.invited.popup.title', true)}
      </TrivonaText>
      <TrivonaView style={styles.label}>
        <TrivonaText style={styles.text}>
          {[
            translate('Landing.invited.popup.invite.text'),
            State.getInviteFriendName(),
            translate('Landing.invited.popup.trivona.invite.text'),
          ].join(' ')}
        </TrivonaText>
      </TrivonaView>
      <ActionBtn
        text={translate('Landing.invited.popup.button.text')}
        style={styles.button}
        onPress={togglePopup}
      />
    </TrivonaView>
  </CenteredPopup>
);
