import type { ChallengeDetails } from '../../../api/records';
import { currentChallenges, eachOnce, isOver } from '../../../helpers/challenges';
import type { TextKey } from '../../../i18n/keys';
import { date } from '../../../platform/dates';
import { State } from '../../../store/state';

const isToCome = ({ info }: ChallengeDetails) =>
  date(info?.details?.period?.from ?? Date.now()).valueOf() > Date.now();

interface Section {
  title: TextKey;
  challenges: ChallengeDetails[];
}

/** All that the user can see, as of now. */
export function challengeSections(): Section[] {
  const { challenges, subscriptionsChallenges } = State.getChallengesState();
  const offered = eachOnce(challenges);
  return [
    { title: 'Challenges.mine', challenges: currentChallenges() },
    { title: 'Challenges.running', challenges: offered.filter((challenge) => !isToCome(challenge)) },
    { title: 'Challenges.upcoming', challenges: offered.filter(isToCome) },
    { title: 'Challenges.previous', challenges: eachOnce(subscriptionsChallenges).filter(isOver) },
  ];
}
