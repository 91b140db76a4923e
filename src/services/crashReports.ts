import { describeFailure } from '../api/describeFailure';
import release from '../api/release.json';
import { settings } from '../api/settings';
import { device } from '../platform/device';
import { HttpClient } from '../platform/http';
import { randomId } from '../platform/ids';
import { getBundleId, getVersion } from './deviceInfo';

export interface Breadcrumb {
  category: string;
  message: string;
  level: 'info';
  data: Record<string, unknown>;
}

interface Stack {
  frames: object[];
}

interface CrashException {
  type: string;
  value: string;
  stacktrace?: Stack;
  mechanism?: { type: string; handled: boolean };
}

/** A crash report in Sentry's format. */
export interface CrashEvent {
  message?: string;
  exception?: { values: CrashException[] };
  /** The stack of a message; exceptions have their own. */
  threads?: { values: { id: number; current: boolean; stacktrace: Stack }[] };
}

export interface CrashReportOptions {
  /** Names the code. By default that of the installed app, by its version and build. */
  release?: string;
  dist?: string;
  environment: string;
  ignoreErrors: string[];
  beforeSend(event: CrashEvent, original: unknown): CrashEvent | null;
}

const MOST_BREADCRUMBS = 100;

let options: CrashReportOptions | undefined;
let lastEvent: string | undefined;
let breadcrumbs: (Breadcrumb & { timestamp: number })[] = [];
const scope: { user: object; tags: Record<string, string> } = { user: {}, tags: {} };

/** Matches "at name (file:line:column)" and "name@file:line:column". */
const FRAME = /^\s*(?:at (?:(.*?) \()?|(.*?)@)(?:address at )?(.*?):(\d+):(\d+)\)?$/;

/** Sentry wants the innermost call last. */
const stackOf = (stack = ''): Stack => ({
  frames: stack
    .split('\n')
    .map((line) => FRAME.exec(line))
    .filter((parts) => parts !== null)
    .map(([, name, name2, filename, lineno, colno]) => ({
      function: name || name2 || '?',
      filename,
      lineno: Number(lineno),
      colno: Number(colno),
      in_app: true,
    }))
    .reverse(),
});

function address(): string | undefined {
  const parts = /^(https?:\/\/)([^:@/]+)@([^/]+)\/(\d+)$/.exec(settings.crashReports);
  if (!parts) return undefined;
  const [, protocol, key, host, project] = parts;
  return `${protocol}${host}/api/${project}/envelope/?sentry_version=7&sentry_key=${key}`;
}

/** A browser names its system itself, in the headers of the request. */
const contexts = () =>
  device.isBrowser
    ? undefined
    : {
        os: { name: device.platform === 'ios' ? 'iOS' : 'Android', version: device.osVersion },
        device: { model: device.model },
      };

async function send(event: CrashEvent, original?: unknown): Promise<void> {
  const url = address();
  if (!options || !url) return;
  const { environment, ignoreErrors, beforeSend } = options;
  const build = device.appBuild || String(release.build);
  const text = event.message ?? event.exception?.values[0].value ?? '';
  if (ignoreErrors.some((ignored) => text.includes(ignored))) return;
  const wanted = beforeSend(event, original);
  // An error that is thrown again in every frame is reported once, not sixty times a second.
  const all = JSON.stringify(wanted);
  if (!wanted || all === lastEvent) return;
  lastEvent = all;
  const event_id = randomId().replace(/-/g, '');
  const report = {
    ...wanted,
    ...scope,
    event_id,
    timestamp: Date.now() / 1000,
    platform: 'javascript',
    level: event.exception ? 'error' : 'info',
    release: options.release ?? `${getBundleId()}@${getVersion()}+${build}`,
    dist: options.dist ?? build,
    contexts: contexts(),
    environment,
    breadcrumbs,
  };
  const parts = [{ event_id, sent_at: new Date().toISOString() }, { type: 'event' }, report];
  try {
    await new HttpClient().post(url, { text: parts.map((part) => JSON.stringify(part)).join('\n') });
  } catch {
    // A failure to report is not reported.
  }
}

export const crashReports = {
  start(own: CrashReportOptions): void {
    options = own;
  },
  setUser(user: object): void {
    scope.user = user;
  },
  setTag(name: string, value: string): void {
    scope.tags[name] = value;
  },
  addBreadcrumb(breadcrumb: Breadcrumb): void {
    breadcrumbs = [...breadcrumbs, { ...breadcrumb, timestamp: Date.now() / 1000 }].slice(-MOST_BREADCRUMBS);
  },
  captureMessage: (message: string) =>
    send({
      message,
      threads: { values: [{ id: 0, current: true, stacktrace: stackOf(new Error().stack) }] },
    }),
  async captureException(error: unknown, handled?: boolean): Promise<void> {
    // Errors without a stack, such as failed requests, get that of the caller.
    const reporter = handled === false ? undefined : new Error().stack;
    const { name, message, stack = reporter, request } = describeFailure(error);
    const value = request ? `${message} ${request}` : message;
    const mechanism = handled === undefined ? undefined : { type: 'generic', handled };
    const exception = { type: name, value, stacktrace: stackOf(stack), mechanism };
    return send({ exception: { values: [exception] } }, error);
  },
};
