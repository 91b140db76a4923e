import type { NamedFields, User } from '../../api/records';
import type { HeldInfo } from '../heldInfo';
import { State } from '../state';
import type { Dispatch } from '../types';

let saves = 0;
/** For each field, the number of the save that changed it last. */
const lastSaves = new Map<string, number>();

export const getHeld = (): HeldInfo => ({ ...State.getAppState().heldInfo });
export const setHeld = (dispatch: Dispatch, resetValue: HeldInfo) =>
  dispatch({ type: 'RESET_SINGLE_STATE_VALUE', data: { key: 'heldInfo', resetValue } });

/** Notes that these fields are being changed. The returned function tells which of them no newer save has changed. */
export function noteSave(fields: string[]): () => string[] {
  saves += 1;
  const turn = saves;
  for (const field of fields) lastSaves.set(field, turn);
  return () => fields.filter((field) => lastSaves.get(field) === turn);
}

/**
 * Call this when a request starts, and the returned function with its answer: that removes fields that have been
 * changed since, or are being saved.
 */
export function rememberSaves(dispatch: Dispatch): (answer: User) => User {
  const known = saves;
  return (answer) => {
    const held = getHeld();
    const info: NamedFields = {};
    for (const [field, value] of Object.entries(answer.info ?? {})) {
      // This value counts if the running save fails.
      if (field in held) held[field] = { value };
      else if ((lastSaves.get(field) ?? 0) <= known) info[field] = value;
    }
    setHeld(dispatch, held);
    return { ...answer, info };
  };
}
