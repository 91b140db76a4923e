import { useSelector } from 'react-redux';
import { currentChallenges } from '../../../helpers/challenges';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { useLater } from '../../../widgets/useLater';

const loadStrip = async () => (await import('../../challenges')).ActiveChallenges;

function Strip() {
  const ActiveChallenges = useLater(loadStrip);
  return ActiveChallenges ? <ActiveChallenges /> : null;
}

/** The group challenges that the member has joined. Without any, their code isn't loaded. */
export function CurrentChallenges() {
  useSelector(({ challengesState }: RootState) => challengesState);
  return State.displayChallenges() && currentChallenges().length > 0 && <Strip />;
}
