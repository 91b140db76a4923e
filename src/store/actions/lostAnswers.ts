import { fieldOf, type UserInfo } from '../../api/records';
import { timely } from '../../platform/timely';
import { rememberUser } from '../state/rememberUser';
import { isRefusal } from './protocol';

/** Seconds. Not many, because the user has already waited for an answer that was lost. */
const PATIENCE = 10;

/**
 * Sends a change. If its answer is lost, `ask` finds out whether the service has carried it out, and resolves with what
 * the answer would have been, or with undefined. Rejects only if the change isn't known to have arrived.
 */
export async function sendOrAsk<Answer>(
  send: () => Promise<Answer>,
  ask: () => Promise<Answer | undefined>,
): Promise<Answer> {
  const isSameUser = rememberUser();
  try {
    return await send();
  } catch (reason) {
    if (isRefusal(reason) || !isSameUser()) throw reason;
    const answer = await timely(ask(), PATIENCE).catch(() => undefined);
    if (answer === undefined) throw reason;
    return answer;
  }
}

/** The service may send a number as a text. */
const isSame = (one: unknown, other: unknown) =>
  JSON.stringify(one) === JSON.stringify(other) || (typeof one === 'number' && String(one) === other);

/**
 * Whether the service's profile (`held`) contains what was sent. Undefined if that was the same as before. One changed
 * field is enough, since the service keeps some fields in another form.
 */
export function isInProfile(sent: UserInfo, before: UserInfo, held: UserInfo = {}): boolean | undefined {
  const isSent = (field: string, profile: UserInfo) => isSame(fieldOf(sent, field), fieldOf(profile, field));
  const changed = Object.keys(sent).filter((field) => !isSent(field, before));
  return changed.length ? changed.some((field) => isSent(field, held)) : undefined;
}
