import { replaceFetch } from '../platform/http';

export interface SentRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: string;
}

type Answer = { status?: number; body?: unknown } | 'no answer';

/** For tests: answers every request without a network. Returns a live list of the sent requests. */
export function givenAnswers(answer: (request: SentRequest) => Answer): SentRequest[] {
  const sent: SentRequest[] = [];
  replaceFetch(async (url, init) => {
    const request = { url, ...init } as SentRequest;
    sent.push(request);
    const reply = answer(request);
    if (reply === 'no answer') throw new TypeError('Failed to fetch');
    const { status = 200, body = '' } = reply;
    return new Response(typeof body === 'string' ? body : JSON.stringify(body), { status });
  });
  return sent;
}
