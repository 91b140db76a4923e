import type { User, UserInfo } from '../api/records';
import type { AppState } from './types';

/**
 * What the service had of the fields of the profile that are being saved. Without a `value` it had none: a stored copy
 * tells that, too.
 */
export type HeldInfo = Record<string, { value?: unknown }>;

/** What the service tells while a field is being saved counts if it isn't. */
export function holdAnswer(held: HeldInfo, info: UserInfo = {}): HeldInfo {
  const told = Object.keys(info).filter((field) => field in held);
  return { ...held, ...Object.fromEntries(told.map((field) => [field, { value: info[field] }])) };
}

export const release = (held: HeldInfo, fields: string[]): HeldInfo =>
  Object.fromEntries(Object.entries(held).filter(([field]) => !fields.includes(field)));

interface Saved {
  user?: User;
  heldInfo?: HeldInfo;
  progressImages?: AppState['progressImages'];
}

/** The profile with what the service had of these fields. */
export function takeBack({ user, heldInfo = {}, progressImages }: Saved, fields = Object.keys(heldInfo)) {
  const old = fields.filter((field) => field in heldInfo);
  const values = Object.fromEntries(old.map((field) => [field, heldInfo[field].value]));
  return {
    user: user && { ...user, info: { ...user.info, ...values } },
    heldInfo: release(heldInfo, old),
    // The list that the photos show from is made from the profile's.
    progressImages: 'progressImages' in values ? undefined : progressImages,
  };
}
