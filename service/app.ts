import type { Hono, Context as HonoContext, MiddlewareHandler } from 'hono';
import type { Account } from './accounts/account';
import type { Accounts } from './accounts/accounts';
import type { Broadcast } from './frame/broadcast';
import type { StandInControls } from './frame/standIn';
import { type Language, say, type Words } from './words';

export interface ServiceEnv {
  /** The parsed JSON or form body, as the frame read it. */
  Bindings: { body?: unknown };
  /** Only behind `signedIn`. */
  Variables: { account: Account };
}

export type App = Hono<ServiceEnv>;
export type Call = HonoContext<ServiceEnv>;

/** What the routes of every topic share. */
export interface Context extends StandInControls {
  accounts: Accounts;
  /** Refuses a call without a known token; behind it `c.var.account` is the caller. */
  signedIn: MiddlewareHandler<ServiceEnv>;
  /** Another object after each reset: the owner of data that belongs to nobody (see `keeper`). */
  world: object;
  broadcast: Broadcast;
}

/** Registers the calls of one topic. */
export type Routes = (app: App, context: Context) => void;

/** The fields of the request's body; none when there is no record. */
export function bodyOf<T extends object>(c: Call): Partial<T> {
  const body = c.env.body;
  return typeof body === 'object' && body !== null ? (body as Partial<T>) : {};
}

/** By which the request names its user. */
export const tokenOf = (c: Call): string | undefined =>
  /^Bearer (.+)$/.exec(c.req.header('authorization') ?? '')?.[1] ?? c.req.query('access_token');

/** The language of the answer. Calls of the metrics service don't name it; there the browser's counts. */
export function languageOf(c: Call): Language {
  const language = c.req.header('lang') ?? c.req.header('accept-language');
  if (language?.startsWith('en')) return 'en';
  // The app's name for Standard Arabic; browsers say more, as "ar-EG".
  return language === 'ar' ? 'standard' : 'ar';
}

/** A refusal of the main API; `reason` is a code, or words for the user. */
export function refuse(c: Call, status: 400 | 401 | 404, error: string, reason: string | Words = error) {
  const text = typeof reason === 'string' ? reason : say(reason, languageOf(c));
  return c.json({ error, error_description: text }, status);
}

/** All that the topics keep for an owner, by name. */
export const keptFor = new WeakMap<object, Record<string, unknown>>();

/**
 * Data that one topic keeps for an owner (an account, or `context.world`): made at first use, forgotten
 * with its owner, saved with the world. So it is plain data: records, lists, maps, sets, dates and bytes, no
 * functions or classes.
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
