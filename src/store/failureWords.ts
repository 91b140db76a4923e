import type { GenderedKey } from '../i18n/keys';
import { services } from '../runtime/services';
import { failures } from './failures';

const keys = new Map<string, GenderedKey>(
  (Object.keys(failures) as (keyof typeof failures)[]).map((name) => [failures[name], `failure.${name}`]),
);

/** Translates one of `failures` into the user's language. Texts that come from the service stay as they are. */
export function failureWords(text: string): string {
  const key = keys.get(text);
  return key ? services.translate(key, true) : text;
}

/** Like `failureWords`, for a text under a title that already says that something went wrong. */
export const reasonWords = (text: string): string =>
  failureWords(text === failures.general ? failures.tryAgain : text);

/** Like `failureWords`, for a title above the reason. */
export const titleWords = (text: string): string =>
  failureWords(text === failures.general ? failures.error : text);
