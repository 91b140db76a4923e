import { errorText } from './errorText';
import { root } from './root';

/** Stores a reason for `tellFailure` to show, without ending the loaders of other requests. */
export const keepReason = (error: string): void =>
  void root.dispatch({ type: 'RESET_SINGLE_STATE_VALUE', data: { key: 'error', resetValue: error } });

/** For `onFailure` of a request that shows no loader and whose caller reports the failure. */
export const noteFailure = (reason: unknown): void => keepReason(errorText(reason));
