import { useIsBusy } from '../useIsBusy';
import { Screen, type ScreenProps } from './Screen';

/** A `Screen` whose busy overlay comes and goes with the store's busy flags, without drawing the content anew. */
export function BusyScreen(props: ScreenProps) {
  const isBusy = useIsBusy();
  return <Screen {...props} active={props.active || isBusy} />;
}
