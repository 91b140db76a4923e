import { errorText } from './errorText';
import { root } from './root';

/** The reason that `tellFailure` finds; other loads go on. */
export const keepReason = (error: string): void =>
  void root.dispatch({ type: 'RESET_SINGLE_STATE_VALUE', data: { key: 'error', resetValue: error } });

/** For `onFailure` of a request without a loader, whose caller tells of a failure. */
export const noteFailure = (reason: unknown): void => keepReason(errorText(reason));
