import { useSelector } from 'react-redux';
import { userChallengeStatus } from '../../../store/challenges';
import { State } from '../../../store/state';
import { VeltoBannerCard } from './VeltoBannerCard';

/** The banner of the partner that sponsors the user. So far, only one partner has one. */
export function B2BBanners() {
  const status = useSelector(() => userChallengeStatus());
  return State.isVeltoUser() ? <VeltoBannerCard status={status} /> : null;
}
