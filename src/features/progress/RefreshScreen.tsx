import { useSelector } from 'react-redux';
import type { RootState } from '../../store/types';
import { BusyScreen, type ScreenProps } from '../../widgets/screen';

/** Shows the refresh wheel while figures are loading, without rendering the content again. */
export function RefreshScreen(props: ScreenProps) {
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.isGoalTrackingBusy?.isBusy));
  return <BusyScreen {...props} refreshing={isBusy} />;
}
