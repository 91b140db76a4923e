import type { NavigationProp } from '@react-navigation/native';
import type { ChallengeDetails } from '../../../api/records';
import type { Routes } from '../../../runtime/routes';
import { unsubscribeChallenge } from '../../../store/actions';
import { root } from '../../../store/root';
import { tellIfFailed } from '../../../store/tellFailure';
import { resetTo } from '../../../widgets/screen/resetTo';

type ChallengeNavigation = Pick<NavigationProp<Routes>, 'getParent' | 'isFocused' | 'reset'>;

/** Challenge pages may be in a nested navigator that doesn't know the tabs. */
function outermost(navigation: ChallengeNavigation): ChallengeNavigation {
  const parent = navigation.getParent();
  return parent ? outermost(parent) : navigation;
}

/** When the service has confirmed it, all pages of the challenge are closed and the tabs appear. */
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
