import { State } from '../../../../store/state';

/** On this phone, or on another one of the user's. */
export const isTourDone = (): boolean =>
  Boolean(State.getNutrationTourStatus() || State.getUserInfo().nut_tour_done);
