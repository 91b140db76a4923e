import { type LazyScreen, lazyScreen } from './lazyScreen';
import type { RouteName } from './routeParams';

const hasGallery = __DEV__ || process.env.EXPO_PUBLIC_GALLERY === '1';

/**
 * The full-screen pages. A route's name is what the whole app, links and pushes call it by. Each names its
 * screen's own file: by the index of a feature, the first screen would bring all of it along.
 */
export const rootRoutes: Record<RouteName, LazyScreen> = {
  Home: lazyScreen(async () => (await import('../splash/Home')).Home),
  Tabbed: lazyScreen(async () => (await import('./Tabs')).Tabs),
  FeedsNavigator: lazyScreen(async () => (await import('./FeedsNavigator')).FeedsNavigator),
  SelectAppLanguage: lazyScreen(
    async () => (await import('../../features/onboarding/SelectAppLanguage')).SelectAppLanguage,
  ),
  Intro: lazyScreen(async () => (await import('../../features/start')).Intro),
  Chat: lazyScreen(async () => (await import('../../features/chat')).Chat),
  Browser: lazyScreen(async () => (await import('../../widgets/pages/Browser')).Browser),
  DetailView: lazyScreen(async () => (await import('../../widgets/pages/DetailView')).DetailView),
  ...(hasGallery && { Gallery: lazyScreen(async () => (await import('../gallery')).Gallery) }),
};
