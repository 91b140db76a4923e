import { isFromElsewhere, isOfMoment } from '../../api/refusals';
import { HttpFailure } from '../../platform/http';
import { timely } from '../../platform/timely';
import { services } from '../../runtime/services';
import { failures } from '../failures';
import { getAppLang } from '../state/language';
import { rememberUser } from '../state/rememberUser';
import { getAC } from '../state/signIn';
import type { Dispatch } from '../types';

export const {
  general: GENERAL_ERROR,
  tryAgain: TRY_AGAIN,
  noNewMeals: NO_NEW_MEALS,
  noProgram: NO_PROGRAM,
  noConnection: NO_CONNECTION,
  outOfOrder: OUT_OF_ORDER,
} = failures;

export interface Plan<Answer> {
  /** The loader to show. The actions of the outcome have to end it. */
  busy?: 'Busy' | 'Busy2' | 'SilentBusy';
  call: () => Promise<Answer>;
  /** Stores the answer and starts what follows, without waiting for it. If it throws, the request has failed. */
  onSuccess?: (answer: Answer) => void;
  /** A further request that decides the outcome, because this one is worth nothing without it. */
  next?: (answer: Answer) => Promise<boolean>;
  /**
   * Further attempts after a failure, `pause` milliseconds apart. Each shows the loader again, so there are none after
   * a timeout.
   */
  retries?: number;
  pause?: number;
  /**
   * Called at the start. The function that it returns tells whether the outcome still counts, by default as long as the
   * user is signed in.
   */
  remember?: () => () => boolean;
  /** Gets the rejection unchanged. Without it, a failure is silent. */
  onFailure?: (reason: unknown) => void;
}

/**
 * How every action creator talks to the service: loader, call, outcome. Resolves whether the request succeeded, and
 * never rejects. If the user has signed out meanwhile, the answer is dropped.
 */
export async function request<Answer>(dispatch: Dispatch, plan: Plan<Answer>): Promise<boolean> {
  const stillCounts = (plan.remember ?? rememberUser)();
  if (plan.busy) dispatch({ type: plan.busy });
  let answer: Answer;
  try {
    answer = await plan.call();
    if (!stillCounts()) return false;
    plan.onSuccess?.(answer);
  } catch (reason) {
    if (!stillCounts()) return false;
    if (!plan.retries || (reason instanceof HttpFailure && reason.isTimeout)) {
      plan.onFailure?.(reason);
      return false;
    }
    if (plan.pause) await new Promise((resolve) => setTimeout(resolve, plan.pause));
    return stillCounts() && request(dispatch, { ...plan, retries: plan.retries - 1 });
  }
  return plan.next ? plan.next(answer) : true;
}

/** Running requests that others can wait for, by name, user and language. */
const shared = new Map<string, Promise<boolean>>();

/**
 * For data that several parts of the app request at the start. While one request runs, the others wait for it, and send
 * their own only if it fails or takes long: on a bad line the next one often gets through.
 */
export function askOnce(name: string, ask: () => Promise<boolean>): Promise<boolean> {
  const key = [name, getAC(), getAppLang()].join();
  const stillCounts = rememberUser();
  const again = (isAnswered: boolean) => isAnswered || (stillCounts() && ask());
  const earlier = shared.get(key);
  const answer = earlier
    ? timely(earlier)
        .catch(() => false)
        .then(again)
    : ask();
  shared.set(key, answer);
  return answer.finally(() => shared.get(key) === answer && shared.delete(key));
}

/** Runs a step after a pause, unless the user has signed out meanwhile. */
export function later(milliseconds: number, step: () => void): void {
  const isSameUser = rememberUser();
  setTimeout(() => {
    if (isSameUser()) step();
  }, milliseconds);
}

/**
 * Runs a step that must never stop the caller, such as a call to another company's service. A failure is only reported.
 */
export function quietly(step: () => void): void {
  try {
    step();
  } catch (error) {
    services.SentryManager.logError(error);
  }
}

/** For `onFailure`: shows an error text, by default that of the rejection. */
export const showError = (dispatch: Dispatch, text?: string) => (reason: unknown) => {
  dispatch({ type: 'Error', data: text ?? reason });
};

/** For `onFailure`: shows a popup with the server's own words. */
export const showPopup = (dispatch: Dispatch) => (reason: unknown) => {
  dispatch({ type: 'GlobalMessage', data: reason });
};

/** Whether the service has refused the account. A refusal names a reason; without one, the service is out of order. */
export function isAccountRefused(reason: unknown): boolean {
  const { error, error_description: text } = (reason ?? {}) as Record<string, unknown>;
  return typeof error === 'string' || typeof text === 'string';
}

/** Whether the service said no. A lost or unreadable answer is no refusal. */
export function isRefusal(reason: unknown): boolean {
  if (!(reason instanceof HttpFailure)) return !isOfMoment(reason);
  const { response } = reason;
  return response !== undefined && response.status < 500 && !isFromElsewhere(response.data);
}

/** Whether the token is no longer valid, or the account no longer exists. */
export const isTokenRefused = (reason: unknown): boolean =>
  (reason as { error?: unknown } | null)?.error === 'invalid_token';

/** Whether no answer came. The request may have been carried out all the same. */
export const isUnanswered = (reason: unknown): boolean => reason instanceof HttpFailure && !reason.response;

/** Whether the same request may succeed later. Takes the failure itself, not its text. */
export const isPassing = (reason: unknown): boolean => !isRefusal(reason) || isOfMoment(reason);

/** The text for a failure: `refusal` only if the service said no. */
export function whyFailed(reason: unknown, refusal: string): string {
  if (isRefusal(reason)) return refusal;
  return isUnanswered(reason) ? NO_CONNECTION : OUT_OF_ORDER;
}
