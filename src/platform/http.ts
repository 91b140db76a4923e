import { exchange, type Fetch, SilenceError } from './exchange';
import { keyValueStore } from './keyValueStore';

export type HttpMethod = 'GET' | 'HEAD' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
export type QueryValue = string | number | boolean | null | undefined;
export type FormValue = QueryValue | readonly QueryValue[];

export interface HttpRequest {
  method: HttpMethod;
  url: string;
  headers: Record<string, string>;
  /** Sent as JSON. */
  json?: unknown;
  /** Sent form-encoded; a list becomes one pair per element. */
  form?: Record<string, FormValue>;
  /** Sent as it is. */
  text?: string;
  /** The raw text of the answer, once there is one. */
  _response?: string;
}

export interface HttpResponse<T = unknown> {
  status: number;
  data: T;
  headers: Record<string, string>;
  request: HttpRequest;
}

/** Either there was no usable answer, or its status isn't 200 to 299: then `response` is set. */
export class HttpFailure extends Error {
  constructor(
    message: string,
    readonly request: HttpRequest,
    readonly response?: HttpResponse,
    /** The request has timed out. Trying again at once would make the user wait as long again. */
    readonly isTimeout = false,
  ) {
    super(message);
    this.name = 'HttpFailure';
  }
}

export interface HttpOptions {
  query?: Record<string, QueryValue>;
  headers?: Record<string, string>;
  json?: unknown;
  form?: Record<string, FormValue>;
  text?: string;
  /** Milliseconds for the whole request. Without it, a request may take any time as long as data keeps coming. */
  timeout?: number;
}

/** Milliseconds, for requests with a picture: no data comes back while it is being sent. */
export const UPLOAD_TIMEOUT = 3 * 60_000;

/** Called with each successful answer. May return another one or throw. */
export type ResponseHook = (response: HttpResponse) => HttpResponse | Promise<HttpResponse>;

/** Called with each answer that isn't a success. The caller of the request gets it only afterwards. */
type RefusalHook = (response: HttpResponse) => Promise<void>;

let onRefusal: RefusalHook | undefined;

/** Sees the refusals of all clients. */
export function watchRefusals(hook?: RefusalHook): void {
  onRefusal = hook;
}

let onNoAnswer: (() => void) | undefined;

/** Called whenever a request of any client gets no answer. */
export function watchNoAnswers(hook?: () => void): void {
  onNoAnswer = hook;
}

let send: Fetch = (url, init) => fetch(url, init);

/** For tests: answers requests without a network. Without an argument, requests use the network again. */
export function replaceFetch(replacement?: Fetch): void {
  send = replacement ?? ((url, init) => fetch(url, init));
}

const present = (value: QueryValue): value is string | number | boolean =>
  value !== undefined && value !== null;

export function encodePairs(pairs: Record<string, FormValue>): string {
  return Object.entries(pairs)
    .flatMap(([name, value]) => (Array.isArray(value) ? value : [value]).map((one) => [name, one] as const))
    .filter(([, value]) => present(value))
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
}

export function withQuery(url: string, query?: Record<string, QueryValue>): string {
  const text = query ? encodePairs(query) : '';
  if (!text) return url;
  return url + (url.includes('?') ? '&' : '?') + text;
}

function parseBody(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** Whether the text is an HTML page. Networks that want a sign-in, and proxies, send one with status 200. */
export const isPage = (text: string): boolean => text.trimStart().startsWith('<');

/** `defaults` are the headers of all requests. If it is a function, it is called for each request. */
export class HttpClient {
  constructor(
    private readonly defaults: Record<string, string> | (() => Record<string, string>) = {},
    public onResponse?: ResponseHook,
  ) {}

  get headers(): Record<string, string> {
    return typeof this.defaults === 'function' ? this.defaults() : this.defaults;
  }

  get = <T = unknown>(url: string, options?: HttpOptions) => this.request<T>('GET', url, options);
  post = <T = unknown>(url: string, options?: HttpOptions) => this.request<T>('POST', url, options);
  put = <T = unknown>(url: string, options?: HttpOptions) => this.request<T>('PUT', url, options);
  patch = <T = unknown>(url: string, options?: HttpOptions) => this.request<T>('PATCH', url, options);
  delete = <T = unknown>(url: string, options?: HttpOptions) => this.request<T>('DELETE', url, options);

  async request<T = unknown>(
    method: HttpMethod,
    url: string,
    { query, headers, json, form, text: plain, timeout }: HttpOptions = {},
  ): Promise<HttpResponse<T>> {
    const request: HttpRequest = {
      method,
      url: withQuery(url, query),
      headers: { ...this.headers, ...headers },
      json,
      form,
      text: plain,
    };
    let body = plain;
    if (form) {
      body = encodePairs(form);
      request.headers['Content-Type'] = 'application/x-www-form-urlencoded';
    } else if (json !== undefined) {
      body = JSON.stringify(json);
      request.headers['Content-Type'] ??= 'application/json';
    }

    // Pending entries are stored first: otherwise the app might end after the service has got the request, but before
    // the phone has stored what belongs to it.
    const writing = method !== 'GET' && keyValueStore.writing;
    if (writing) await writing;
    const { answer, text } = await exchange(
      send,
      request.url,
      { method, headers: request.headers, body },
      timeout,
    ).catch((reason) => {
      onNoAnswer?.();
      throw new HttpFailure('Network Error', request, undefined, reason instanceof SilenceError);
    });
    if (answer.ok && isPage(text)) throw new HttpFailure('A web page came in place of the answer', request);
    request._response = text;
    const response: HttpResponse = {
      status: answer.status,
      data: parseBody(text),
      headers: Object.fromEntries(answer.headers.entries()),
      request,
    };
    if (!answer.ok) {
      await onRefusal?.(response);
      throw new HttpFailure(`Request failed with status ${answer.status}`, request, response);
    }
    return (this.onResponse ? await this.onResponse(response) : response) as HttpResponse<T>;
  }
}
