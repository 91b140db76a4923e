import type { StandIn } from '../../service/types';
import { replaceFetch } from '../platform/http';

const PAGE = '<!doctype html><html><body>Sign in to this network</body></html>';
const never = () => new Promise<never>(() => undefined);

type Answer = (carryOut: () => Promise<Response>) => Promise<Response>;

/** For tests: ways in which a request fails. With "carried out" the service has received the request. */
export const FAULTS = {
  refused: async () => Response.json({ error: 'refused', error_description: 'Refused' }, { status: 400 }),
  'out of order': async () => new Response('Internal error', { status: 500 }),
  'out of order, with a reason': async () =>
    Response.json({ error: 'down', error_description: 'Down' }, { status: 500 }),
  'never answered': never,
  'carried out, never answered': async (carryOut) => {
    await carryOut();
    return never();
  },
  'carried out, answer lost': async (carryOut) => {
    await carryOut();
    throw new TypeError('Failed to fetch');
  },
  'a page': async () => new Response(PAGE, { status: 200 }),
  'carried out, answered with nothing': async (carryOut) => {
    await carryOut();
    return new Response('', { status: 200 });
  },
  nothing: async () => new Response('', { status: 200 }),
  'a list': async () => Response.json([1, 2]),
  'a number': async () => Response.json(42),
  null: async () => Response.json(null),
  'wrong types': async () =>
    Response.json({ access_token: { a: 1 }, id: [], info: 'text', status: 'no', ac: 7, user: 'x', data: 3 }),
} satisfies Record<string, Answer>;

export type Fault = keyof typeof FAULTS;

/**
 * Sends requests to the stand-in service, but lets the first one for `path` fail. Returns a live count of the requests
 * for `path`.
 */
export function spoil(service: StandIn, path: string, fault: Fault): { count: number } {
  const asked = { count: 0 };
  replaceFetch(async (url, init) => {
    const carryOut = () => service.fetch(url, init);
    if (new URL(url).pathname !== path) return carryOut();
    asked.count += 1;
    return asked.count === 1 ? (FAULTS[fault] as Answer)(carryOut) : carryOut();
  });
  return asked;
}
