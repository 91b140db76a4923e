/*
 * Draws the entry to the rewards for inviting friends and connects it to the popup that explains
 * them. The type decides both the look and, through the hook, which event is recorded. A press
 * goes to the hook, which either turns on isExplaining, so that the popup shows, or opens the
 * rewards at once. The popup's button leads back to the hook's confirm.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import { isLoyaltyOffered } from '../../../services/loyalty/countries';
import { State } from '../../../store/state';
import {
  CloseButton,
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { HeaderIcon } from '../../../widgets/screen/HeaderIcon';
import { GameBallInformationPopup } from './GameBallInformationPopup';
import { type GameBallBannerType, useGameBallBannerHook } from './useGameBallBannerHook';

const { rh, rw } = Responsive;
const { alignStart } = typography();

/**
 * The card's height follows from its width: 350 wide gives 350 / 2.5 = 140 high. The picture fills
 * the card and is clipped at the rounded corners by the hidden overflow. `end` keeps the close
 * button at the trailing edge in both layout directions.
 */
const styles = StyleSheet.create({
  card: { width: '100%', aspectRatio: 2.5, borderRadius: rw(12), overflow: 'hidden' },
  picture: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  words: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: rw(8), paddingHorizontal: rw(16) },
  title: { ...letters('Bold', 18, COLORS.primary.white), ...alignStart },
  subTitle: { ...letters('SemiBold', 14, COLORS.primary.white), ...alignStart },
  close: { position: 'absolute', top: rh(8), end: rw(8), padding: 4 },
});

/** For each place, the picture for right-to-left and the one for left-to-right layouts. */
const PICTURES = {
  EG: {
    checkList: [IMAGES.GameBallBannerV1EgAr, IMAGES.GameBallBannerV1EgEn],
    more: [IMAGES.GameBallBannerV2EgAr, IMAGES.GameBallBannerV2EgEn],
  },
  SA: {
    checkList: [IMAGES.GameBallBannerV1KSAAr, IMAGES.GameBallBannerV1KSAEn],
    more: [IMAGES.GameBallBannerV2KSAAr, IMAGES.GameBallBannerV2KSAEn],
  },
};

/**
 * 'gift' is left out because it is drawn as a header icon and has no pictures.
 */
interface CardProps {
  type: 'checkList' | 'more';
  onPress: () => void;
  onClose?: () => void;
}

/**
 * The order of the children matters: the picture lies at the bottom, the pressable words cover it,
 * and the close button comes last so that it gets its own presses.
 */
function Card({ type, onPress, onClose }: CardProps) {
  const { isRTL, common } = use(ThemeContext);
  // Any country but SA, also an unknown one, falls back to EG, so the lookup in PICTURES finds an
  // entry. For SA, 'more' and a left-to-right layout it yields GameBallBannerV2KSAEn.
  const country = State.getStartUpProperty('ipcountry') === 'SA' ? 'SA' : 'EG';
  return (
    <TrivonaView style={styles.card}>
      <TrivonaImage
        source={PICTURES[country][type][isRTL ? 0 : 1]}
        resizeMode="cover"
        style={styles.picture}
      />
      <FadingButton style={styles.words} onPress={onPress}>
        <TrivonaView>
          <TrivonaText style={styles.title}>
            {translate('gameBall.bannerAnnouncement.title', true)}
          </TrivonaText>
          <TrivonaText style={styles.subTitle}>
            {translate('gameBall.bannerAnnouncement.subTitle', true)}
          </TrivonaText>
        </TrivonaView>
        {type === 'more' && (
          <SVG.ArrowLeftIcon
            width={rw(20)}
            height={rw(20)}
            stroke={COLORS.primary.white}
            style={common.reverse}
          />
        )}
      </FadingButton>
      {type === 'checkList' && (
        <CloseButton
          size={rw(18)}
          color={COLORS.primary.white}
          hitSlop={12}
          style={styles.close}
          onPress={onClose}
        />
      )}
    </TrivonaView>
  );
}

interface GameBallBannerProps {
  type: GameBallBannerType;
  /**
   * Called by the close button, which only the 'checkList' card has. The banner doesn't remember
   * being closed, so the parent has to remove it.
   */
  onClose?: () => void;
}

/**
 * Opens the rewards for inviting friends: a card, or an icon in the header. Hidden where the loyalty scheme isn't
 * offered.
 */
export function GameBallBanner({ type, onClose }: GameBallBannerProps) {
  // Both hooks must run before the early return, because React needs the same hooks in the same
  // order on each render. Returning null takes the popup away together with the entry.
  const isOffered = useSelector(isLoyaltyOffered);
  const { press, confirm, isExplaining } = useGameBallBannerHook(type);
  if (!isOffered) return null;
  return (
    <>
      {type === 'gift' ? (
        <HeaderIcon
          icon="GiftIconGameBall"
          label={translate('gameBall.bannerAnnouncement.title', true)}
          onPress={press}
        />
      ) : (
        <Card type={type} onPress={press} onClose={onClose} />
      )}
      <GameBallInformationPopup show={isExplaining} onSubmit={confirm} />
    </>
  );
}
