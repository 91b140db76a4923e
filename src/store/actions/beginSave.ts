import { fieldOf, type User, type UserInfo } from '../../api/records';
import { State } from '../state';
import type { Dispatch } from '../types';
import { getHeld, noteSave, rememberSaves, setHeld } from './profileSaves';

/**
 * Notes which profile fields are being saved. Call it before the profile shows the new values. With `stays` these count
 * whatever the service says.
 */
export function beginSave(dispatch: Dispatch, info: UserInfo, stays = false) {
  const ownFields = noteSave(Object.keys(info));
  const profile = State.getUserInfo();
  const held = getHeld();
  for (const field of Object.keys(info)) {
    if (stays) held[field] = { value: fieldOf(info, field) };
    else held[field] ??= { value: fieldOf(profile, field) };
  }
  setHeld(dispatch, held);
  const withoutNewer = rememberSaves(dispatch);
  return {
    /**
     * `present` is the part of the answer to show. `isOvertaken`: a newer save was answered first, so it isn't known
     * which of the two counts.
     */
    accept(answer: User = {}): { present: User; isOvertaken: boolean } {
      const others = getHeld();
      const fields = ownFields();
      const isOvertaken = Object.keys(info).some((field) => !fields.includes(field) && !(field in others));
      for (const field of fields) delete others[field];
      setHeld(dispatch, others);
      const present = withoutNewer(answer);
      // A load that began meanwhile may lack the new values.
      noteSave(fields);
      return { present, isOvertaken };
    },
    takeBack: () => dispatch({ type: 'TAKE_BACK_INFO', fields: ownFields() }),
  };
}
