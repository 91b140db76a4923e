import type { UserInfo } from '../../api/records';
import { State } from '../state';
import type { Dispatch } from '../types';
import { getHeld, noteSave, setHeld } from './profileSaves';

/**
 * Notes which fields of the profile are being saved, before the profile shows them. With `stays` they count whatever the
 * service says.
 */
export function beginSave(dispatch: Dispatch, info: UserInfo, stays = false) {
  const ownFields = noteSave(info);
  const profile = State.getUserInfo();
  const held = getHeld();
  for (const field of Object.keys(info)) {
    if (stays) held[field] = { value: info[field] };
    else held[field] ??= { value: profile[field] };
  }
  setHeld(dispatch, held);
  return {
    accept(): void {
      const others = getHeld();
      for (const field of ownFields()) delete others[field];
      setHeld(dispatch, others);
    },
    takeBack: () => dispatch({ type: 'TAKE_BACK_INFO', fields: ownFields() }),
  };
}
