import { type ReactNode, useEffect, useState } from 'react';
import { loadLanguage } from '../i18n';
import { timely } from '../platform/timely';
import { services } from '../runtime/services';
import { State, store, storeRestored } from '../store';
import { userMe } from '../store/actions/userRefresh';
import { globalMigrationScript } from '../store/globalActions';
import { firstRoute, routeAfterSplash } from './navigation/MainStack';
import { rootRoutes } from './navigation/routes';

/** Brings back what the user left here, and the texts in the user's language. */
async function bringBack(): Promise<void> {
  await storeRestored;
  const { isProfileDue } = State.getAppState();
  // The phone's store is silent. Without the profile the home might speak another language, or to a man.
  if (isProfileDue) await timely(store.dispatch(userMe())).catch(() => undefined);
  // In a browser its code travels beside the texts, not after them.
  const first = firstRoute();
  rootRoutes[first].preload();
  if (first === 'Home') rootRoutes[routeAfterSplash()].preload();
  const { id } = State.getUser();
  await Promise.all([
    // The choice of a language brings its texts along.
    first !== 'SelectAppLanguage' && loadLanguage(),
    !isProfileDue && id && globalMigrationScript(id, store.dispatch),
  ]);
}

/** Shows nothing until the state of the last run is back. */
export function StoreGate({ children }: { children: ReactNode }) {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    bringBack()
      .catch(services.SentryManager.logError)
      .then(() => setOpen(true));
  }, []);
  return isOpen ? children : null;
}
