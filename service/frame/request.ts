/*
 * Turns a Request into a plain record, with the body parsed by content type into form fields, JSON
 * or, if that fails, the raw text.
 */
import type { LoggedRequest } from '../types';

function readForm(text: string): Record<string, string | string[]> {
  const fields = new URLSearchParams(text);
  return Object.fromEntries(
    [...new Set(fields.keys())].map((name) => {
      // "a=1&a=2&b=3" becomes { a: ['1', '2'], b: '3' }.
      const values = fields.getAll(name);
      return [name, values.length > 1 ? values : values[0]];
    }),
  );
}

function readBody(text: string, type: string): unknown {
  if (!text) return undefined;
  if (type.includes('application/x-www-form-urlencoded')) return readForm(text);
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** A request as the log keeps it and the routes read it. */
export async function readRequest(request: Request): Promise<LoggedRequest> {
  const { pathname, searchParams } = new URL(request.url);
  const read: LoggedRequest = {
    at: Date.now(),
    method: request.method,
    path: pathname,
    query: Object.fromEntries(searchParams),
    headers: Object.fromEntries(request.headers),
  };
  // Reading the text uses up the request's body, so later steps have to work with this parsed one.
  const body = readBody(await request.text(), request.headers.get('content-type') ?? '');
  return body === undefined ? read : { ...read, body };
}
