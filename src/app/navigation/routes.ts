import { type LazyScreen, lazyScreen } from './lazyScreen';
import type { RouteName } from './routeParams';

/** The full-screen pages. A route's name is what the whole app, links and pushes call it by. */
export const rootRoutes: Record<RouteName, LazyScreen> = {
  Home: lazyScreen(async () => (await import('../splash/Home')).Home),
  Tabbed: lazyScreen(async () => (await import('./Tabs')).Tabs),
  FeedsNavigator: lazyScreen(async () => (await import('./FeedsNavigator')).FeedsNavigator),
  SelectAppLanguage: lazyScreen(async () => (await import('../../features/onboarding')).SelectAppLanguage),
  Intro: lazyScreen(async () => (await import('../../features/start')).Intro),
  Chat: lazyScreen(async () => (await import('../../features/start')).Chat),
};
