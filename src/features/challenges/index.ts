/** For the home tab of users whom the partner bank sponsors. */
export const loadBankCard = async () => (await import('./bank/PalmoraBannerCard')).PalmoraBannerCard;
export { CardsPager } from './cards/CardsPager';
export { ActiveChallenges } from './strips/ActiveChallenges';
export { ChallengeCard, useChallengeCards } from './strips/ChallengeCard';
export { JoinRamadanChallengeCard } from './strips/JoinRamadanChallengeCard';
