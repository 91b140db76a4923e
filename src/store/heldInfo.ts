import type { NamedFields } from '../api/records';
import type { AppState } from './types';

/**
 * What the service had of the fields of the profile that are being saved. Without a `value` it had none: a stored copy
 * tells that, too.
 */
export type HeldInfo = Record<string, { value?: unknown }>;

/** The profile with what the service had of these fields. */
export function takeBack(
  { user, heldInfo, progressImages }: AppState,
  fields = Object.keys(heldInfo ?? {}),
): Pick<AppState, 'user' | 'heldInfo' | 'progressImages'> {
  const held = { ...heldInfo };
  const info: NamedFields = { ...user?.info };
  for (const field of fields.filter((name) => name in held)) {
    info[field] = held[field].value;
    delete held[field];
    // The list that the photos show from is made from the profile's.
    if (field === 'progressImages') progressImages = undefined;
  }
  return { user: user && { ...user, info }, heldInfo: held, progressImages };
}
