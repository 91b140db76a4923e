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
 * The code of the app's own popups. It comes right after the first screen: what tells that the connection is gone
 * must be there by then.
 */
function useRootPopups(route?: string): typeof RootPopups | undefined {
  const [Popups, setPopups] = useState<typeof RootPopups>();
  const isConnected = useSelector(({ network }: RootState) => network.isConnected);
  const isAsked = useSelector(hasPopup);
  const isDue = isAsked || route !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a failed load is tried again when things look up
  useEffect(() => {
    if (Popups || !isDue) return undefined;
    const load = () =>
      // The choice of a language has none of the app's texts yet.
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

/** The screens, and everything that lies over them. */
export function Windows({ route, children }: { route?: string; children: ReactNode }) {
  const Popups = useRootPopups(route);
  return (
    <WindowHost insets={use(PhoneInsets)}>
      {Popups && <Popups route={route} />}
      {children}
    </WindowHost>
  );
}
