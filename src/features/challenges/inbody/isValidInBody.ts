import { root } from '../../../store/root';
import { getAC } from '../../../store/state/signIn';

let isValid = false;

/** Whether the user has uploaded a scan since the app started. Reset at sign-out. */
export const isValidInBody = (): boolean => isValid;

export function noteValidInBody(): void {
  if (isValid) return;
  isValid = true;
  const end = root.subscribe(() => {
    if (getAC()) return;
    isValid = false;
    end();
  });
}
