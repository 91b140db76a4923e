import type { ChallengeDetails } from '../../../api/records';
import { currentChallenges, eachOnce, hasBegun, isOver } from '../../../helpers/challenges';
import type { TextKey } from '../../../i18n/keys';
import { State } from '../../../store/state';

interface Section {
  title: TextKey;
  challenges: ChallengeDetails[];
}

export function challengeSections(): Section[] {
  const { challenges, subscriptionsChallenges } = State.getChallengesState();
  const offered = eachOnce(challenges);
  return [
    { title: 'Challenges.mine', challenges: currentChallenges() },
    { title: 'Challenges.running', challenges: offered.filter(hasBegun) },
    { title: 'Challenges.upcoming', challenges: offered.filter((challenge) => !hasBegun(challenge)) },
    { title: 'Challenges.previous', challenges: eachOnce(subscriptionsChallenges).filter(isOver) },
  ];
}
