export { ChallengeDetailsLayout } from './ChallengeDetailsLayout';
export { ChallengePrepationLayout } from './ChallengePrepationLayout';
export { ChallengeTaskCard } from './ChallengeTaskCard';
export { Faq } from './Faq';
export { Prizes } from './Prizes';
