import type { GenderedKey } from '../i18n/keys';
import { services } from '../runtime/services';
import { failures } from './failures';

const keys = new Map<string, GenderedKey>(
  (Object.keys(failures) as (keyof typeof failures)[]).map((name) => [failures[name], `failure.${name}`]),
);

/** A failure of the store in the user's language. What the service itself says stays as it is. */
export function failureWords(text: string): string {
  const key = keys.get(text);
  return key ? services.translate(key, true) : text;
}

/** The same, under a title that says already that something went wrong. */
export const reasonWords = (text: string): string =>
  failureWords(text === failures.general ? failures.tryAgain : text);

/** A title above the reason. */
export const titleWords = (text: string): string =>
  failureWords(text === failures.general ? failures.error : text);
