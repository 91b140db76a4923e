import type { ChallengeDetails, FeedPost, MetricProgress, Notice } from '../../api/records';
import type { RankedLeaderBoard } from './ranks/rankRows';

declare global {
  namespace ReactNavigation {
    interface BodyRoutes {
      /** Uploads a body scan (Base64) for a challenge. */
      PrepareInBody:
        | { image: string; setInBodyUploaded: (isUploaded: boolean) => void; joinChallenge: () => void }
        | undefined;
    }
    interface RootParamList {
      /** The public profile of another user. */
      AnotherProfileScreen: { userId: number | string } | undefined;
      /** The home page of a challenge, for its members. `newFeed` is a post that was just stored. */
      ChallengeAccepted:
        | {
            challengeDetails: ChallengeDetails;
            progress?: MetricProgress;
            newFeed?: FeedPost;
            success?: boolean;
          }
        | undefined;
      /** Every challenge that the user can see. */
      Challenges: undefined;
      /** Describes a challenge that the user is in. */
      AboutChallenge: { challengeDetails: ChallengeDetails } | undefined;
      /**
       * Presents a challenge, and lets the user join it. `fromBanner`: it was opened on top of the partner's questions.
       */
      ChallengeDetails:
        | { challengeDetails: ChallengeDetails; fromBanner?: boolean; progress?: MetricProgress }
        | undefined;
      /** The prizes of the public figure's challenge, by country. */
      PrizesInformation: undefined;
      /** The partner operator's questions. Without `challengeDetails` they are for the first challenge. */
      VeltoChallengeQuestions: { fromBanner?: boolean; challengeDetails?: ChallengeDetails } | undefined;
      /** How points are earned in a challenge. */
      CalculatePoints: undefined;
      /** The members of a challenge by their points. */
      Leaderboard:
        | { leaderBoard: RankedLeaderBoard; challengeInbodyFrequency?: string; challengeId?: string }
        | undefined;
      /** The partner bank's questions for users who want to join its challenge. */
      PalmoraChallengeQuestions: undefined;
      /** A new post for a timeline. */
      AddFeedScreen: { timeline_id?: string } | undefined;
      /**
       * A post and its comments. `singleFeed` is the opener's own object; without it `currentNotification` names the
       * post.
       */
      FeedDetails:
        | {
            singleFeed?: FeedPost;
            currentNotification?: Partial<Notice>;
          }
        | undefined;
      /** A timeline on a page of its own. */
      FeedsScreen: { timeline_id?: string; newFeed?: FeedPost } | undefined;
    }
  }
}
