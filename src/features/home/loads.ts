import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { updateWorkoutLogsState } from '../../services/loggedSets';
import { sendWaiting } from '../../services/waiting';
import {
  getAllChallenges,
  getNutrQuestions,
  getNutrSamples,
  getStartupData,
  inviteMylist,
  loadSubs,
  videos,
} from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import type { HomeNavigation } from './contentRouter';

/** Loads the posts and the program. Resolves whether the program could be loaded. */
export async function loadPage(): Promise<boolean> {
  void root.dispatch(videos());
  // After a change of settings the user should see that the program is loading.
  const source = runtime.comingFrom ? '' : 'home';
  runtime.comingFrom = undefined;
  const isLoaded = await root.dispatch(loadSubs(true, false, source));
  // Even if the program couldn't be loaded: a finished workout can be rewarded without a connection.
  void sendWaiting('doneDays');
  return isLoaded;
}

/** Loads what may change while the app is open. */
function loadNews(): void {
  if (State.displayChallenges()) void root.dispatch(getAllChallenges());
  void updateWorkoutLogsState();
}

/** Loads everything else that the home and the pages behind it need. */
export function loadRest(navigation: HomeNavigation): void {
  loadNews();
  void root.dispatch(inviteMylist());
  void root.dispatch(getNutrSamples());
  if (!State.getNutrQuestions().length) void root.dispatch(getNutrQuestions());
  if (!State.getStartupDataCallStatus()) void root.dispatch(getStartupData(navigation));
}

/** Called when the user pulls the page down. */
export function refresh(): void {
  void root.dispatch(loadSubs(true, false));
  services.metrics.fetchMetricsData().catch(() => undefined);
  loadNews();
  void sendWaiting();
}
