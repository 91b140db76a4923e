/*
 * Holds the state and the actions of the challenge page, while ChallengePage only draws.
 * Membership isn't copied into state: it is worked out from the store on each render, and only the
 * open popup, the running request and the congratulation are local. A join goes through
 * joinChallenge and joinNow, then finishJoin ends it after a delay.
 */
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { ChallengeDetails } from '../../../api/records';
import { hasBegun, statusOf } from '../../../helpers/challenges';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { subscribeChallenge } from '../../../store/actions';
import { USER_CHALLENGE_STATUS, userChallengeStatus } from '../../../store/challenges';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { tellIfFailed } from '../../../store/tellFailure';
import type { RootState } from '../../../store/types';
import { useBackKey } from '../../../ui';
import { goBack } from '../../../widgets/screen/goBack';
import { tellMembersOnly } from '../../../widgets/tellMembersOnly';
import { useCalendarDay } from '../../../widgets/useCalendarDay';
import { leaveChallenge, standingOf } from '../frame';

/** Time to see the end of the congratulation before the page changes. */
const HAND_OVER_MS = 800;

type Popup = 'options' | 'leave' | 'terms' | 'questions';

export interface ChallengePageProps extends Pick<ScreenProps<'ChallengeDetails'>, 'navigation'> {
  challenge: ChallengeDetails;
  fromBanner?: boolean;
}

export function useChallengePage({ navigation, challenge, fromBanner }: ChallengePageProps) {
  // The challenge may begin or end while the page is open.
  useCalendarDay();
  // The result is dropped on purpose: the selector is here to render again when the subscriptions
  // change, so that statusOf and standingOf are asked anew.
  useSelector(({ challengesState }: RootState) => challengesState.user_subscriptions);
  const [popup, setPopup] = useState<Popup>();
  const [isJoining, setJoining] = useState(false);
  const [hasJoined, setJoined] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Cancels a pending finishJoin when the page goes, so it can't navigate afterwards.
  useEffect(() => () => clearTimeout(timer.current), []);

  const status = statusOf(challenge);
  const isIn = status === 'joined' || status === 'during';
  const { event } = services.FacebookManager;

  function close(): void {
    event('challenge_landing_page_close');
    goBack(navigation, fromBanner ? 2 : 1);
  }
  useBackKey(() => {
    close();
    // Reports the key as handled, since close() has already gone back.
    return true;
  });

  async function joinNow(): Promise<void> {
    setJoining(true);
    // Gives false after a failure, so the congratulation stays hidden and the button is ready
    // again.
    const isDone = await tellIfFailed(root.dispatch(subscribeChallenge(challenge)));
    setJoining(false);
    setJoined(isDone);
  }

  return {
    popup,
    open: (next: Popup) => setPopup(next),
    closePopup: () => setPopup(undefined),
    isIn,
    isJoining,
    hasJoined,
    hasStarted: hasBegun(challenge),
    banner: isIn ? standingOf(challenge.id) : undefined,
    /** Users with a partner can't leave: the partner manages their membership. */
    mayLeave: isIn && !State.isB2BUser(),
    close,
    showTerms(): void {
      event('challenge_landing_page_policies');
      setPopup('terms');
    },
    joinChallenge(loc: 'upper_button' | 'south_button'): void {
      event('challenge_join', { loc });
      // The order matters: a Velto user also counts as a B2B user, so with the checks swapped the
      // questions would be skipped.
      if (State.isVeltoUser()) setPopup('questions');
      else if (State.isPremiumUser() || State.isB2BUser() || challenge.info?.allow_free) void joinNow();
      else tellMembersOnly();
    },
    /** Called when the congratulation disappears. If the challenge is running, its home opens. */
    finishJoin(): void {
      // The status is read again inside the timer, because the one from the render may be out of
      // date by then. A membership that isn't accepted, or a challenge yet to begin, stays on this
      // page.
      timer.current = setTimeout(() => {
        setJoined(false);
        const isRunning =
          statusOf(challenge) === 'during' &&
          userChallengeStatus(challenge.id) === USER_CHALLENGE_STATUS.accepted;
        if (isRunning && navigation.isFocused())
          navigation.replace('ChallengeAccepted', { challengeDetails: challenge });
      }, HAND_OVER_MS);
    },
    leave: () => void leaveChallenge(navigation, challenge),
  };
}
