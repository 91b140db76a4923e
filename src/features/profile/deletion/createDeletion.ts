import { deleteProfile } from '../../../store/actions';
import { isRefusal } from '../../../store/actions/protocol';

const isUnknownToService = (reason: unknown) =>
  (reason as { error?: unknown } | null)?.error === 'invalid_token';

/** Deletes the account, at one try or several. Each resolves whether it is gone. */
export function createDeletion() {
  let isUnclear = false;
  return async (): Promise<boolean> => {
    let isDeleted = false;
    await deleteProfile(
      (answer) => {
        isDeleted = answer?.status === true;
      },
      (reason) => {
        // Then the request before did its work, and only its answer was lost.
        isDeleted = isUnclear && isUnknownToService(reason);
        if (!isRefusal(reason)) isUnclear = true;
      },
    );
    return isDeleted;
  };
}
