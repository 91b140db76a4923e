import { HttpFailure } from '../platform/http';

/** The parts of a failure that may go into logs and crash reports. */
export interface FailureDescription {
  name: string;
  message: string;
  stack?: string;
  /** "GET https://host/path", without the query. */
  request?: string;
  status?: number;
}

/** Removes the queries of all addresses in a text: they contain tokens and personal data. */
const withoutQueries = (text: string): string =>
  text.replace(/(\bhttps?:\/\/[^\s?#"'<>]*)[?#][^\s"'<>]*/gi, '$1');

/** Describes a failure without headers, bodies and queries. The body of the answer may contain personal data, too. */
export function describeFailure(failure: unknown): FailureDescription {
  if (failure instanceof HttpFailure) {
    const { method, url } = failure.request;
    const request = `${method} ${url.split(/[?#]/)[0]}`;
    return { name: failure.name, message: failure.message, request, status: failure.response?.status };
  }
  if (failure instanceof Error) {
    const { name, message, stack } = failure;
    return { name, message: withoutQueries(message), stack: stack && withoutQueries(stack) };
  }
  const refusal = failure as { error?: unknown; error_description?: unknown } | null | undefined;
  const text = typeof failure === 'string' ? failure : (refusal?.error_description ?? refusal?.error);
  return { name: 'Refusal', message: typeof text === 'string' ? withoutQueries(text) : 'No text' };
}
