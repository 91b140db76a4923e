import { API } from '../api/API';
import type { UpdateConfig } from '../api/records';
import { settings } from '../api/settings';
import { sleep } from '../helpers/asyncSteps';
import { cpInitWaitTimeSeconds } from '../helpers/startDelays';
import { percent, translate } from '../i18n';
import { device } from '../platform/device';
import { direction } from '../platform/direction';
import { allowRestarts } from '../platform/restart';
import { timely } from '../platform/timely';
import {
  checkForUpdate,
  type DownloadProgress,
  takesUpdates,
  type UpdatePackage,
  type UpdateStatus,
} from '../platform/updates';
import type { EventName } from '../runtime/events';
import { services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { root } from '../store/root';
import { State } from '../store/state';
import { canTurnLayout, turnLayout } from './turnLayout';

type OnStatus = (status: UpdateStatus) => void;
type OnProgress = (progress: DownloadProgress) => void;
type Run = (
  config?: UpdateConfig,
  onStatus?: OnStatus,
  onProgress?: OnProgress,
  fromBackground?: boolean,
) => Promise<void>;

const DEFAULTS = { cpKey: settings.updateKeys, cpEnabled: true, cpWaitTime: 40_000, cpRestart: true };

/** Seconds, for each of the two requests at the start. An update that is found later is installed at the next start. */
const PATIENCE = 3;

const inTime = <Answer>(answer: Promise<Answer>): Promise<Answer | undefined> =>
  timely(answer, PATIENCE).catch(() => undefined);

/** The text on the splash screen, and 1 once the screen may close. */
const setState = (message: string, value: 0 | 1) => root.dispatch({ type: 'CPState', message, value });
const done = () => setState('', 1);

/** The user may be in the middle of something by now, so the app doesn't restart. */
const installLater = (late?: UpdatePackage) => late?.install({ immediately: false });

/** Updates the app's code, and turns the layout if it has the wrong direction. */
const checkTowards =
  (rightToLeft: boolean): Run =>
  async (config, onStatus, onProgress, fromBackground = false) => {
    const key = config?.cpKey?.[device.platform] ?? DEFAULTS.cpKey[device.platform];
    runtime.cpWaitTime = config?.cpWaitTime ?? DEFAULTS.cpWaitTime;
    if (takesUpdates()) await sleep(cpInitWaitTimeSeconds);
    try {
      allowRestarts();
      const search = checkForUpdate(key).catch(() => undefined);
      const update = fromBackground ? await search : await inTime(search);
      const turns = await canTurnLayout(rightToLeft);
      if (turns) await turnLayout(rightToLeft);
      if (turns && !update) return await direction.restart();

      const isWanted = turns || (config?.cpEnabled ?? DEFAULTS.cpEnabled);
      const immediately = Boolean(update?.isMandatory && (turns || !fromBackground));
      if (isWanted) void update?.install({ immediately, onStatus, onProgress });
      if (isWanted && !update) void search.then(installLater);
      // An immediate update reports its own end over `onStatus`.
      if (!isWanted || !immediately) done();
    } catch {
      direction.force(rightToLeft);
      done();
    }
  };

export const codePushHandler_ArabicVersion = checkTowards(true);
export const codePushHandler_EnglishVersion = checkTowards(false);

/**
 * Checks for an update, and whether the layout fits the chosen language. With `fromBackground`, an update alone doesn't
 * interrupt the user.
 */
export function codePushHandler(...run: Parameters<Run>): void {
  try {
    const check = State.isArabicLang() ? codePushHandler_ArabicVersion : codePushHandler_EnglishVersion;
    check(...run).catch(services.SentryManager.logError);
  } catch (error) {
    services.SentryManager.logError(error);
  }
}

/**
 * Asks the service for the update settings, then checks. Where updates aren't possible, only the direction of the
 * layout is checked.
 */
export async function codePushManager(onStatus: OnStatus, onProgress: OnProgress): Promise<void> {
  // Undefined without an answer: then the defaults count.
  const config = takesUpdates() ? await inTime(API.CodePushConfig('Production')) : undefined;
  codePushHandler(config, onStatus, onProgress);
  if (config) root.dispatch({ type: 'CODE_PUSH_CONFIGS', data: config });
}

export class CodePushInit {
  isFetching = false;

  syncCodePush = (): Promise<void> =>
    codePushManager(this.codePushStatusDidChange, this.codePushDownloadDidProgress);

  codePushStatusDidChange = (status: UpdateStatus): void => {
    this.isFetching = status === 'downloading' || status === 'installing';
    const report = (event: EventName, message: string, value: 0 | 1) => {
      services.FacebookManager.event(event);
      setState(message, value);
    };
    if (status === 'checking') report('cp_checking_for_update', '', 0);
    if (status === 'downloading') report('cp_downloading_package', translate('codePush.update.status'), 0);
    if (status === 'installing') report('cp_installing_update', translate('codePush.update.status'), 0);
    if (status === 'upToDate') report('cp_up_to_date', '', 1);
    if (status === 'installed') report('cp_update_installed', translate('codePush.update.finished'), 1);
  };

  codePushDownloadDidProgress = ({ receivedBytes, totalBytes }: DownloadProgress): void => {
    const share = Math.round((receivedBytes / totalBytes) * 100);
    setState(`${translate('codePush.message')}: ${percent(share)}`, 0);
  };
}
