import { useSelector } from 'react-redux';
import type { RootState } from '../../store/types';
import { Screen, type ScreenProps } from './Screen';

/** A `Screen` whose busy overlay comes and goes with the store's busy flags, without drawing the content anew. */
export function BusyScreen(props: ScreenProps) {
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.busy || appState.busy2));
  return <Screen {...props} active={props.active || isBusy} />;
}
