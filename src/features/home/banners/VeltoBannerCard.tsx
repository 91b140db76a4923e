/*
 * Draws one card for the state of an application: the hook turns the status into a picture, a
 * label and actions, and the frame lays them out. Only the invitation has words and a button over
 * its picture, and there the button and the picture run the same action, which opens the popup.
 * The popup's open state is kept in the hook, which also decides where its start button leads.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import type { UserChallengeStatus } from '../../../store/challenges';
import {
  COLORS,
  letters,
  Responsive,
  ROOM_FOR_TAILS,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { BtnWithAccessory } from '../../../widgets/basics/BtnWithAccessory';
import { JoinQuestions } from '../../../widgets/popups/JoinQuestions';
import { ClosableBanner } from './ClosableBanner';
import { useVeltoBannerCardHooks } from './useVeltoBannerCardHooks';

const { rf, rh, rw } = Responsive;
const { alignStart } = typography();

/**
 * The block of words takes no touches itself (box-none), so a press beside the button reaches the
 * picture underneath.
 */
const styles = StyleSheet.create({
  card: { marginTop: rh(8) },
  words: {
    position: 'absolute',
    bottom: rh(16),
    start: rw(20),
    width: '55%',
    alignItems: 'flex-start',
    pointerEvents: 'box-none',
  },
  // On Android, texts catch touches whatever their own style says, so they are in a view that doesn't.
  passive: { pointerEvents: 'none' },
  // Small enough for two lines each above the button.
  title: {
    ...letters('Bold', 16, COLORS.primary.white),
    ...alignStart,
    lineHeight: rf(23),
    ...ROOM_FOR_TAILS,
  },
  subTitle: {
    ...letters('SemiBold', 13, COLORS.primary.white),
    ...alignStart,
    lineHeight: rf(19),
    ...ROOM_FOR_TAILS,
  },
  button: {
    width: 'auto',
    marginTop: rh(8),
    paddingHorizontal: rw(16),
    backgroundColor: COLORS.primary.white,
  },
});

/**
 * Passed to ClosableBanner as children, which makes the picture inaccessible to screen readers, so
 * this button has to carry the action too.
 */
const Invitation = ({ onPress }: { onPress?: () => void }) => (
  <TrivonaView style={styles.words}>
    <TrivonaView style={styles.passive}>
      <TrivonaText style={styles.title}>{translate('velto.challege.join', true)}</TrivonaText>
      <TrivonaText style={styles.subTitle}>{translate('velto.challege.joinSubTitle', true)}</TrivonaText>
    </TrivonaView>
    <BtnWithAccessory
      text={translate('velto.challege.JoinButtonTitle', true)}
      containerStyle={styles.button}
      onPress={onPress}
    />
  </TrivonaView>
);

/** Invites users to the partner's challenge, and later shows the state of their application. */
export function VeltoBannerCard({ status }: { status: UserChallengeStatus | '' }) {
  const card = useVeltoBannerCardHooks(status);
  // Comes after the hook, which has to run on every render. It leaves out the margin and the popup
  // as well as the picture.
  if (card.isHidden) return null;
  return (
    <TrivonaView style={styles.card}>
      <ClosableBanner
        picture={card.picture}
        label={card.label && translate(card.label)}
        closeSize={25}
        closeColor="#000"
        onPress={card.open}
        onClose={card.close}
      >
        {card.isInvitation && <Invitation onPress={card.open} />}
      </ClosableBanner>
      <JoinQuestions isOpen={card.isJoining} close={card.stay} onStart={card.join} />
    </TrivonaView>
  );
}
