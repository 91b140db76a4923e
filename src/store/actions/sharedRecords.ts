import { API } from '../../api/API';
import type { UserInfo } from '../../api/records';
import { inTurn } from '../../platform/inTurn';
import { rememberUser } from '../state/rememberUser';
import { isUnanswered } from './protocol';

/** Fields of the profile that the service only takes whole, while several devices change parts of them. */
const SHARED = [
  'boarding_list',
  'free_boarding_list',
  'goal_tracking_prefs',
  'notification_system',
] satisfies (keyof UserInfo)[];

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** What a record or a list consists of, by name; an entry of a list goes by its id, or is its own name. */
function partsOf(value: unknown): Map<string, unknown> | undefined {
  if (Array.isArray(value)) return new Map(value.map((entry) => [String(entry?.id ?? entry), entry]));
  return value && typeof value === 'object' ? new Map(Object.entries(value)) : undefined;
}

/**
 * Each part as whoever has changed it has left it. What both have changed is as it was chosen here. With `stays` the service
 * may lack what was noted here before, on a dead line.
 */
export function withOwnChange(before: unknown, own: unknown, theirs: unknown, stays = false): unknown {
  if (isSame(before, own)) return stays ? theirs || own : theirs;
  const [known = new Map(), chosen, held] = [before, own, theirs].map(partsOf);
  // A list that was skipped as a whole has no parts any more.
  if (chosen && !held && theirs) return theirs;
  if (!chosen || !held || Array.isArray(own) !== Array.isArray(theirs)) return own;
  const parts = [...new Map([...held, ...chosen]).keys()]
    .map((name) => [name, withOwnChange(known.get(name), chosen.get(name), held.get(name), stays)] as const)
    .filter(([, part]) => part !== undefined);
  return Array.isArray(own) ? parts.map(([, part]) => part) : Object.fromEntries(parts);
}

/** One after the other: the next one has to find what this one has left. */
const ordered = inTurn();

/** Sends changed fields of a profile that was `before`, and keeps what another device has changed of them meanwhile. */
export async function sendInfo(info: UserInfo, before: UserInfo, stays: boolean) {
  const shared = SHARED.filter((field) => partsOf(info[field]));
  if (!shared.length) return API.UserUpdateInfo(info);
  const isSameUser = rememberUser();
  return ordered(async () => {
    if (!isSameUser()) throw new Error('The user has left');
    const { info: held = {} } = await API.UserMe().catch((reason) => {
      // On a dead line the save would only fail later.
      if (isUnanswered(reason)) throw reason;
      return { info: before };
    });
    if (!isSameUser()) throw new Error('The user has left');
    // As the request will tell it: dates are texts there.
    const own: UserInfo = JSON.parse(JSON.stringify(info));
    const merged = shared.map((field) => [
      field,
      withOwnChange(before[field], own[field], held[field], stays),
    ]);
    return API.UserUpdateInfo({ ...info, ...Object.fromEntries(merged) });
  });
}
