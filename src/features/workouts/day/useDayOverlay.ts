import { useSelector } from 'react-redux';
import { State } from '../../../store/state';
import type { SubRecord } from '../../../store/state/program';
import type { RootState } from '../../../store/types';

/** Id of the last program of the old kind. */
const LAST_OLD_PROGRAM = 179;

/** Whether the member's program can be rebuilt in the new form. */
export const isOldProgram = ({ program }: SubRecord): boolean =>
  typeof program?.id === 'number' && program.id <= LAST_OLD_PROGRAM && State.isPremiumUser();

export type DayOverlay = 'celebration' | 'newModes' | 'tour';

/** What is shown over the day. Only one thing at a time: the next one follows when it has closed. */
export function useDayOverlay(sub: SubRecord, isCelebrating: boolean): DayOverlay {
  const showsNewModes = useSelector(({ appState }: RootState) => appState.showNewWorkoutModesModal !== false);
  if (isCelebrating) return 'celebration';
  return showsNewModes && isOldProgram(sub) ? 'newModes' : 'tour';
}
