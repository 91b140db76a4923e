import { type DateInput, date } from '../platform/dates';
import { HttpFailure, isPage } from '../platform/http';

/** A gateway says these when it got no answer from the service, which may have done its work all the same. */
export const FROM_GATEWAYS = [502, 503, 504];
/** The sign-in is over, the service is too slow, or asked too often. */
const PASSING = [401, 408, 429];
/** Answers of a service that has read a request and won't ever take it. */
const FINAL = [400, 413, 422];
/** What the service wouldn't take for so many days, it won't take. */
const KEPT_DAYS = 30;

/** A server on the way answers with a page: it tells nothing of what the service has done. */
export const isFromElsewhere = (answer: unknown): boolean => typeof answer === 'string' && isPage(answer);

/** Whether there was no answer, none that makes sense, or one that tells of the moment and not of what was sent. */
export function isOfMoment(reason: unknown): boolean {
  if (!(reason instanceof HttpFailure)) return reason instanceof Error || isFromElsewhere(reason);
  const { response } = reason;
  return (
    !response || isFromElsewhere(response.data) || [...PASSING, ...FROM_GATEWAYS].includes(response.status)
  );
}

/** For failures themselves. A gateway that takes nothing for now may say 400, too, but with a page. */
export const isRefusedForGood = (reason: unknown): boolean =>
  reason instanceof HttpFailure && !isOfMoment(reason) && FINAL.includes(reason.response?.status ?? 0);

/** Whether the service has said no to what waits since `at` for too long: a dead line, for however long, says nothing. */
export const isKeptInVain = (reason: unknown, at: DateInput): boolean =>
  // A clock that was wrong may have dated it into the future.
  !isOfMoment(reason) && Math.abs(date().diff(at, 'day')) > KEPT_DAYS;
