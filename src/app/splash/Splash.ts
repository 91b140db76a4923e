import { API } from '../../api/API';
import { Cache } from '../../api/Cache';
import { METRIC_IDS } from '../../api/metricIds';
import { dayOf } from '../../platform/dates';
import { getNetInfo } from '../../platform/network';
import type { ScreenProps } from '../../runtime/routes';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { CodePushInit } from '../../services/updateCheck';
import { State, store } from '../../store';
import {
  appStartupNativePopupsDone,
  getNutrQuestions,
  getStartupData,
  programMatch,
  resetCalendarAndNut,
  setAppLastActive,
} from '../../store/actions';
import { cacheManager } from '../../ui/CacheManager';
import { matchingRecord } from './matchingRecord';
import { preCached } from './preCached';

type Timer = ReturnType<typeof setTimeout>;

/** In milliseconds. */
const SHORT_WAIT = 2000;
const LONGEST_WAIT = 40_000;
const SPINNER_AFTER = 10_000;
const WAIT_FOR_START_DATA = 5000;
const WAIT_BEFORE_CHOICE = 500;
const WAIT_FOR_TRAINER = 15_000;

const trainerWithProfile = () => {
  const trainer = State.getTrainerOfUser();
  return trainer?.info && trainer;
};

/**
 * What happens behind the splash: it waits for the update check, within a limit, starts the loads that the
 * first screens need, and opens the right first screen. A process may see more than one splash, so all marks
 * and timers belong to the instance.
 */
export class Splash {
  private movedOn = false;
  private doneWait?: Timer;
  private configuredWait?: Timer;
  private spinnerTimer?: Timer;
  private startWait?: Timer;
  private endUpdateWatch: () => void;

  constructor(
    private navigation: ScreenProps<'Home'>['navigation'],
    private showSpinner: () => void,
  ) {
    void new CodePushInit().syncCodePush();
    store.dispatch({ type: 'Refresh' });
    store.dispatch({ type: 'ShowRate', data: false });
    store.dispatch({ type: 'SetRate' });
    this.endUpdateWatch = store.subscribe(() => {
      if (State.getCpValue() !== 1) return;
      this.endUpdateWatch();
      if (!this.movedOn) this.doneWait = setTimeout(this.moveon, SHORT_WAIT);
    });
    void this.armConfiguredWait();
  }

  /** The update check asks for the same configuration; this request runs beside it. */
  private async armConfiguredWait(): Promise<void> {
    // On a line that swallows requests neither of the two is ever answered.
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
      API.Init();
      asked = (await API.CodePushConfig('Production')).cpWaitTime;
    } catch {
      // Without an answer the value of the update check counts.
    }
    return __DEV__ ? SHORT_WAIT : asked || runtime.cpWaitTime || LONGEST_WAIT;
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
    this.spinnerTimer = setTimeout(this.showSpinner, SPINNER_AFTER);
    void cacheManager.cachingMultipleFiles(preCached);
    services.CloudMessagingManager.setNavigation(this.navigation);
  }

  clearTimeouts(): void {
    clearTimeout(this.doneWait);
    clearTimeout(this.configuredWait);
    clearTimeout(this.spinnerTimer);
  }

  /** The first of the waits that ends moves the screen on, once. */
  moveon = (): void => {
    if (this.movedOn) return;
    this.movedOn = true;
    this.clearTimeouts();
    // `State.getStartUpData()` is never nothing.
    if (State.getAppState().startupdata) this.start();
    else this.startWait = setTimeout(this.start, WAIT_FOR_START_DATA);
  };

  start = (): void => {
    this.endUpdateWatch();
    store.dispatch({ type: 'CPState', message: '', value: 0 });
    store.dispatch(appStartupNativePopupsDone(true));
    const today = dayOf();
    const lastActive = State.getAppState().appLastActive || today;
    store.dispatch(setAppLastActive(today));
    runtime.appNavigation = this.navigation;
    services.FacebookManager.event('splash_end');
    try {
      if (lastActive < today) store.dispatch(resetCalendarAndNut());
      setTimeout(this.handleNavigation, WAIT_BEFORE_CHOICE);
    } catch {
      this.handleNavigation();
    }
  };

  handleNavigation = (): void => {
    if (!State.IsLoggedIn()) {
      services.FacebookManager.event('splash_not_logged_in');
      this.navigation.navigate('Intro');
      return;
    }
    try {
      if (!State.getUserInfo().finish_wizard) {
        this.openQuestionnaire();
        return;
      }
    } catch (error) {
      services.SentryManager.logError(error);
    }
    this.openTabs();
  };

  private openQuestionnaire(): void {
    const profile = trainerWithProfile();
    if (profile) {
      this.navigation.navigate('Chat', { profile });
      return;
    }
    const trainerWait = setTimeout(() => this.navigation.navigate('Tabbed'), WAIT_FOR_TRAINER);
    // A trainer who arrives after that still opens the questionnaire, over the tabs.
    const endTrainerWatch = store.subscribe(() => {
      const arrived = trainerWithProfile();
      const isSignedOut = !State.IsLoggedIn();
      if (!arrived && !isSignedOut) return;
      endTrainerWatch();
      clearTimeout(trainerWait);
      if (arrived && !isSignedOut) this.navigation.navigate('Chat', { profile: arrived });
    });
    store.dispatch(programMatch(matchingRecord(State.getUserInfo())));
  }

  private openTabs(): void {
    if (State.isPremiumUser()) {
      void services.metrics
        .getMetricLastPeriodInDays(METRIC_IDS.CALORIES_NUT, 'weekly')
        .catch(() => undefined);
    }
    services.FacebookManager.event('splash_logged_in');
    this.navigation.navigate('Tabbed');
  }

  /** The screen left the stack. What has begun to choose the first screen goes on. */
  leave(): void {
    clearTimeout(this.startWait);
  }
}
