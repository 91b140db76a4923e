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

/** For each of the two questions at the start, in seconds. On a slower line the update waits for the next start. */
const PATIENCE = 3;

const inTime = <Answer>(answer: Promise<Answer>): Promise<Answer | undefined> =>
  timely(answer, PATIENCE).catch(() => undefined);

/** What the splash shows of the check, and whether it may go on. */
const setState = (message: string, value: 0 | 1) => root.dispatch({ type: 'CPState', message, value });
const done = () => setState('', 1);

/** By now the user may be in the middle of something. */
const installLater = (late?: UpdatePackage) => late?.install({ immediately: false });

/** Brings the app's code up to date and its layout into the given writing direction. */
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
    const check = State.isArabicLang() ? codePushHandler_ArabicVersion : codePushHandler_EnglishVersion;
    check(...run).catch(services.SentryManager.logError);
  } catch (error) {
    services.SentryManager.logError(error);
  }
}

/** Asks the service how to update, then checks. Where no update can come there is only the direction to look at. */
export async function codePushManager(onStatus: OnStatus, onProgress: OnProgress): Promise<void> {
  // Without an answer the defaults serve.
  const config = takesUpdates() ? await inTime(API.CodePushConfig('Production')) : undefined;
  codePushHandler(config, onStatus, onProgress);
  if (config) root.dispatch({ type: 'CODE_PUSH_CONFIGS', data: config });
}

/** The check at the start of the app, whose progress the splash shows. */
export class CodePushInit {
  /** An update that the splash waits for is on its way. */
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
