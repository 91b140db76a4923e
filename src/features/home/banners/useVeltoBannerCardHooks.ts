/*
 * Maps the status of an application to one of four cards, each with its own picture, hidden flag
 * and action that sets the flag. The chosen card decides what a press does: the invitation opens
 * the popup, an accepted application leads to 'More', and the others do nothing. Starting from the
 * popup closes it and goes on to the questions.
 */
import { useNavigation } from '@react-navigation/native';
import { use, useState } from 'react';
import { useSelector } from 'react-redux';
import type { TextKey } from '../../../i18n';
import type { UserChallengeStatus } from '../../../store/challenges';
import {
  setIsUserSeenVeltoAcceptedChallengeBanner,
  setIsUserSeenVeltoChallengeBanner,
  setIsUserSeenVeltoPendingChallengeBanner,
  setIsUserSeenVeltoRejectedChallengeBanner,
} from '../../../store/globalActions';
import { root } from '../../../store/root';
import type { RootState } from '../../../store/types';
import { ThemeContext } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';

interface Card {
  /** The name of the pictures without the "AR" or "EN" at its end. */
  picture: 'veltoBanner' | 'veltoPendingBanner' | 'veltoAcceptedBanner' | 'veltoRejectedBanner';
  /** The text in the picture, for screen readers. */
  label?: TextKey;
  /**
   * Has to match setHidden: the card is hidden by reading this flag, so a setter for another one
   * would leave it on the screen after closing.
   */
  flag:
    | 'isVeltoBannerHidden'
    | 'isVeltoPendingBannerHidden'
    | 'isVeltoAcceptedBannerHidden'
    | 'isVeltoRejectedBannerHidden';
  setHidden: typeof setIsUserSeenVeltoChallengeBanner;
}

const INVITATION: Card = {
  picture: 'veltoBanner',
  flag: 'isVeltoBannerHidden',
  setHidden: setIsUserSeenVeltoChallengeBanner,
};

/**
 * The invitation isn't listed, because it stands for the lack of a known outcome.
 */
const CARDS: Partial<Record<UserChallengeStatus, Card>> = {
  pending: {
    picture: 'veltoPendingBanner',
    label: 'velto.banner.pending',
    flag: 'isVeltoPendingBannerHidden',
    setHidden: setIsUserSeenVeltoPendingChallengeBanner,
  },
  accepted: {
    picture: 'veltoAcceptedBanner',
    label: 'velto.banner.accepted',
    flag: 'isVeltoAcceptedBannerHidden',
    setHidden: setIsUserSeenVeltoAcceptedChallengeBanner,
  },
  rejected: {
    picture: 'veltoRejectedBanner',
    label: 'velto.banner.rejected',
    flag: 'isVeltoRejectedBannerHidden',
    setHidden: setIsUserSeenVeltoRejectedChallengeBanner,
  },
};

export function useVeltoBannerCardHooks(status: UserChallengeStatus | '') {
  const navigation = useNavigation();
  const { isRTL } = use(ThemeContext);
  const [isJoining, setJoining] = useState(false);
  // An empty status and one without an entry in CARDS both end at the invitation.
  const { picture, label, flag, setHidden } = (status && CARDS[status]) || INVITATION;
  // Reads only the current card's flag, so a pending card that was closed doesn't hide the
  // accepted one after it.
  const isHidden = useSelector(({ globalState }: RootState) => globalState[flag]);
  // Told by the picture and not by the status, so it also holds for a status that fell back to the
  // invitation. The popup is tied to it and can't stay open over another card.
  const isInvitation = picture === 'veltoBanner';
  return {
    isHidden,
    isInvitation,
    isJoining: isInvitation && isJoining,
    label,
    picture: IMAGES[`${picture}${isRTL ? 'AR' : 'EN'}`],
    /** Called when the card is pressed; undefined if it can't be. */
    open: isInvitation
      ? () => setJoining(true)
      : status === 'accepted'
        ? () => navigation.navigate('More')
        : undefined,
    close: () => void root.dispatch(setHidden(true)),
    stay: () => setJoining(false),
    // The local state outlives the navigation while the card stays mounted, so without the reset
    // the popup would still be open on return.
    join() {
      setJoining(false);
      navigation.navigate('VeltoChallengeQuestions', { fromBanner: true });
    },
  };
}
