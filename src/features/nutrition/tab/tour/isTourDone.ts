import { State } from '../../../../store/state';

/** Whether the user has finished the tour, on this phone or another one. */
export const isTourDone = (): boolean =>
  Boolean(State.getNutrationTourStatus() || State.getUserInfo().nut_tour_done);
