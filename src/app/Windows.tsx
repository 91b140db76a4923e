import { type ReactNode, use, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { loadLanguage } from '../i18n';
import { whenIdle } from '../platform/whenIdle';
import { services } from '../runtime/services';
import type { RootState } from '../store/types';
import { WindowHost } from '../ui/basics';
import type { RootPopups } from './RootPopups';
import { PhoneInsets } from './RootView';

const hasPopup = ({ appState }: RootState): boolean =>
  Boolean(appState.global_message || appState.force_update || appState.show_nonetwork || appState.show_rate);

/**
 * Loads the code of the app's own popups right after the first screen: the one for a lost connection can't be loaded
 * once the connection is lost.
 */
function useRootPopups(route?: string): typeof RootPopups | undefined {
  const [Popups, setPopups] = useState<typeof RootPopups>();
  const isConnected = useSelector(({ network }: RootState) => network.isConnected);
  const isAsked = useSelector(hasPopup);
  const isDue = isAsked || route !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a failed load is tried again when one of these changes
  useEffect(() => {
    if (Popups || !isDue) return undefined;
    const load = () =>
      // The app's texts aren't loaded yet on the language screen.
      void Promise.all([import('./RootPopups'), loadLanguage()]).then(
        ([code]) => setPopups(() => code.RootPopups),
        services.SentryManager.logError,
      );
    if (!isAsked) return whenIdle(load);
    load();
    return undefined;
  }, [Popups, isAsked, isDue, isConnected, route]);
  return Popups;
}

export function Windows({ route, children }: { route?: string; children: ReactNode }) {
  const Popups = useRootPopups(route);
  return (
    <WindowHost insets={use(PhoneInsets)}>
      {Popups && <Popups route={route} />}
      {children}
    </WindowHost>
  );
}
