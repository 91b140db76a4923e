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
  /** The loader that shows while it runs; the actions of the outcome have to end it. */
  busy?: 'Busy' | 'Busy2' | 'SilentBusy';
  call: () => Promise<Answer>;
  /** Stores the answer and starts what follows, without waiting for it. An exception counts as a failure. */
  onSuccess?: (answer: Answer) => void;
  /** A further request without which this one is worth nothing: the outcome is that one's. */
  next?: (answer: Answer) => Promise<boolean>;
  /**
   * Attempts after a failed one, `pause` milliseconds apart. Each shows the loader again, so there are none after a
   * long wait in vain.
   */
  retries?: number;
  pause?: number;
  /** Tells later whether the outcome still counts; usually as long as its user is signed in. */
  remember?: () => () => boolean;
  /** Gets the rejection as the client gave it. Without it a failure is silent. */
  onFailure?: (reason: unknown) => void;
}

/**
 * How every creator talks to the service: loader, one call, outcome. Resolves whether this
 * request succeeded and never rejects. The answer for a user who has signed out meanwhile is dropped.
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

/** The requests on their way that serve whoever else asks for the same, by name, user and language. */
const shared = new Map<string, Promise<boolean>>();

/**
 * For what several parts of a start see to: while one of them is asking the others wait for its answer, and ask only if
 * that fails or takes long. On a line that has lost a request the next one often gets through.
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

/** Runs a step after a pause, unless its user has signed out meanwhile. */
export function later(milliseconds: number, step: () => void): void {
  const isSameUser = rememberUser();
  setTimeout(() => {
    if (isSameUser()) step();
  }, milliseconds);
}

/** Calls an outside service, whose failure never stops a flow. */
export function quietly(step: () => void): void {
  try {
    step();
  } catch (error) {
    services.SentryManager.logError(error);
  }
}

/** For `onFailure`: the error text of the screens; without a text the one that the rejection gives. */
export const showError = (dispatch: Dispatch, text?: string) => (reason: unknown) => {
  dispatch({ type: 'Error', data: text ?? reason });
};

/** For `onFailure`: the popup with the server's own words. */
export const showPopup = (dispatch: Dispatch) => (reason: unknown) => {
  dispatch({ type: 'GlobalMessage', data: reason });
};

/**
 * Whether the service said no to the account. A refusal names its reason: an answer without one only shows that the
 * service is out of order.
 */
export function isAccountRefused(reason: unknown): boolean {
  const { error, error_description: text } = (reason ?? {}) as Record<string, unknown>;
  return typeof error === 'string' || typeof text === 'string';
}

/** Whether the service said no, as opposed to an answer that never came or made no sense. */
export function isRefusal(reason: unknown): boolean {
  if (!(reason instanceof HttpFailure)) return !isOfMoment(reason);
  const { response } = reason;
  return response !== undefined && response.status < 500 && !isFromElsewhere(response.data);
}

/** Whether nobody is signed in with the token any more, or the account has gone. */
export const isTokenRefused = (reason: unknown): boolean =>
  (reason as { error?: unknown } | null)?.error === 'invalid_token';

/** Whether no answer came: the request may have been carried out or not. */
export const isUnanswered = (reason: unknown): boolean => reason instanceof HttpFailure && !reason.response;

/** Whether a request may be taken later, as it is. For failures themselves. */
export const isPassing = (reason: unknown): boolean => !isRefusal(reason) || isOfMoment(reason);

/** What to tell about a rejection: `refusal` only where the service said no. */
export function whyFailed(reason: unknown, refusal: string): string {
  if (isRefusal(reason)) return refusal;
  return isUnanswered(reason) ? NO_CONNECTION : OUT_OF_ORDER;
}
