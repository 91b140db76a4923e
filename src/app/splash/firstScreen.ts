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

const isInQuestionnaire = () => State.IsLoggedIn() && !State.getUserInfo().finish_wizard;

/** Starts looking for the trainer who goes on with the questionnaire, while the splash waits for other things. */
export function findTrainer(): void {
  if (isInQuestionnaire() && State.getUserInfo().gender && !trainerWithProfile())
    store.dispatch(programMatch(matchingRecord(State.getUserInfo())));
}

function openQuestionnaire(navigation: Navigation, patience: number): void {
  if (!State.getUserInfo().gender) {
    // Whoever left in the quiz: the trainer's questions build on its answers, and the tabs would ask for them again.
    navigation.navigate('Wizard', { hideBack: true });
    return;
  }
  const profile = trainerWithProfile();
  if (profile) {
    navigation.navigate('Chat', { profile });
    return;
  }
  const trainerWait = setTimeout(() => navigation.navigate('Tabbed'), patience);
  // A trainer who arrives after that still opens the questionnaire, over the tabs.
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

/** Hardly anybody has asked for one: all others do without its code. */
async function followDeletion(navigation: Navigation): Promise<void> {
  if ((await getDataFromLocalStorage(ASKED_DELETION)) === null) return;
  const { finishDeletion } = await import('../../services/accountDeletion');
  await finishDeletion(navigation);
}

/** Opens what this user begins with. A trainer who is still being looked for has so many milliseconds left. */
export function openFirstScreen(navigation: Navigation, patience: number): void {
  followDeletion(navigation).catch(services.SentryManager.logError);
  if (!State.IsLoggedIn()) {
    services.FacebookManager.event('splash_not_logged_in');
    navigation.navigate('Intro');
    return;
  }
  try {
    if (isInQuestionnaire()) {
      openQuestionnaire(navigation, patience);
      return;
    }
  } catch (error) {
    services.SentryManager.logError(error);
  }
  openTabs(navigation);
}
