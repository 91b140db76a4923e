import { allowRestarts } from '../../platform/restartBlock';
import { services } from '../../runtime/services';
import { runtime } from '../../runtime/values';
import { isInterrupted } from '../../services/doneDay';
import { localNotificationsManagerInstance } from '../../services/messaging/LocalNotificationsManager';
import {
  appTourSkipping,
  getDeviceToken,
  inviteActivate,
  profileTourDone,
  programMatch,
  updateUserInfo,
  workoutElementTourDone,
  workoutTourDone,
} from '../../store/actions';
import { noteOldMetrics, refreshMetricsIfDue } from '../../store/actions/metricsRefresh';
import { isLoadDue } from '../../store/actions/programLoad';
import { userKey } from '../../store/localStorage';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { waitForStore } from '../../store/waitForStore';
import { resetTo } from '../../widgets/screen/resetTo';
import { type HomeNavigation, handleDynamicContent } from './contentRouter';
import type { HomeOperations } from './home';
import { loadPage, loadRest } from './loads';

const quietly = (work: Promise<unknown>) => void work.catch(() => undefined);

/**
 * Whether the user has answered enough for a program; if not, the quiz opens. Putting the program off until later
 * counts as an answer.
 */
export function userHasValidInfo(): boolean {
  const { gender, finish_wizard } = State.getUserInfo();
  return Boolean(gender) && finish_wizard != null;
}

/** Redeems the friend's invitation that brought the user, once. */
function acceptInvitation(home: HomeOperations): () => void {
  if (!State.getSetupParams() || State.getUserInfo().acceptedInvite) return () => undefined;
  const end = waitForStore(() => {
    const friend = State.getInviteFriendName();
    if (!friend || friend === '1') return false;
    return () => {
      home.setFlag('invitedByPopup', true);
      void root.dispatch(updateUserInfo({ acceptedInvite: true }));
    };
  });
  void root.dispatch(inviteActivate());
  return end;
}

/** Milliseconds. The first return to the app on a day loads the program anyway: this leaves time for that. */
const BEFORE_RELOAD = 1000;

/**
 * Loads what has failed without a connection as soon as there is one and the app is in the foreground. Metrics are loaded
 * after the program, and refreshed by themselves if only they are missing.
 */
function followConnection(reload: () => void): () => void {
  noteOldMetrics(root.dispatch);
  const isOnline = () => root.state.network.isConnected && runtime.appIsInForeground;
  let wasOnline = isOnline();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const reloadIfDue = async () => {
    const own = timer;
    // A later connection has a timer of its own.
    if ((await isLoadDue()) && own === timer && isOnline()) reload();
  };
  const end = root.subscribe(() => {
    const isBack = isOnline() && !wasOnline;
    wasOnline = isOnline();
    if (!isBack) return;
    refreshMetricsIfDue(root.dispatch);
    clearTimeout(timer);
    timer = setTimeout(reloadIfDue, BEFORE_RELOAD);
  });
  return () => {
    end();
    clearTimeout(timer);
    timer = undefined;
  };
}

/** Before the program has loaded, it isn't known either whether the user is a member. */
function onceProgramIsKnown(act: () => void): () => void {
  if (!State.isProgramKnown()) return waitForStore(() => State.isProgramKnown() && act);
  act();
  return () => undefined;
}

const showMessengerNews = () =>
  services.IntercomManager.setInAppMessageVisibility(State.isPremiumUser() ? 'VISIBLE' : 'GONE');

function countLaunch(): void {
  if (!State.isPremiumUser()) return;
  const launchCount = (Number(State.getUserInfo().launchCount) || 0) + 1;
  void root.dispatch(updateUserInfo({ launchCount }));
}

/** The old tour is no longer shown, but its flags are still stored as done. */
function settleOldTour(): void {
  root.dispatch(workoutTourDone(true));
  root.dispatch(profileTourDone(true));
  root.dispatch(workoutElementTourDone(true));
}

/** Runs once the program has loaded. */
const settleTours = () =>
  waitForStore(() => {
    if (!State.getTasks() || State.getBusy() || State.getBusy2()) return false;
    return () => {
      const info = State.getUserInfo();
      if (!State.isPremiumUser() && !State.getPremiumProgram(false)) void root.dispatch(programMatch(info));
      if (!info.appTour) return;
      settleOldTour();
      root.dispatch(appTourSkipping(2));
    };
  });

/** Reported once for each user. */
async function reportPartnerSignUp(): Promise<void> {
  const { FireActionsAndEventsBasedOnValue } = await import('../notices');
  const key = userKey('PalmoraChallenge1', State.getUser().id);
  await FireActionsAndEventsBasedOnValue(key, 'event', { name: 'palmorasignupcomplete' });
}

async function identifyUser(): Promise<void> {
  await services.CustomerIOManager.identifyUser();
  services.IntercomManager.identify();
}

/**
 * Starts everything that belongs to the home tab, and returns a function that ends it. The order matters: the question
 * about notifications comes first, even for users who are then sent to the quiz, and later steps read what earlier ones
 * have requested.
 */
export function startHome(
  navigation: HomeNavigation,
  home: HomeOperations,
  onLoaded: (isLoaded: boolean) => void,
): () => void {
  const ends = [followConnection(home.reload)];
  void loadPage().then(onLoaded);
  ends.push(acceptInvitation(home));
  const end = () => {
    for (const one of ends) one();
  };

  if (!State.getNewUserLogin()) {
    const onGranted = () => void root.dispatch(getDeviceToken());
    quietly(localNotificationsManagerInstance.checkAndRequestNotificationsPermission({ onGranted }, false));
  }
  if (!userHasValidInfo()) {
    const stack = navigation.getParent();
    if (stack) resetTo(stack, 'Wizard', { hideBack: true });
    return end;
  }
  ends.push(onceProgramIsKnown(showMessengerNews));
  if (State.isPalmoraUser()) quietly(reportPartnerSignUp());
  // A kept workout may belong to a program that the user no longer has.
  ends.push(
    onceProgramIsKnown(() => void isInterrupted().then((isDue) => home.setFlag('resumeWorkoutPopup', isDue))),
  );
  allowRestarts();
  if (State.getFacebookBannerStatus() === 'openned') home.setFlag('facebookBannerPopup', true);
  ends.push(root.subscribe(() => handleDynamicContent(navigation, home)));
  loadRest(navigation);
  if (State.isFeatureEnabled('appTour')) ends.push(settleTours());
  void root.dispatch(getDeviceToken());
  const later = setTimeout(() => {
    settleOldTour();
    if (!State.getUserInfo().appTour) void root.dispatch(updateUserInfo({ appTour: true }));
  }, 500);
  ends.push(() => clearTimeout(later));
  quietly(identifyUser());
  void home.liveSteps.start();
  ends.push(home.liveSteps.stop);
  ends.push(onceProgramIsKnown(countLaunch));
  return end;
}
