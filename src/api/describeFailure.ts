import { HttpFailure } from '../platform/http';

/** What may be told about a failure to a log or a crash reporter. */
export interface FailureDescription {
  name: string;
  message: string;
  stack?: string;
  /** "GET https://host/path", without the query. */
  request?: string;
  status?: number;
}

/** Query texts carry tokens and personal values, so do the bodies and headers of requests. */
const withoutQueries = (text: string): string =>
  text.replace(/(\bhttps?:\/\/[^\s?#"'<>]*)[?#][^\s"'<>]*/gi, '$1');

/** A failure without tokens, bodies and queries. The answer's body is left out, too: it may hold the user. */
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
