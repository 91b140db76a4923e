import { Hono } from 'hono';
import { Accounts } from '../accounts/accounts';
import { type Context, refuse, type ServiceEnv, tokenOf } from '../app';
import { routes } from '../routes';
import type { Fault, LoggedRequest, StandIn } from '../types';
import { Broadcast } from './broadcast';
import { ConnectionDropped, Faults, hold, spoiltAnswer } from './faults';
import { readRequest } from './request';
import { keepWorld } from './savedWorld';
import { defaultSettings, resetSettings } from './settings';

const CROSS_ORIGIN = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET,HEAD,POST,PUT,PATCH,DELETE,OPTIONS',
  'Access-Control-Allow-Headers': 'Authorization,Content-Type,trivona-ver,lang,apiKey',
};

/** Longest length of the log. A server that runs for days drops its oldest requests. */
const LOG_LIMIT = 5000;

const isControl = (path: string) => path.startsWith('/control/');

const untilAborted = (answer: Promise<Response>, signal?: AbortSignal | null): Promise<Response> =>
  signal
    ? Promise.race([
        answer,
        new Promise<never>((_, fail) => {
          const abort = () => fail(new Error('The request was aborted'));
          if (signal.aborted) abort();
          signal.addEventListener('abort', abort);
        }),
      ])
    : answer;

function createContext(): Context {
  const accounts = new Accounts();
  const context: Context = {
    settings: defaultSettings(),
    log: [],
    faults: new Faults(),
    accounts,
    world: {},
    broadcast: new Broadcast(),
    signedIn: async (c, next) => {
      const account = accounts.byToken(tokenOf(c));
      if (!account) return refuse(c, 401, 'invalid_token', 'The access token is missing or unknown');
      c.set('account', account);
      return next();
    },
    reset() {
      resetSettings(context.settings);
      context.log.length = 0;
      context.faults.clear();
      context.accounts.reset();
      context.world = {};
      context.broadcast.remoteConfig = {};
    },
  };
  return context;
}

export interface ServedStandIn extends StandIn {
  handle(request: Request): Promise<Response>;
  /** Writes the world into its file, if it has one. */
  save(): void;
}

/** With `worldFile`, the service goes on with the data of its last run. */
export function createStandIn(worldFile?: string): ServedStandIn {
  const context = createContext();
  const saved = worldFile ? keepWorld(context, worldFile) : undefined;
  const app = new Hono<ServiceEnv>();
  for (const register of routes) register(app, context);
  app.notFound((c) => refuse(c, 404, 'not_found', `${c.req.method} ${c.req.path} is not a call`));

  /**
   * A request whose answer a fault replaces or drops doesn't reach the service. With only a `delay`, the request is
   * carried out at once, and its answer waits.
   */
  async function answer(request: Request, read: LoggedRequest): Promise<Response> {
    const spoilt = isControl(read.path) ? undefined : context.faults.take(read);
    const { url, method, headers } = request;
    const carryOut = () => app.fetch(new Request(url, { method, headers }), { body: read.body });
    if (!spoilt) return carryOut();
    const { fault } = spoilt;
    const response = fault.drop ? undefined : (spoiltAnswer(fault) ?? (await carryOut()));
    await hold(spoilt);
    if (!response) throw new ConnectionDropped();
    return response;
  }

  async function handle(request: Request): Promise<Response> {
    if (request.method === 'OPTIONS') return new Response(null, { status: 204, headers: CROSS_ORIGIN });
    const read = await readRequest(request);
    if (!isControl(read.path)) {
      context.log.push(read);
      if (context.log.length > LOG_LIMIT) context.log.shift();
    }
    const response = await answer(request, read);
    read.status = response.status;
    saved?.touch();
    for (const [name, value] of Object.entries(CROSS_ORIGIN)) response.headers.set(name, value);
    return response;
  }

  return {
    handle,
    save: () => saved?.save(),
    // `signal` isn't given to `Request`, because a test environment may have another AbortSignal class than the one
    // that it accepts.
    fetch: (url, { signal, ...init } = {}) => untilAborted(handle(new Request(url, init)), signal),
    log: context.log,
    fault: (fault: Fault) => context.faults.add(fault),
    tokenOf: (sample) => context.accounts.sample(sample).token,
    endSignIns: (sample) => context.accounts.endSignIns(context.accounts.sample(sample)),
    settings: context.settings,
    reset: context.reset,
  };
}
