import type { TextKey } from '../../i18n';
import type { EventName } from '../../runtime/events';
import type { TabName } from '../../runtime/routes';
import type { IconKey } from '../../ui/assets/SVG';
import { type AnyScreen, lazyScreen } from './lazyScreen';
import { NutritionNavigator } from './NutritionNavigator';
import { rootRoutes } from './routes';
import { WorkoutsNavigator } from './WorkoutsNavigator';

interface Tab {
  screen: AnyScreen;
  label: TextKey;
  /** Unfocused and focused. */
  icons: [IconKey, IconKey];
  /** Recorded at each press. */
  event: EventName;
  /** What a user needs to open the tab: a program, or a program and the finished questionnaire. */
  needs?: 'program' | 'questionnaire';
}

const home = lazyScreen(
  async () => (await import('../../features/home')).Landing,
  // The nutrition tab is the one that members open most.
  () => rootRoutes.NutrationsScreen,
);
// The tabs always open with the home tab.
home.preload();

/** In the order of the tab bar. */
export const tabs: Record<TabName, Tab> = {
  Landing: {
    screen: home,
    label: 'trivona.tab.trivona',
    icons: ['Home', 'HomeActive'],
    event: 'Clickmaintab',
  },
  WorkoutsNavigator: {
    screen: WorkoutsNavigator,
    label: 'trivona.tab.workouts',
    icons: ['Workout', 'WorkoutActive'],
    event: 'Clickworkoutmaintab',
    needs: 'questionnaire',
  },
  Nutrations: {
    screen: NutritionNavigator,
    label: 'trivona.tab.nutrition',
    icons: ['Nutrition', 'NutritionActive'],
    event: 'Clicknutritionmaintab',
    needs: 'questionnaire',
  },
  GoalTrackingPerUserSub: {
    screen: lazyScreen(
      async () => (await import('../../features/progress/tab/GoalTracking')).GoalTrackingPerUserSub,
      () => rootRoutes.WaterExpanded,
    ),
    label: 'trivona.tab.preformance',
    icons: ['Progress', 'ProgressActive'],
    event: 'ClickGoalTrackingtab',
    needs: 'program',
  },
  More: {
    screen: lazyScreen(async () => (await import('../../features/profile/more/More')).More),
    label: 'trivona.tab.more',
    icons: ['More', 'MoreActive'],
    event: 'clickmoremaintab',
  },
};

export const tabNames = Object.keys(tabs) as TabName[];
