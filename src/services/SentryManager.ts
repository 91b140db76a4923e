import { Cache } from '../api/Cache';
import { withoutTokens } from '../api/withoutTokens';
import { device } from '../platform/device';
import { onUncaughtError } from '../platform/uncaughtErrors';
import { provide } from '../runtime/services';
import { State } from '../store/state';
import { type CrashEvent, crashReports } from './crashReports';
import { getBundleId } from './deviceInfo';

/** Errors that come with normal use, or that nobody can fix. */
const EXPECTED = [
  'User did not share',
  'User cancelled image selection',
  'Network Error',
  'timeout exceeded',
  'Request failed with status code 404',
  'Required permission missing',
  'Cannot access images. Please allow access if you want to be able to select images.',
  'The operation couldn’t be completed. (Network request succeeded but the response was ignored error 0.)',
  'تعذر إكمال العملية. (خطأ 0 في Network request succeeded but the response was ignored.)',
  'cyclical structure in JSON object',
  'Tracking restricted',
  'Error in sendTokenToIntercom',
  'ERROR - [HTTP -1] - Something went wrong',
];

export function filterEvent(event: CrashEvent, original: unknown): CrashEvent | null {
  const isHandled = event.exception?.values?.[0]?.mechanism?.handled === true;
  const status = (original as { response?: { status?: number } } | undefined)?.response?.status;
  return isHandled || status === 404 ? null : event;
}

/** Whether the code came with the installed app rather than over the air. */
const isInitialRelease = (): boolean => Cache.version().endsWith('-00');

function getReleaseAndDist(): { release?: string; dist?: string } {
  if (isInitialRelease()) return {};
  const dist = Cache.version().replace('-', '');
  return { release: `${getBundleId()}@${Cache.appVersion()}+cp${device.platform}:${dist}`, dist };
}

function setUser(user: { id?: number }): void {
  crashReports.setUser({ ...user });
  crashReports.setTag('codepush.version', Cache.version());
  crashReports.setTag('app.app_build', Cache.appBuild());
}

function init(): void {
  if (__DEV__) return;
  crashReports.start({
    ...getReleaseAndDist(),
    environment: Cache.getEnv() === 'stage' ? 'stage' : 'live',
    ignoreErrors: EXPECTED,
    beforeSend: filterEvent,
  });
  onUncaughtError((error) => crashReports.captureException(error, false));
  try {
    setUser({ id: State.getUser().id });
  } catch {
    // Set again at sign-in or with the next profile load.
  }
}

/** Collects crash reports and logs for the developers. */
export const SentryManager = {
  init,
  setUser,
  isInitialRelease,
  getReleaseAndDist,
  logInfo(message: string, data: unknown = {}, category = 'info'): void {
    try {
      const text = withoutTokens(JSON.stringify(data));
      crashReports.addBreadcrumb({ category, message, level: 'info', data: { data: text } });
    } catch {
      // Data that can't be turned into JSON isn't logged.
    }
  },
  logEvent(name: string, params: Record<string, unknown> = {}): void {
    crashReports.addBreadcrumb({
      category: 'analytics event',
      message: name,
      level: 'info',
      data: { ...params },
    });
  },
  logMessage(text: string): void {
    if (!__DEV__) void crashReports.captureMessage(text);
  },
  /** Sent without the "handled" mark, since `filterEvent` drops marked errors. */
  logError(error: unknown): void {
    if (!__DEV__) crashReports.captureException(error).catch(() => undefined);
  },
};

provide({ SentryManager });
