import { useSelector } from 'react-redux';
import { NotificationBarController } from '../features/notices/NotificationBarController';
import { runtime } from '../runtime/values';
import { rateApp } from '../store/actions';
import { root } from '../store/root';
import type { RootState } from '../store/types';
import { GlobalModal } from '../widgets/popups/GlobalModal';
import { NoInternetConnection } from '../widgets/popups/NoInternetConnection';
import { OnlineStatus } from '../widgets/popups/OnlineStatus';
import { Rateus } from '../widgets/popups/Rateus';
import { navigationRef } from './navigation/navigationRef';
import { useIsCalm } from './useIsCalm';

/** Here news about the connection would only be in the way. */
const UNDISTURBED = ['Intro', 'Chat', 'Home', 'Element'];

const closeNoNetwork = () => void root.dispatch({ type: 'ShowNoNetwork', data: false });

function closeRate(rating: number, userFeedback: string): void {
  root.dispatch({ type: 'ShowRate', data: false });
  // No second prompt in this run, whatever becomes of the request.
  root.dispatch({ type: 'SetRate', data: true });
  void root.dispatch(rating > 0 ? rateApp(rating, userFeedback) : rateApp(-1, ''));
}

/** What the app itself says, over and above the screens. */
export function RootPopups({ route }: { route?: string }) {
  const isConnected = useSelector(({ network }: RootState) => network.isConnected);
  const hasMessage = useSelector(({ appState }: RootState) => Boolean(appState.global_message));
  const isUpdateForced = useSelector(({ appState }: RootState) => Boolean(appState.force_update));
  const needsNetwork = useSelector(({ appState }: RootState) => Boolean(appState.show_nonetwork));
  const isRatingDue = useSelector(({ appState }: RootState) => Boolean(appState.show_rate));
  // A workout ends with one thing at a time: its questions, the celebration, the rating, and then what it has earned.
  const isCalm = useIsCalm(route);
  // Read anew with each drawing, as well as with each change of the store: nothing tells when the day is over.
  const asksForRating = useSelector(
    ({ appState }: RootState) => Boolean(appState.show_rate) && !runtime.endingDay,
  );
  return (
    <>
      {route && !UNDISTURBED.includes(route) && <OnlineStatus isConnected={isConnected} />}
      <NotificationBarController navigation={navigationRef} isHeld={isRatingDue || !isCalm} />
      <GlobalModal active={hasMessage && !isUpdateForced} />
      <GlobalModal active={isUpdateForced} layer="update" />
      <NoInternetConnection isVisible={needsNetwork} onPress={closeNoNetwork} />
      <Rateus active={asksForRating} closePopup={closeRate} />
    </>
  );
}
