import { dayOf } from '../platform/dates';
import { services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { onAppBackgrounded, onAppOpenFromBackground } from '../services/appLifecycle';
import { sendWaiting } from '../services/waiting';
import { State, store } from '../store';
import { reloadProgram } from '../store/actions/reloadProgram';
import { resetCalendarAndNut, setAppLastActive } from '../store/actions/setters';
import { WORKOUT_SCREENS } from './workoutScreens';

const BEFORE_NEW_DAY = 500;

/**
 * Milliseconds in the background after which metrics and profile are loaded again: another device may have changed
 * them.
 */
const LONG_AWAY = 60_000;
/**
 * Milliseconds in the background after which the program is loaded again, too. It is by far the largest answer, and a
 * workout is seldom done on another device meanwhile.
 */
const HOUR_AWAY = 3_600_000;
let leftAt = Number.POSITIVE_INFINITY;

/** Only with the user's permission. Phones that can't count steps are ignored. */
export async function countSteps(howOften: 'recordMilestones' | 'forceRecordMilestones'): Promise<void> {
  if (!State.isStepsPermitted()) return;
  try {
    await services.health.connectHealthStore();
    await services.health[howOften]();
  } catch {
    // Tried again at the next return to the app.
  }
}

/** Also during the celebration afterwards. */
const isTraining = () =>
  runtime.endingDay !== undefined || WORKOUT_SCREENS.includes(State.getCurrentScreen() ?? '');

/**
 * Resets the navigation to the tabs, so that they show the new day, but not during the first questions: the tabs would
 * begin them anew.
 */
function showNewDay(): void {
  if (!State.IsLoggedIn() || State.isInQuestionnaire() || isTraining()) return;
  const { appNavigation } = runtime;
  if (appNavigation) appNavigation.reset({ index: 0, routes: [{ name: 'Tabbed', params: {} }] });
  else void reloadProgram(true, true);
}

/** Settings, reminders and goals may have been changed on another device. */
const followProfile = () =>
  import('../store/actions/refreshProfile').then(
    ({ refreshProfile }) => store.dispatch(refreshProfile()),
    services.SentryManager.logError,
  );

/** Loads what another device may have changed in `away` milliseconds. */
function catchUp(away: number): void {
  if (away <= LONG_AWAY) return;
  services.metrics.fetchMetricsData().catch(() => undefined);
  void followProfile();
  // The home loads a program that hasn't come yet.
  if (away > HOUR_AWAY && State.getDefaultSub().id && !isTraining()) void reloadProgram(true, false, 'home');
}

export function onReturn(): void {
  void onAppOpenFromBackground();
  runtime.appIsInForeground = true;
  const today = dayOf();
  const lastActive = State.getAppState().appLastActive || today;
  void sendWaiting();
  if (State.IsLoggedIn()) {
    void countSteps('forceRecordMilestones');
    if (lastActive < today) {
      store.dispatch(resetCalendarAndNut());
      setTimeout(showNewDay, BEFORE_NEW_DAY);
    } else catchUp(Date.now() - leftAt);
  }
  leftAt = Number.POSITIVE_INFINITY;
  store.dispatch(setAppLastActive(today));
}

export function onLeave(): void {
  leftAt = Date.now();
  onAppBackgrounded();
  runtime.appIsInForeground = false;
  store.dispatch(setAppLastActive(dayOf()));
}
