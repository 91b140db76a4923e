/*
 * Lays out a popup of the service from top to bottom: picture, main text with the logo, second
 * text, pill and button. What closing and accepting do is decided by the parent through two
 * callbacks.
 */
import { StyleSheet } from 'react-native';
import type { ServerPopup } from '../../../api/records';
import {
  ActionBtn,
  AppColors,
  COLORS,
  ImageWithCaching,
  letters,
  PopupContainer,
  Responsive,
  TrivonaText,
  TrivonaView,
  WindowTitle,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';

const { rh, rw } = Responsive;

/**
 * Shared by the drawn gift and the loaded image, so the texts below start at the same height with
 * either.
 */
const PICTURE = { width: rw(148), height: rh(156) };

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: rh(12),
    paddingHorizontal: rw(24),
    paddingTop: rh(32),
    paddingBottom: rh(24),
  },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(8),
  },
  main: { ...letters('Bold', 19, AppColors.semiBlack), flexShrink: 1, textAlign: 'center' },
  second: { ...letters('Regular', 15, AppColors.dimGray), textAlign: 'center' },
  pill: {
    paddingHorizontal: rw(16),
    paddingVertical: rh(6),
    borderRadius: rw(20),
    backgroundColor: COLORS.green.g50,
  },
  pillText: { ...letters('SemiBold', 13, COLORS.green.g700), textAlign: 'center' },
  button: { alignSelf: 'stretch', minHeight: 44, marginTop: rh(8) },
});

/**
 * With `rel`, `image` is a name and not a source: `giftBoxOpened` picks one drawing, and any other
 * value, even a missing one, picks the closed box. Otherwise `image` is the source itself, and
 * without it no room is kept for a picture.
 */
function Picture({ image, img_type }: ServerPopup) {
  if (img_type === 'rel') {
    const Gift = image === 'giftBoxOpened' ? SVG.GiftGotSVG : SVG.GiftBoxClosedSVG;
    return <Gift {...PICTURE} />;
  }
  return image ? (
    <ImageWithCaching withoutDefault source={image} resizeMode="contain" style={PICTURE} />
  ) : null;
}

interface InvitationProps {
  /**
   * Only an explicit `false` in `main_logo` hides the logo; a popup without that field shows it.
   */
  popup: ServerPopup;
  /**
   * The container is told to show at all times, so the popup goes away only when the parent stops
   * rendering it in answer to this call.
   */
  onClose: () => void;
  onPress: () => void;
}

/** Asks the user to invite friends. */
export const Invitation = ({ popup, onClose, onPress }: InvitationProps) => (
  <PopupContainer
    withCorner
    show
    maxHeight="90%"
    togglePopup={onClose}
    contentContainerStyle={styles.content}
  >
    <Picture {...popup} />
    <TrivonaView style={styles.line}>
      <WindowTitle style={styles.main}>{popup.main_text}</WindowTitle>
      {popup.main_logo !== false && <SVG.TrivonaPlusLogoSVG width={rw(72)} height={rh(24)} />}
    </TrivonaView>
    {Boolean(popup.second_text) && <TrivonaText style={styles.second}>{popup.second_text}</TrivonaText>}
    {Boolean(popup.sub_text) && (
      <TrivonaView style={styles.pill}>
        <TrivonaText style={styles.pillText}>{popup.sub_text}</TrivonaText>
      </TrivonaView>
    )}
    {Boolean(popup.action_text) && (
      <ActionBtn text={popup.action_text} style={[styles.button]} onPress={onPress} />
    )}
  </PopupContainer>
);
