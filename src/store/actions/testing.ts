import { givenAnswers } from '../../api/testing';

type Answer = { status?: number; body?: unknown } | 'no answer';
type Reply = Answer | ((body: unknown) => Answer);

export interface Call {
  /** Such as "PATCH /user/info". */
  name: string;
  token?: string;
  body?: unknown;
}

const read = (body = ''): unknown => {
  try {
    return JSON.parse(body);
  } catch {
    return Object.fromEntries(new URLSearchParams(body));
  }
};

/**
 * For tests: answers the main API by method and path, and everything else with an empty record. Returns the list of
 * calls.
 */
export function serve(replies: Record<string, Reply>): Call[] {
  const calls: Call[] = [];
  givenAnswers(({ method, url, headers, body }) => {
    const name = `${method} ${new URL(url).pathname.replace('/api', '')}`;
    calls.push({ name, token: headers.Authorization?.replace('Bearer ', ''), body: body && read(body) });
    const reply = replies[name] ?? { body: {} };
    return typeof reply === 'function' ? reply(calls[calls.length - 1].body) : reply;
  });
  return calls;
}

export const namesOf = (calls: Call[]) => calls.map(({ name }) => name);

/** Fake timers that leave the answers of `serve` alone. */
export const fakeTime = (now?: Date) =>
  jest.useFakeTimers({ now, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });

/** Waits until everything has ended that needs no timer. */
export const settle = async () => {
  for (let i = 0; i < 20; i++) await new Promise(setImmediate);
};
