import type { NamedFields, User } from '../../api/records';
import type { HeldInfo } from '../heldInfo';
import { State } from '../state';
import type { Dispatch } from '../types';

let saves = 0;
/** By field, the save that wrote it last. */
const lastSaves = new Map<string, number>();

export const getHeld = (): HeldInfo => ({ ...State.getAppState().heldInfo });
export const setHeld = (dispatch: Dispatch, resetValue: HeldInfo) =>
  dispatch({ type: 'RESET_SINGLE_STATE_VALUE', data: { key: 'heldInfo', resetValue } });

/** Notes which fields of the profile the user changes now. Tells later which of them no newer save has written. */
export function noteSave(fields: string[]): () => string[] {
  saves += 1;
  const turn = saves;
  for (const field of fields) lastSaves.set(field, turn);
  return () => fields.filter((field) => lastSaves.get(field) === turn);
}

/** For a request that starts now: its answer must not bring back what has been changed since, or is being saved. */
export function rememberSaves(dispatch: Dispatch): (answer: User) => User {
  const known = saves;
  return (answer) => {
    const held = getHeld();
    const info: NamedFields = {};
    for (const [field, value] of Object.entries(answer.info ?? {})) {
      // That counts if it isn't saved.
      if (field in held) held[field] = { value };
      else if ((lastSaves.get(field) ?? 0) <= known) info[field] = value;
    }
    setHeld(dispatch, held);
    return { ...answer, info };
  };
}
