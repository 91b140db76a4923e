import { rememberUser } from '../../../store/state/rememberUser';

let isSameUser = () => false;

/** Whether the user has uploaded a scan since the app started, or since he or she signed in. */
export const isValidInBody = (): boolean => isSameUser();

export const noteValidInBody = (): void => {
  isSameUser = rememberUser();
};
