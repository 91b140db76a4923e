/*
 * Draws a card with a title, a subtitle, a pill that looks like a button, and a picture. The pill
 * is a plain view: a press anywhere on the card reaches the one TrivonaPressable, which calls
 * onSendInvitationPress. Sharing and its event are left to the parent.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  AppColors,
  COLORS,
  letters,
  Responsive,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';

const { rh, rw } = Responsive;

/**
 * The card hides its overflow so that the picture is cut at the rounded corners. The words take
 * the width that the picture leaves, through flex: 1. The pill scales with the screen but never
 * falls below 34: if rh(38) came to 30, it would be 34 high, and at 40 it would stay 40.
 */
const styles = StyleSheet.create({
  section: {
    padding: rw(20),
    borderTopWidth: 8,
    borderTopColor: COLORS.gray.g100,
    backgroundColor: COLORS.primary.white,
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: rw(16),
    backgroundColor: COLORS.orange.o50,
  },
  pressed: { opacity: 0.8 },
  words: { flex: 1, alignItems: 'flex-start', padding: rw(16) },
  title: { ...letters('Bold', 16, COLORS.text.t900), textAlign: 'left' },
  subTitle: { ...letters('Regular', 13, COLORS.text.t500), textAlign: 'left' },
  pill: {
    justifyContent: 'center',
    height: Math.max(rh(38), 34),
    marginTop: rh(12),
    paddingHorizontal: rw(20),
    borderRadius: rw(20),
    backgroundColor: AppColors.pumpkinOrange,
  },
  pillText: letters('Bold', 14, COLORS.primary.white),
  picture: { alignSelf: 'flex-end', width: rw(120), height: rw(120) },
});

/** Asks the user to invite friends. The whole card is the button. */
export const InvitationCard = ({ onSendInvitationPress }: { onSendInvitationPress: () => void }) => (
  <TrivonaView style={styles.section}>
    <TrivonaPressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      onPress={onSendInvitationPress}
    >
      <TrivonaView style={styles.words}>
        <TrivonaText style={styles.title}>{translate('challenge.invite.title', true)}</TrivonaText>
        <TrivonaText style={styles.subTitle}>{translate('challenge.invite.subTitle', true)}</TrivonaText>
        <TrivonaView style={styles.pill}>
          <TrivonaText style={styles.pillText}>{translate('Profile.sendInvitationTrivonaPlus')}</TrivonaText>
        </TrivonaView>
      </TrivonaView>
      <TrivonaImage
        source={IMAGES.InvitationBackground as number}
        resizeMode="contain"
        style={styles.picture}
      />
    </TrivonaPressable>
  </TrivonaView>
);
