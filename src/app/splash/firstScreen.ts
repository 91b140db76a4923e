import { METRIC_IDS } from '../../api/metricIds';
import type { ScreenProps } from '../../runtime/routes';
import { services } from '../../runtime/services';
import { State, store } from '../../store';
import { programMatch } from '../../store/actions/matching';
import { ASKED_DELETION, getDataFromLocalStorage } from '../../store/localStorage';
import { waitForStore } from '../../store/waitForStore';
import { matchingRecord } from './matchingRecord';
import { fetchRestSounds } from './restSounds';

type Navigation = ScreenProps<'Home'>['navigation'];

const trainerWithProfile = () => {
  const trainer = State.getTrainerOfUser();
  return trainer?.info && trainer;
};

/**
 * Starts to look for a trainer if the user has to finish the questionnaire. Called early, while the splash is still
 * waiting.
 */
export function findTrainer(): void {
  if (State.isInQuestionnaire() && State.getUserInfo().gender && !trainerWithProfile())
    store.dispatch(programMatch(matchingRecord(State.getUserInfo())));
}

function openQuestionnaire(navigation: Navigation, patience: number): void {
  if (!State.getUserInfo().gender) {
    // The user has left during the quiz (`Wizard`). The trainer's questions need its answers, and the tabs would only
    // ask for them again.
    navigation.navigate('Wizard', { hideBack: true });
    return;
  }
  const profile = trainerWithProfile();
  if (profile) {
    navigation.navigate('Chat', { profile });
    return;
  }
  const trainerWait = setTimeout(() => navigation.navigate('Tabbed'), patience);
  // A trainer who is found later still opens the questionnaire, over the tabs.
  waitForStore(() => {
    const arrived = trainerWithProfile();
    if (!arrived && State.IsLoggedIn()) return undefined;
    return () => {
      clearTimeout(trainerWait);
      if (arrived && State.IsLoggedIn()) navigation.navigate('Chat', { profile: arrived });
    };
  });
}

function openTabs(navigation: Navigation): void {
  if (State.isPremiumUser()) {
    void services.metrics.getMetricLastPeriodInDays(METRIC_IDS.CALORIES_NUT, 'weekly').catch(() => undefined);
  }
  fetchRestSounds();
  services.FacebookManager.event('splash_logged_in');
  navigation.navigate('Tabbed');
}

/** Finishes an interrupted account deletion. There hardly ever is one, so the code is only loaded if needed. */
async function followDeletion(navigation: Navigation): Promise<void> {
  if ((await getDataFromLocalStorage(ASKED_DELETION)) === null) return;
  const { finishDeletion } = await import('../../services/accountDeletion');
  await finishDeletion(navigation);
}

/** Opens the first screen for this user. `patience`: milliseconds left to wait for a trainer. */
export function openFirstScreen(navigation: Navigation, patience: number): void {
  followDeletion(navigation).catch(services.SentryManager.logError);
  if (!State.IsLoggedIn()) {
    services.FacebookManager.event('splash_not_logged_in');
    navigation.navigate('Intro');
    return;
  }
  try {
    if (State.isInQuestionnaire()) {
      openQuestionnaire(navigation, patience);
      return;
    }
  } catch (error) {
    services.SentryManager.logError(error);
  }
  openTabs(navigation);
}
