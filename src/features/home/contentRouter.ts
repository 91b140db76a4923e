import { areNeighbours } from '../../api/serviceAddress';
import { settings } from '../../api/settings';
import { translate } from '../../i18n';
import type { ScreenProps } from '../../runtime/routes';
import { services } from '../../runtime/services';
import { mayNavigateTo } from '../../services/linkContent';
import { resetDynamicContent } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import type { DynamicContent } from '../../store/types';
import type { HomeOperations } from './home';

export type HomeNavigation = ScreenProps<'Landing'>['navigation'];

/** Opens a screen by the name that links use for it. Links to members' screens do nothing for other users. */
function openScreen(name: string, { navigate }: HomeNavigation, home: HomeOperations): void {
  const isMember = State.isPremiumUser();
  if (name === 'Nutrations') navigate('Nutrations', {});
  if (name === 'Workouts') navigate('Workouts');
  if (name === 'GoalTracking') navigate('GoalTrackingPerUserSub', {});
  if (name === 'Profile') navigate('Profile');
  if (name === 'Support' && isMember) services.IntercomManager.displayMessenger();
  if (name === 'Invitation') navigate('Invitation');
  if (name === 'BodyMeasurements' && isMember) navigate('GoalTrackingPerUserSub', { activeTab: 1 });
  if (name === 'WaterSettings') navigate('WaterSettings');
  if (name === 'HealthPerm') {
    // The walkthrough is part of the home tab.
    navigate('Landing');
    home.openPermissions();
  }
  if (name === 'WorkoutsFeed') navigate('More');
  if (name === 'ProgramDetails' && isMember)
    navigate('NewProgramDetails', { title: translate('TodayWorkoutCard.paidUserTitle'), active: true });
}

/** The home tab only plays the service's own videos, since any other would look like one of them. */
const isOwnVideo = (link: string): boolean =>
  [settings.content, State.getCDNUrl()].some((base) => areNeighbours(base, link));

/** Returns whether there was something to open. */
function open(content: DynamicContent, navigation: HomeNavigation, home: HomeOperations): boolean {
  const { type, link = '', title, summary } = content;
  switch (type) {
    case 'video':
      if (!isOwnVideo(link)) return open({ type: 'web_url', link }, navigation, home);
      navigation.navigate('Landing');
      home.showVideo({ link, title, summary, auto_play: true });
      return true;
    case 'article':
      home.dropVideo();
      navigation.navigate('Browser', { url: link });
      return true;
    case 'screen':
      openScreen(link, navigation, home);
      return true;
    case 'nav': {
      const [route, screen] = link.split(';');
      const navigate = navigation.navigate as (route: string, params: object) => void;
      if (mayNavigateTo(link)) navigate(route, { screen });
      return true;
    }
    case 'web_url':
      home.dropVideo();
      navigation.navigate('Browser', { type: 'normal', showBusy: false, url: link });
      return true;
    case 'social':
      // If a post is open, its page would keep it.
      navigation.navigate('FeedDetails', { currentNotification: { ...content }, singleFeed: undefined });
      return true;
    default:
      return false;
  }
}

/** Opening something changes the store, which calls the router again while the content is still there. */
let isOpening = false;

/**
 * Opens the content that a link or a notification has left in the store, once. Called after every change of the store
 * while the home tab is mounted. Does nothing while the app is busy or a workout is running.
 */
export function handleDynamicContent(navigation: HomeNavigation, home: HomeOperations): void {
  if (isOpening || State.getBusy() || State.getBusy2() || State.getCurrentScreen() === 'Element') return;
  isOpening = true;
  try {
    if (open(State.getDynamicContent(), navigation, home)) root.dispatch(resetDynamicContent());
  } catch {
    // The content stays in the store and is tried again. The error isn't reported, because it may contain the address
    // with the user's token.
  } finally {
    isOpening = false;
  }
}

/** Called when today's steps are pressed. */
export function openSteps(navigation: HomeNavigation, home: HomeOperations): void {
  if (!State.isPremiumUser()) navigation.navigate('GoalTrackingPerUserSub');
  else if (State.isStepsPermitted()) navigation.navigate('StepsExpanded');
  else home.openPermissions();
}
