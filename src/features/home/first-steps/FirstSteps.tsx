/*
 * Chooses the list of first steps by membership and connects it to the home tab: both lists share
 * the welcome video and the request for step access, while skipping or finishing the free one sets
 * a flag there.
 */
import { useSelector } from 'react-redux';
import { State } from '../../../store/state';
import { useHome } from '../home';
import { showWelcome } from './firstSteps';
import { OnBoarding } from './OnBoarding';
import { OnBoardingFreeUser } from './OnBoardingFreeUser';

/** Shown to new users on the home tab instead of today's tasks. */
export function FirstSteps() {
  const home = useHome();
  const isBusy = useSelector(() => Boolean(State.getBusy2()));
  if (isBusy) return null;
  const welcome = () => showWelcome(home);
  if (State.isPremiumUser())
    return <OnBoarding showVideo={welcome} onPressEnableSteps={home.openPermissions} />;
  // Comes after the check for membership, so a sponsored user who is also a member still gets the
  // members' list.
  if (State.isPalmoraUser()) return null;
  return (
    <OnBoardingFreeUser
      showVideo={welcome}
      onPressEnableSteps={home.openPermissions}
      onSkip={() => home.setFlag('startListWalkthrough', true)}
      onFinishOnBoarding={() => home.setFlag('openFinalWelcomeMessage_freeUser', true)}
    />
  );
}
