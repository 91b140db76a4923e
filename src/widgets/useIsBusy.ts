import { useSelector } from 'react-redux';
import { State } from '../store/state';

/** A load runs that shows a loader. */
export const useIsBusy = (): boolean => useSelector(() => Boolean(State.getBusy() || State.getBusy2()));
