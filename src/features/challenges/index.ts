export { CardsPager } from './cards/CardsPager';
export { ActiveChallenges } from './strips/ActiveChallenges';
export { ChallengeCard, useChallengeCards } from './strips/ChallengeCard';
export { JoinRamadanChallengeCard } from './strips/JoinRamadanChallengeCard';
