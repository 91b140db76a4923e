import { useSelector } from 'react-redux';
import { userChallengeStatus } from '../../../store/challenges';
import { State } from '../../../store/state';
import { VeltoBannerCard } from './VeltoBannerCard';

/** What partners tell the people whom they sponsor; so far, one of them does. */
export function B2BBanners() {
  const status = useSelector(() => userChallengeStatus());
  return State.isVeltoUser() ? <VeltoBannerCard status={status} /> : null;
}
