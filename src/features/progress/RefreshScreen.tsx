import { useSelector } from 'react-redux';
import type { RootState } from '../../store/types';
import { BusyScreen, type ScreenProps } from '../../widgets/screen';

/** Its wheel turns while figures are loaded, without drawing the content anew. */
export function RefreshScreen(props: ScreenProps) {
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.isGoalTrackingBusy?.isBusy));
  return <BusyScreen {...props} refreshing={isBusy} />;
}
