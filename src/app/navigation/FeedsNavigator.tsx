import { ComingPage } from './ComingPage';
import { createStack } from './createStack';

export type FeedsPage = 'Challenges' | 'ChallengeDetails';

/** The challenges and their timelines, over the tabs. */
export const FeedsNavigator = createStack<FeedsPage>({
  Challenges: ComingPage,
  ChallengeDetails: ComingPage,
});
