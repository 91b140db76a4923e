import type { ScreenProps } from '../../../runtime/routes';
import { MissingChallenge } from '../frame';
import { ChallengePage } from './ChallengePage';

/** Presents a challenge, and lets the user join it, invite to it and leave it. */
export const ChallengeDetails = ({ navigation, route: { params } }: ScreenProps<'ChallengeDetails'>) =>
  params?.challengeDetails ? (
    <ChallengePage
      navigation={navigation}
      challenge={params.challengeDetails}
      fromBanner={params.fromBanner}
    />
  ) : (
    <MissingChallenge navigation={navigation} />
  );
