import type { NavigationProp } from '@react-navigation/native';
import type { ChallengeDetails } from '../../../api/records';
import type { Routes } from '../../../runtime/routes';
import { unsubscribeChallenge } from '../../../store/actions';
import { root } from '../../../store/root';
import { tellIfFailed } from '../../../store/tellFailure';
import { resetTo } from '../../../widgets/screen/resetTo';

type ChallengeNavigation = Pick<NavigationProp<Routes>, 'getParent' | 'isFocused' | 'reset'>;

/** The pages of challenges also stand in a stack of their own, which doesn't know the tabs. */
function outermost(navigation: ChallengeNavigation): ChallengeNavigation {
  const parent = navigation.getParent();
  return parent ? outermost(parent) : navigation;
}

/** Once the service has confirmed it, nothing is left open of the challenge: the user stands on the tabs. */
export const leaveChallenge = (
  navigation: ChallengeNavigation,
  challenge: ChallengeDetails,
): Promise<boolean> =>
  tellIfFailed(
    root.dispatch(
      unsubscribeChallenge(challenge, () => {
        if (navigation.isFocused()) resetTo(outermost(navigation), 'Tabbed');
      }),
    ),
  );
