import { useSelector } from 'react-redux';
import { State } from '../store/state';

/** Whether a load is running that shows a loading indicator. */
export const useIsBusy = (): boolean => useSelector(() => Boolean(State.getBusy() || State.getBusy2()));
