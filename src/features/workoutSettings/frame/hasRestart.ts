import { State } from '../../../store/state';

/** Ids of the programs without an intro week. */
const WITHOUT_INTRO = [181, 220];

/** Whether the program can begin again with its intro week. */
export const hasRestart = (): boolean =>
  !State.isIntroProgram() && !WITHOUT_INTRO.includes(Number(State.getProgramId()));
