import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { NotificationBarController } from '../features/notices/NotificationBarController';
import { runtime } from '../runtime/values';
import { rateApp } from '../store/actions';
import { root } from '../store/root';
import type { RootState } from '../store/types';
import { noteWorkout } from '../store/workoutElsewhere';
import { GlobalModal } from '../widgets/popups/GlobalModal';
import { NoInternetConnection } from '../widgets/popups/NoInternetConnection';
import { OnlineStatus } from '../widgets/popups/OnlineStatus';
import { Rateus } from '../widgets/popups/Rateus';
import { allowLeaving } from './endedSignIn';
import { navigationRef } from './navigation/navigationRef';
import { useIsCalm } from './useIsCalm';

/** Screens on which messages about the connection would only disturb. */
const UNDISTURBED = ['Intro', 'Chat', 'Home', 'Element'];

const closeNoNetwork = () => void root.dispatch({ type: 'ShowNoNetwork', data: false });

function closeRate(rating: number, userFeedback: string): void {
  root.dispatch({ type: 'ShowRate', data: false });
  // Not asked again in this run of the app, even if the request fails.
  root.dispatch({ type: 'SetRate', data: true });
  void root.dispatch(rating > 0 ? rateApp(rating, userFeedback) : rateApp(-1, ''));
}

/** The app's own popups, which can appear over any screen. */
export function RootPopups({ route }: { route?: string }) {
  const isConnected = useSelector(({ network }: RootState) => network.isConnected);
  const hasMessage = useSelector(({ appState }: RootState) => Boolean(appState.global_message));
  const isUpdateForced = useSelector(({ appState }: RootState) => Boolean(appState.force_update));
  const needsNetwork = useSelector(({ appState }: RootState) => Boolean(appState.show_nonetwork));
  const isRatingDue = useSelector(({ appState }: RootState) => Boolean(appState.show_rate));
  // After a workout its questions, the celebration, the rating and the rewards are shown one after the other.
  const isCalm = useIsCalm(route);
  // After the rating, the end of the intro week may be celebrated.
  const mayNotify = useIsCalm(route, isRatingDue);
  // `Home` is the splash, which opens the first screen by itself.
  const mayLeave = isCalm && route !== undefined && route !== 'Home';
  useEffect(() => (isCalm ? undefined : noteWorkout()), [isCalm]);
  useEffect(() => allowLeaving(mayLeave), [mayLeave]);
  // Also read again at each render, since a change of `endingDay` notifies no component.
  const asksForRating = useSelector(
    ({ appState }: RootState) => Boolean(appState.show_rate) && !runtime.endingDay,
  );
  return (
    <>
      {route && !UNDISTURBED.includes(route) && <OnlineStatus isConnected={isConnected} />}
      <NotificationBarController navigation={navigationRef} isHeld={!mayNotify} />
      <GlobalModal active={hasMessage && !isUpdateForced} />
      <GlobalModal active={isUpdateForced} layer="update" />
      <NoInternetConnection isVisible={needsNetwork} onPress={closeNoNetwork} />
      <Rateus active={asksForRating} closePopup={closeRate} />
    </>
  );
}
