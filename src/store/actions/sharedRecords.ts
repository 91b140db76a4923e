import { API } from '../../api/API';
import { userOf } from '../../api/endPoints/answers';
import type { User, UserInfo } from '../../api/records';
import { inTurn } from '../../platform/inTurn';
import { rememberUser } from '../state/rememberUser';
import { isInProfile, sendOrAsk } from './lostAnswers';
import { isUnanswered } from './protocol';

/** Profile fields that the service only takes as a whole, although several devices change parts of them. */
const SHARED = [
  'boarding_list',
  'free_boarding_list',
  'goal_tracking_prefs',
  'notification_system',
] satisfies (keyof UserInfo)[];

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** The fields of a record by name, or the entries of a list by their id. */
function partsOf(value: unknown): Map<string, unknown> | undefined {
  if (Array.isArray(value)) return new Map(value.map((entry) => [String(entry?.id ?? entry), entry]));
  return value && typeof value === 'object' ? new Map(Object.entries(value)) : undefined;
}

/**
 * Merges changes from two devices. Each part comes from the device that has changed it, or from this one if both have.
 * With `stays`, the service may lack what was noted here earlier without a connection.
 */
export function withOwnChange(before: unknown, own: unknown, theirs: unknown, stays = false): unknown {
  if (isSame(before, own)) return stays ? theirs || own : theirs;
  const [known = new Map(), chosen, held] = [before, own, theirs].map(partsOf);
  // Another device has replaced the list by "skipped", which has no parts.
  if (chosen && !held && theirs) return theirs;
  if (!chosen || !held || Array.isArray(own) !== Array.isArray(theirs)) return own;
  const parts = [...new Map([...held, ...chosen]).keys()]
    .map((name) => [name, withOwnChange(known.get(name), chosen.get(name), held.get(name), stays)] as const)
    .filter(([, part]) => part !== undefined);
  return Array.isArray(own) ? parts.map(([, part]) => part) : Object.fromEntries(parts);
}

/** One at a time, so that each sees the result of the one before. */
const ordered = inTurn();

const update = (sent: UserInfo, before: UserInfo): Promise<User> =>
  sendOrAsk(
    async () => userOf(await API.UserUpdateInfo(sent)),
    async () => {
      const user = await API.UserMe();
      // If nothing was changed, the values themselves count.
      const isThere = isInProfile(sent, before, user.info) ?? isInProfile(sent, {}, user.info);
      return isThere ? user : undefined;
    },
  );

/**
 * Sends changed fields of the profile. `before` is the profile without these changes; it shows what another device has
 * changed meanwhile, and that is kept.
 */
export async function sendInfo(info: UserInfo, before: UserInfo, stays: boolean): Promise<User> {
  const shared = SHARED.filter((field) => partsOf(info[field]));
  if (!shared.length) return update(info, before);
  const isSameUser = rememberUser();
  return ordered(async () => {
    if (!isSameUser()) throw new Error('The user has left');
    const { info: held = {} } = await API.UserMe().catch((reason) => {
      // Without a connection, the save would only fail later.
      if (isUnanswered(reason)) throw reason;
      return { info: before };
    });
    if (!isSameUser()) throw new Error('The user has left');
    // In the form in which it is sent: dates become texts.
    const own: UserInfo = JSON.parse(JSON.stringify(info));
    const merged = shared.map((field) => [
      field,
      withOwnChange(before[field], own[field], held[field], stays),
    ]);
    return update({ ...info, ...Object.fromEntries(merged) }, before);
  });
}
