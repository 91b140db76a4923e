import { HttpFailure } from '../platform/http';
import { failures } from './failures';

const GENERAL = failures.general;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

const text = (value: unknown): string | undefined => (typeof value === 'string' && value ? value : undefined);

const description = (value: unknown) => (isRecord(value) ? text(value.error_description) : undefined);

function rawDescription(value: Record<string, unknown>): string | undefined {
  if (!isRecord(value.request) || typeof value.request._response !== 'string') return undefined;
  try {
    return description(JSON.parse(value.request._response));
  } catch {
    return undefined;
  }
}

/** Whether the answer is an HTML page, such as a proxy sends. */
export const isPage = (failure: unknown): boolean => /<\/?[a-z][^<>]*>/i.test(String(failure));

/** What to tell the user about a failure. Only an empty text gives an empty one, which reads as success. */
export function errorText(failure: unknown): string {
  if (typeof failure === 'string') return isPage(failure) ? GENERAL : failure;
  if (failure instanceof HttpFailure && !failure.response) return failures.noConnection;
  if (!isRecord(failure)) return GENERAL;
  const first = Array.isArray(failure) ? text(failure[0]) : undefined;
  return rawDescription(failure) ?? description(failure) ?? first ?? GENERAL;
}
