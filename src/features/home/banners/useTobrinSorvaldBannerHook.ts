/*
 * Supplies the challenge banner with its picture and its actions, using two flags in the store.
 * Opening sets the seen flag, which makes the close action appear on the next render; closing sets
 * the hidden flag, which makes Banners choose again and drop the banner.
 */
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { useSelector } from 'react-redux';
import { services } from '../../../runtime/services';
import { CHALLENGE_KEYS } from '../../../store/challengeKeys';
import {
  setIsHiddenTobrinChallengeBanner,
  setIsUserSeenTobrinChallengeBanner,
} from '../../../store/globalActions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { ThemeContext } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';

/**
 * Reads the store when the banner is pressed, not when it is drawn. Missing lists count as empty,
 * the first match wins, and without one the result is undefined, which sends the user to 'More'.
 */
function findChallenge() {
  const { challenges, subscriptionsChallenges } = root.state.challengesState;
  return [...(challenges ?? []), ...(subscriptionsChallenges ?? [])].find(
    ({ info }) => info?.challenge_key === CHALLENGE_KEYS.h_challenge,
  );
}

export function useTobrinSorvaldBannerHook() {
  const navigation = useNavigation();
  const { isRTL } = use(ThemeContext);
  const isSeen = useSelector(({ globalState }: RootState) => globalState.isUserSeenTobrinChallengeBanner);
  // Any other value, or none, gives the male picture. A female user with a right-to-left layout
  // gets TobrinChallengeFemaleAr.
  const gender = State.getUserGender() === 'female' ? 'Female' : 'Male';
  return {
    picture: IMAGES[`TobrinChallenge${gender}${isRTL ? 'Ar' : 'En'}`],
    open() {
      services.FacebookManager.event('challenge_home_banner');
      // Set before the challenge is looked up, so the banner can be closed later even if there was
      // no challenge to show.
      if (!isSeen) root.dispatch(setIsUserSeenTobrinChallengeBanner(true));
      const challengeDetails = findChallenge();
      if (!challengeDetails) navigation.navigate('More');
      else
        navigation.navigate('FeedsNavigator', { screen: 'ChallengeDetails', params: { challengeDetails } });
    },
    /** undefined until the user has opened the banner: before that, it can't be closed. */
    close: isSeen
      ? () => {
          services.FacebookManager.event('challenge_close_home_banner');
          root.dispatch(setIsHiddenTobrinChallengeBanner(true));
        }
      : undefined,
  };
}
