import { Cache } from '../api/Cache';
import { DateHelper } from '../helpers/DateHelper';
import { date } from '../platform/dates';
import { device } from '../platform/device';
import type { EventName } from '../runtime/events';
import { services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { reloadProgram } from '../store/actions/reloadProgram';
import { getDataFromLocalStorage, setDataToLocalStorage } from '../store/localStorage';
import { State } from '../store/state';
import { codePushHandler } from './updateCheck';

const FIRST_LAUNCH = 'APP_STATE_EVENTS_FIRST_LAUNCH_KEY';
const LAST_OPEN = 'APP_STATE_EVENTS_LAST_OPEN_DATE';
const VERSION = 'APP_STATE_EVENTS_APP_VERSION_KEY';
const BUILD = 'APP_STATE_EVENTS_APP_BUILD_KEY';

const installed = () => ({ build: device.appBuild, version: Cache.installedVersion() });
const report = (event: EventName, properties: Record<string, unknown>) =>
  services.TrivonaAnalytics.event(event, properties);

/** Not awaited. A failure, as on a full phone, is ignored. */
const keep = (key: string, value: unknown): void =>
  void setDataToLocalStorage(key, value).catch(() => undefined);
const keepLastOpen = () => keep(LAST_OPEN, new Date().toISOString());
const startSession = () => {
  runtime.trivona_session_id = Date.now();
};

function keepInstalled(): void {
  const { build, version } = installed();
  keep(VERSION, version);
  keep(BUILD, build);
}

/** Called when the user has confirmed a language: the app counts as installed from then on. */
export async function onAppInstalled(): Promise<void> {
  if (await getDataFromLocalStorage(FIRST_LAUNCH)) return;
  const { build, version } = installed();
  startSession();
  report('Application Installed', { build, version });
  report('Application Opened', { build, from_background: false, version });
  keepLastOpen();
  keep(FIRST_LAUNCH, true);
  keepInstalled();
  services.CloudMessagingManager.reBuildNoSignupNotification();
}

/** Reports an update since the last start. Resolves whether the app counts as installed, see `onAppInstalled`. */
export async function onAppUpdated(): Promise<boolean | null> {
  const isInstalled = await getDataFromLocalStorage<boolean>(FIRST_LAUNCH);
  if (!isInstalled) return isInstalled;
  const [previous_version, previous_build] = await Promise.all([
    getDataFromLocalStorage(VERSION),
    getDataFromLocalStorage(BUILD),
  ]);
  const { build, version } = installed();
  if (version !== previous_version || build !== previous_build) {
    report('Application Updated', { build, previous_build, previous_version, version });
    keepInstalled();
  }
  return isInstalled;
}

export function onAppOpen(): void {
  const { build, version } = installed();
  startSession();
  keepLastOpen();
  report('Application Opened', { build, from_background: false, version });
}

export async function onAppOpenFromBackground(): Promise<void> {
  // Until the dialogs of the start are done, the splash screen does all of this.
  if (!State.isAppStartupNativePopupsDone()) return;
  startSession();
  report('Application Opened', { from_background: true, ...installed() });
  try {
    const lastOpen = await getDataFromLocalStorage<string>(LAST_OPEN);
    const reload = () => {
      if (State.IsLoggedIn()) void reloadProgram(true, true);
    };
    if (lastOpen && DateHelper.dateDiffInDays(date(lastOpen), date()) > 0) reload();
    const expires = State.getSubsState().subs?.[0]?.nutration?.expire_date;
    if (expires && date().isAfter(date(expires))) reload();
    codePushHandler(State.getAppState().codePushConfigs, undefined, undefined, true);
  } catch {
    // Tried again at the next return to the app.
  }
}

export function onAppBackgrounded(): void {
  if (!State.isAppStartupNativePopupsDone()) return;
  keepLastOpen();
  report('Application Backgrounded', installed());
}
