import { type ReactNode, useEffect, useState } from 'react';
import { loadLanguage } from '../i18n';
import { timely } from '../platform/timely';
import { services } from '../runtime/services';
import { State, store, storeRestored } from '../store';
import { userMe } from '../store/actions/userRefresh';
import { globalMigrationScript } from '../store/globalActions';
import { firstRoute, routeAfterSplash } from './navigation/MainStack';
import { rootRoutes } from './navigation/routes';

/** Restores the stored state, and loads the texts in the user's language and the code of the first screen. */
async function bringBack(): Promise<void> {
  await storeRestored;
  const { isProfileDue } = State.getAppState();
  // The stored state couldn't be read. Without the profile, the home might use the wrong language or address a woman as
  // a man.
  if (isProfileDue) await timely(store.dispatch(userMe())).catch(() => undefined);
  // In a browser, the code of the first screen loads together with the texts, not after them.
  const first = firstRoute();
  rootRoutes[first].preload();
  if (first === 'Home') rootRoutes[routeAfterSplash()].preload();
  const { id } = State.getUser();
  await Promise.all([
    // The language screen has its own texts.
    first !== 'SelectAppLanguage' && loadLanguage(),
    !isProfileDue && id && globalMigrationScript(id, store.dispatch),
  ]);
}

export function StoreGate({ children }: { children: ReactNode }) {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    bringBack()
      .catch(services.SentryManager.logError)
      .then(() => setOpen(true));
  }, []);
  return isOpen ? children : null;
}
