import { type HttpClient, HttpFailure, type HttpResponse, type QueryValue } from '../platform/http';
import { services } from '../runtime/services';
import { Cache } from './Cache';

const POLL_EVERY = 3000;
const POLLS = 61;

/** Running operations of all clients, by name and token: the next user needn't wait for the previous one's. */
const running = new Set<string>();

interface ResultAnswer {
  status?: 'inprogress' | 'done' | 'notfound';
  result?: Record<string, unknown>;
}

/**
 * Starts a long-running operation and resolves with its result, to which `api_type` "async" is added. `client` must
 * have been prepared with `interceptLongRunning`.
 */
export async function requestAsyncOperation<Result>(
  client: HttpClient,
  name: string,
  parameters: Record<string, QueryValue>,
): Promise<Result> {
  const operation = `${name} ${client.headers.Authorization ?? ''}`;
  if (running.has(operation)) throw 'Already Running';
  running.add(operation);
  try {
    const url = `${Cache.AsyncBaseURL()}/operation/${encodeURIComponent(name)}`;
    return (await client.get<Result>(url, { query: parameters })).data;
  } finally {
    running.delete(operation);
  }
}

/** Makes a client wait for the result if the service has only accepted the operation, with status 202. */
export function interceptLongRunning(client: HttpClient): void {
  client.onResponse = async (response) => {
    const isOrder =
      response.status === 202 && response.request.url.startsWith(`${Cache.AsyncBaseURL()}/operation/`);
    if (!isOrder) return response;

    const { orderId } = response.data as { orderId: string };
    const { status, result } = await waitForResult(client, orderId);
    if (status === 'notfound') throw '404 Profile Not found !';
    if (!result) throw new HttpFailure('The operation gave no result', response.request, response);
    return { ...response, data: { ...result, api_type: 'async' } };
  };
}

/** Polls for the result, and asks a last time when a push message says that it is ready. */
function waitForResult(client: HttpClient, orderId: string): Promise<ResultAnswer> {
  const { CloudMessagingManager } = services;
  const fetchResult = () =>
    client.get<ResultAnswer>(`${Cache.AsyncBaseURL()}/fetchResult`, { query: { orderId } });

  return new Promise<ResultAnswer>((resolve, reject) => {
    let polls = 0;
    let notified = false;
    let last: HttpResponse<ResultAnswer> | undefined;
    let failure: unknown = new Error('No answer');

    const end = () => {
      clearInterval(timer);
      CloudMessagingManager.removeAsyncCallback(orderId);
      if (last) resolve(last.data);
      else reject(failure);
    };
    const ask = async () => {
      try {
        last = await fetchResult();
        if (last.data && last.data.status !== 'inprogress') end();
      } catch (reason) {
        failure = reason;
      }
    };
    const timer = setInterval(() => {
      if (notified) return;
      // Only now, so that the last request had as much time for its answer as the others.
      if (polls === POLLS) return end();
      polls += 1;
      ask();
    }, POLL_EVERY);
    CloudMessagingManager.addAsyncCallback(orderId, async () => {
      notified = true;
      await ask();
      end();
    });
  });
}
