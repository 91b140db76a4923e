/*
 * Asks for a rating in a window, and leads good ratings to the store page and others to a feedback
 * text. The rating and the text live here, while `RatingStars` shows them and reports changes
 * back. The ways out meet in `end`, which resets the state and tells the caller. The caller then
 * has to turn `active` off, because nothing here hides the window.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { settings } from '../../api/settings';
import { translate } from '../../i18n';
import { device } from '../../platform/device';
import { openAddress } from '../../platform/links';
import { services } from '../../runtime/services';
import {
  AppColors,
  CloseButton,
  COLORS,
  Responsive,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  Window,
  WindowTitle,
} from '../../ui';
import { ActionBtn } from '../../ui/components/ActionBtn';
import { letters } from '../../ui/components/letters';
import { popupButton } from './popupButton';
import { RatingStars } from './RatingStars';

const { rh, rw } = Responsive;

/**
 * The card is 350 wide where there is room. In a window of 360, the padding of 12 on both sides
 * leaves 336, and `maxWidth` holds the card to that.
 */
const styles = StyleSheet.create({
  window: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  card: {
    width: 350,
    maxWidth: '100%',
    alignItems: 'center',
    paddingHorizontal: rw(20),
    paddingTop: rh(48),
    paddingBottom: rh(24),
    borderRadius: rw(24),
    backgroundColor: COLORS.primary.white,
  },
  close: {
    position: 'absolute',
    top: rw(16),
    start: rw(16),
    width: rw(32),
    height: rw(32),
    borderRadius: rw(16),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.gray.g100,
  },
  title: { ...letters('Bold', 20, COLORS.text.t900), textAlign: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: rw(6), marginTop: rh(4), marginBottom: rh(16) },
  text: { ...letters('Regular', 15, COLORS.text.t500), flexShrink: 1, textAlign: 'center' },
  please: { width: rw(22), height: rw(22) },
});

/** From this rating on the user is sent to the app store. Below it, the app asks for the reason. */
const GOOD = 4;

interface RateusProps {
  /**
   * False draws nothing but keeps the state, as the component itself stays mounted.
   */
  active?: boolean;
  /** Called once when the prompt ends, with the rating (0 to 5) and the feedback text. */
  closePopup?: (rating: number, userFeedback: string) => void;
}

/**
 * Asks the user to rate the app. It stays mounted, so only the first prompt after each start of the app begins with all
 * stars.
 */
export function Rateus({ active = false, closePopup }: RateusProps) {
  // Five stars belong to the first prompt alone, because `end` sets 0 for the following ones.
  const [rating, setRating] = useState(5);
  const [userFeedback, setUserFeedback] = useState('');

  // The result comes in as arguments, so the reset can't change what the caller gets. With 3 stars
  // and the text 'slow', the caller receives 3 and 'slow', while the next prompt starts with no
  // stars and no text.
  const end = (finalRating: number, text: string) => {
    setRating(0);
    setUserFeedback('');
    closePopup?.(finalRating, text);
  };
  // For the close button and the back key: a rating of 0 tells the caller that the user gave none,
  // even if stars were filled.
  const resetThenClose = () => end(0, '');
  const sendUserFeedback = () => end(rating, userFeedback);
  const openAppPageOnStore = () => {
    // Not awaited: the prompt ends at once, and a store page that fails to open is just logged.
    openAddress(settings.storePages[device.platform]).catch(services.SentryManager.logError);
    end(rating, userFeedback);
  };

  // Has to come after the hooks. It also unmounts `RatingStars`, whose field thus takes its
  // initial text anew at the next prompt.
  if (!active) return null;
  // Chooses both the words and the action of the button, so they can't disagree: 4 and 5 lead to
  // the store, 0 to 3 send the feedback.
  const isGood = rating >= GOOD;
  const title = translate('rateApp.title', true);
  return (
    <Window
      layer="rating"
      label={title}
      backdrop={AppColors.opacityBlack}
      style={styles.window}
      onBackKey={resetThenClose}
    >
      <TrivonaView style={styles.card}>
        <CloseButton
          size={rw(18)}
          color={COLORS.text.t500}
          hitSlop={8}
          style={styles.close}
          onPress={resetThenClose}
        />
        <WindowTitle style={styles.title}>{title}</WindowTitle>
        <TrivonaView style={styles.line}>
          <TrivonaText style={styles.text}>{translate('rateApp.text')}</TrivonaText>
          <TrivonaImage
            source={require('../../../assets/images/objects/please.webp')}
            style={styles.please}
          />
        </TrivonaView>
        <RatingStars
          rating={rating}
          userFeedback={userFeedback}
          getRating={setRating}
          getFeedback={setUserFeedback}
        />
        <ActionBtn
          text={translate(isGood ? 'rateApp.store' : 'rateApp.send', true)}
          style={popupButton}
          onPress={isGood ? openAppPageOnStore : sendUserFeedback}
        />
      </TrivonaView>
    </Window>
  );
}
