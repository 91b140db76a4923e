import { createStack } from './createStack';
import { rootRoutes } from './routes';

export type FeedsPage =
  | 'Challenges'
  | 'ChallengeDetails'
  | 'ChallengeAccepted'
  | 'Leaderboard'
  | 'FeedsScreen'
  | 'FeedDetails'
  | 'AddFeedScreen'
  | 'AboutChallenge'
  | 'AnotherProfileScreen';

/** The pages of the group challenges and their posts, over the tabs. */
export const FeedsNavigator = createStack<FeedsPage>({
  Challenges: rootRoutes.Challenges,
  ChallengeDetails: rootRoutes.ChallengeDetails,
  ChallengeAccepted: rootRoutes.ChallengeAccepted,
  Leaderboard: rootRoutes.Leaderboard,
  FeedsScreen: rootRoutes.FeedsScreen,
  FeedDetails: rootRoutes.FeedDetails,
  AddFeedScreen: rootRoutes.AddFeedScreen,
  AboutChallenge: rootRoutes.AboutChallenge,
  AnotherProfileScreen: rootRoutes.AnotherProfileScreen,
});
