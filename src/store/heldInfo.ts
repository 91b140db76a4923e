import type { NamedFields } from '../api/records';
import type { AppState } from './types';

/**
 * For each profile field that is being saved: what the service had before. An object without `value` means that it had
 * nothing (JSON drops undefined).
 */
export type HeldInfo = Record<string, { value?: unknown }>;

/** Puts the service's values of these fields back into the profile. */
export function takeBack(
  { user, heldInfo, progressImages }: AppState,
  fields = Object.keys(heldInfo ?? {}),
): Pick<AppState, 'user' | 'heldInfo' | 'progressImages'> {
  const held = { ...heldInfo };
  const info: NamedFields = { ...user?.info };
  for (const field of fields.filter((name) => name in held)) {
    info[field] = held[field].value;
    delete held[field];
    // This list is made from the profile's field: have it made again.
    if (field === 'progressImages') progressImages = undefined;
  }
  return { user: user && { ...user, info }, heldInfo: held, progressImages };
}
