import { API } from '../../api/API';
import { Cache } from '../../api/Cache';
import { dayOf } from '../../platform/dates';
import { getNetInfo } from '../../platform/network';
import { takesUpdates } from '../../platform/updates';
import type { ScreenProps } from '../../runtime/routes';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { CodePushInit } from '../../services/updateCheck';
import { State, store } from '../../store';
import { getNutrQuestions } from '../../store/actions/nutritionQuestions';
import {
  appStartupNativePopupsDone,
  resetCalendarAndNut,
  setAppLastActive,
} from '../../store/actions/setters';
import { getStartupData } from '../../store/actions/startupData';
import { waitForStore } from '../../store/waitForStore';
import { cacheManager } from '../../ui/CacheManager';
import { findTrainer, openFirstScreen } from './firstScreen';
import { preCached } from './preCached';

type Timer = ReturnType<typeof setTimeout>;

/** In milliseconds. */
const SHORT_WAIT = 2000;
const WAIT_FOR_START_DATA = 5000;
const WAIT_BEFORE_CHOICE = 500;
/** After this time the first screen opens, even if requests are still running. */
const LIMIT = 9000;
/** The longest wait while an update is being downloaded, unless the service names another. */
const LONGEST_WAIT = 40_000;
const SPINNER_AFTER = 10_000;

/**
 * The work behind the splash screen: waits for the update check if the build takes updates, starts loading what the
 * first screens need, and opens the first screen. The splash can show more than once in a run of the app, so all state
 * belongs to the instance.
 */
export class Splash {
  private readonly limitAt = Date.now() + LIMIT;
  private readonly waitsForUpdates = takesUpdates();
  private readonly check = new CodePushInit();
  private movedOn = false;
  private doneWait?: Timer;
  private configuredWait?: Timer;
  private limitWait?: Timer;
  private spinnerTimer?: Timer;
  private startWait?: Timer;
  private endUpdateWatch: () => void;
  private endDataWatch?: () => void;

  constructor(
    private navigation: ScreenProps<'Home'>['navigation'],
    private showSpinner: () => void,
  ) {
    void this.check.syncCodePush();
    store.dispatch({ type: 'Refresh' });
    store.dispatch({ type: 'ShowRate', data: false });
    store.dispatch({ type: 'SetRate' });
    this.endUpdateWatch = waitForStore(
      () =>
        State.getCpValue() === 1 &&
        (() => {
          if (!this.movedOn) this.doneWait = setTimeout(this.moveon, this.waitsForUpdates ? SHORT_WAIT : 0);
        }),
    );
    this.limitWait = setTimeout(this.passLimit, this.timeLeft());
    if (this.waitsForUpdates) void this.armConfiguredWait();
  }

  /** Milliseconds until the first screen has to be chosen. */
  private timeLeft(): number {
    return Math.max(0, this.limitAt - WAIT_BEFORE_CHOICE - Date.now());
  }

  private passLimit = (): void => {
    if (this.check.isFetching) this.limitWait = setTimeout(this.passLimit, WAIT_BEFORE_CHOICE);
    else this.moveon();
  };

  /** Sets the longest wait for the update check, which loads the same configuration at the same time. */
  private async armConfiguredWait(): Promise<void> {
    // On a dead connection, the request below may never be answered.
    this.configuredWait = setTimeout(this.moveon, LONGEST_WAIT);
    const longest = await this.askLongestWait();
    const { isConnected } = await getNetInfo();
    if (this.movedOn) return;
    clearTimeout(this.configuredWait);
    const wait = State.getCpValue() !== 1 && isConnected ? longest : SHORT_WAIT;
    this.configuredWait = setTimeout(this.moveon, wait);
  }

  private async askLongestWait(): Promise<number> {
    let asked: number | undefined;
    try {
      asked = (await API.CodePushConfig('Production')).cpWaitTime;
    } catch {
      // Without an answer, the value from the update check is used.
    }
    return asked || runtime.cpWaitTime || LONGEST_WAIT;
  }

  mount(): void {
    runtime.appNavigation = this.navigation;
    try {
      services.AttributionManager.init();
    } catch {
      // The app starts without it.
    }
    store.dispatch(getNutrQuestions());
    services.FacebookManager.event('splash_start', { cb_version: Cache.version() });
    store.dispatch(getStartupData(this.navigation));
    findTrainer();
    this.spinnerTimer = setTimeout(this.showSpinner, SPINNER_AFTER);
    void cacheManager.cachingMultipleFiles(preCached);
    services.CloudMessagingManager.setNavigation(this.navigation);
  }

  clearTimeouts(): void {
    clearTimeout(this.doneWait);
    clearTimeout(this.configuredWait);
    clearTimeout(this.limitWait);
    clearTimeout(this.spinnerTimer);
  }

  /** Called by each of the waits; only the first call counts. */
  moveon = (): void => {
    if (this.movedOn) return;
    this.movedOn = true;
    this.clearTimeouts();
    // Not `State.getStartUpData()`, which always returns a value.
    const hasStartData = () => Boolean(State.getAppState().startupdata);
    if (hasStartData()) {
      this.start();
      return;
    }
    this.endDataWatch = waitForStore(() => hasStartData() && this.start);
    this.startWait = setTimeout(this.start, Math.min(WAIT_FOR_START_DATA, this.timeLeft()));
  };

  start = (): void => {
    this.endUpdateWatch();
    this.leave();
    store.dispatch({ type: 'CPState', message: '', value: 0 });
    store.dispatch(appStartupNativePopupsDone(true));
    const today = dayOf();
    const lastActive = State.getAppState().appLastActive || today;
    store.dispatch(setAppLastActive(today));
    runtime.appNavigation = this.navigation;
    services.FacebookManager.event('splash_end');
    try {
      if (lastActive < today) store.dispatch(resetCalendarAndNut());
      setTimeout(this.handleNavigation, this.waitsForUpdates ? WAIT_BEFORE_CHOICE : 0);
    } catch {
      this.handleNavigation();
    }
  };

  handleNavigation = (): void => openFirstScreen(this.navigation, Math.max(0, this.limitAt - Date.now()));

  /** Called when the screen leaves the stack. If the first screen is already being chosen, that goes on. */
  leave(): void {
    clearTimeout(this.startWait);
    this.endDataWatch?.();
  }
}
