import { API } from '../api/API';
import type { UpdateConfig } from '../api/records';
import { settings } from '../api/settings';
import { sleep } from '../helpers/asyncSteps';
import { cpInitWaitTimeSeconds } from '../helpers/startDelays';
import { translate } from '../i18n';
import { device } from '../platform/device';
import { direction } from '../platform/direction';
import { allowRestarts } from '../platform/restart';
import { checkForUpdate, type DownloadProgress, type UpdateStatus } from '../platform/updates';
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

/** What the splash shows of the check, and whether it may go on. */
const setState = (message: string, value: 0 | 1) => root.dispatch({ type: 'CPState', message, value });
const done = () => setState('', 1);

/** Brings the app's code up to date and its layout into the given writing direction. */
const checkTowards =
  (rightToLeft: boolean): Run =>
  async (config, onStatus, onProgress, fromBackground = false) => {
    const key = config?.cpKey?.[device.platform] ?? DEFAULTS.cpKey[device.platform];
    runtime.cpWaitTime = config?.cpWaitTime ?? DEFAULTS.cpWaitTime;
    await sleep(cpInitWaitTimeSeconds);
    try {
      allowRestarts();
      const update = await checkForUpdate(key).catch(() => undefined);
      const turns = await canTurnLayout(rightToLeft);
      if (turns) await turnLayout(rightToLeft);
      if (turns && !update) return await direction.restart();

      const isWanted = turns || (config?.cpEnabled ?? DEFAULTS.cpEnabled);
      const immediately = Boolean(update?.isMandatory && (turns || !fromBackground));
      if (isWanted) void update?.install({ immediately, onStatus, onProgress });
      // An immediate one reports its own end.
      if (!isWanted || !immediately) done();
    } catch {
      direction.force(rightToLeft);
      done();
    }
  };

export const codePushHandler_ArabicVersion = checkTowards(true);
export const codePushHandler_EnglishVersion = checkTowards(false);

/** Starts the check for the chosen language. From the background on, nothing interrupts the user. */
export function codePushHandler(...run: Parameters<Run>): void {
  try {
    const isArabic = ['ar', 'eg'].includes(State.getAppState().appLang || 'ar');
    const check = isArabic ? codePushHandler_ArabicVersion : codePushHandler_EnglishVersion;
    check(...run).catch(services.SentryManager.logError);
  } catch (error) {
    services.SentryManager.logError(error);
  }
}

/** Asks the service how to update, then checks. */
export async function codePushManager(onStatus: OnStatus, onProgress: OnProgress): Promise<void> {
  let config: UpdateConfig;
  try {
    API.Init();
    config = await API.CodePushConfig('Production');
  } catch {
    return codePushHandler(undefined, onStatus, onProgress);
  }
  codePushHandler(config, onStatus, onProgress);
  root.dispatch({ type: 'CODE_PUSH_CONFIGS', data: config });
}

/** The check at the start of the app, whose progress the splash shows. */
export class CodePushInit {
  syncCodePush = (): Promise<void> =>
    codePushManager(this.codePushStatusDidChange, this.codePushDownloadDidProgress);

  codePushStatusDidChange = (status: UpdateStatus): void => {
    const report = (event: string, message: string, value: 0 | 1) => {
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
    const percent = ((receivedBytes / totalBytes) * 100).toFixed(0);
    setState(`${translate('codePush.message')} [ %${percent} ]`, 0);
  };
}
