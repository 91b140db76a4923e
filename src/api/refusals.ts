import { type DateInput, date } from '../platform/dates';
import { HttpFailure, isPage } from '../platform/http';

/**
 * Status codes of a gateway that got no answer from the service. The service may have handled the request all the same.
 */
export const FROM_GATEWAYS = [502, 503, 504];
/** Status codes for an expired sign-in, a timeout and too many requests. */
const PASSING = [401, 408, 429];
/** Status codes with which the service refuses a request for good. */
const FINAL = [400, 413, 422];
/** Days after which a report that is refused each time is given up. */
const KEPT_DAYS = 30;

/** Whether the answer is an HTML page. It comes from a proxy and doesn't tell what the service has done. */
export const isFromElsewhere = (answer: unknown): boolean => typeof answer === 'string' && isPage(answer);

/**
 * Whether the failure may be temporary: no answer, an unreadable one, or a status that isn't about the content of the
 * request.
 */
export function isOfMoment(reason: unknown): boolean {
  if (!(reason instanceof HttpFailure)) return reason instanceof Error || isFromElsewhere(reason);
  const { response } = reason;
  return (
    !response || isFromElsewhere(response.data) || [...PASSING, ...FROM_GATEWAYS].includes(response.status)
  );
}

/** Takes the failure itself, not its text. A gateway may also answer 400 for a while, but with an HTML page. */
export const isRefusedForGood = (reason: unknown): boolean =>
  reason instanceof HttpFailure && !isOfMoment(reason) && FINAL.includes(reason.response?.status ?? 0);

/**
 * Whether to give up what has been waiting since `at`: the service has refused it again after `KEPT_DAYS`. Failures of
 * the connection never count.
 */
export const isKeptInVain = (reason: unknown, at: DateInput): boolean =>
  // Absolute, since a wrong clock may have dated it into the future.
  !isOfMoment(reason) && Math.abs(date().diff(at, 'day')) > KEPT_DAYS;
