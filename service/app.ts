import type { Hono, Context as HonoContext, MiddlewareHandler } from 'hono';
import type { Account } from './accounts/account';
import type { Accounts } from './accounts/accounts';
import type { Broadcast } from './frame/broadcast';
import type { Faults } from './frame/faults';
import type { StandIn } from './types';
import { type Language, say, type Words } from './words';

export interface ServiceEnv {
  /** The parsed JSON or form body, from `readRequest`. */
  Bindings: { body?: unknown };
  /** Set by `signedIn`, so only there for routes that use it. */
  Variables: { account: Account };
}

export type App = Hono<ServiceEnv>;
export type Call = HonoContext<ServiceEnv>;

/** Shared by all routes. */
export interface Context extends Pick<StandIn, 'settings' | 'log' | 'reset'> {
  faults: Faults;
  accounts: Accounts;
  /** Middleware: refuses requests without a known token. For all others, `c.var.account` is the user. */
  signedIn: MiddlewareHandler<ServiceEnv>;
  /** Owner of the data that belongs to no account, see `keeper`. Each reset replaces it, which drops that data. */
  world: object;
  broadcast: Broadcast;
}

/** Registers the calls of one topic. */
export type Routes = (app: App, context: Context) => void;

/** The request's body, or an empty record if it isn't an object. */
export function bodyOf<T extends object>(c: Call): Partial<T> {
  const body = c.env.body;
  return typeof body === 'object' && body !== null ? (body as Partial<T>) : {};
}

/** The access token, from the header or the query. */
export const tokenOf = (c: Call): string | undefined =>
  /^Bearer (.+)$/.exec(c.req.header('authorization') ?? '')?.[1] ?? c.req.query('access_token');

/**
 * The language of the answer. Requests to the metrics API have no `lang` header: there the language of the profile
 * counts, and without one the browser's.
 */
export function languageOf(c: Call): Language {
  const language = c.req.header('lang') ?? c.var.account?.user.info.lang ?? c.req.header('accept-language');
  if (language?.startsWith('en')) return 'en';
  // The app sends "ar" for Standard Arabic. Browsers send more, such as "ar-EG", and get Egyptian Arabic.
  return language === 'ar' ? 'standard' : 'ar';
}

/** How the main API reports an error. `reason` is a code, or a text for the user. */
export function refuse(
  c: Call,
  status: 400 | 401 | 403 | 404,
  error: string,
  reason: string | Words = error,
) {
  const text = typeof reason === 'string' ? reason : say(reason, languageOf(c));
  return c.json({ error, error_description: text }, status);
}

/** The data of each owner, by the names given to `keeper`. */
export const keptFor = new WeakMap<object, Record<string, unknown>>();

/**
 * Returns a function that finds one kind of data of an owner: an account, or `context.world`. The data is created at
 * first use, dropped with its owner, and stored with the saved world. So it must be plain data: records, lists, maps,
 * sets, dates and bytes, no functions or classes.
 */
export function keeper<Owner extends object, T>(
  name: string,
  make: (owner: Owner) => T,
): (owner: Owner) => T {
  return (owner) => {
    const kept = keptFor.get(owner) ?? {};
    keptFor.set(owner, kept);
    if (!(name in kept)) kept[name] = make(owner);
    return kept[name] as T;
  };
}
