/*
 * Tidies up and spreads the word when the route changes, to the page language, two analytics
 * services and the app's own state.
 */
import { setPageLanguage } from '../platform/pageLanguage';
import { clearPictureMemory } from '../platform/pictureMemory';
import { services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { sharedScreen } from '../services/sharing';
import { State } from '../store/state';

/** Informs everything outside of the screens that needs the current route. */
export function onRouteChange(name: string): void {
  clearPictureMemory();
  setPageLanguage(State.isArabicLang() ? 'ar' : 'en');
  // Outside services get this name, for example "Progress" for PerformanceWeight, while State and
  // runtime keep the real one.
  const shared = sharedScreen(name);
  services.screenAnalytics.tagScreenName(shared);
  services.CustomerIOManager.setScreen(shared);
  State.setCurrentScreen(name);
  runtime.currentScreen = name;
}
