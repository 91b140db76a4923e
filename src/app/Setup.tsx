import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { watchAppState } from '../platform/appState';
import { onLink } from '../platform/links';
import { services } from '../runtime/services';
import { onAppOpen, onAppUpdated } from '../services/appLifecycle';
import { openLink } from '../services/dynamicLinks';
import { watchNetwork } from '../services/networkStatus';
import { store } from '../store';
import { getFlashes } from '../store/actions/serverEvents';
import { State } from '../store/state';
import { App } from './App';
import { StoreGate } from './StoreGate';

/** Starts the external services that need no user. The app also starts if one of them fails. */
function startServices(): void {
  const starts = [
    () => services.CustomerIOManager.init(),
    () => services.screenAnalytics.start(),
    () => services.GameballManager.init(),
    () => services.CloudMessagingManager.getRemoteConfigs(),
  ];
  for (const start of starts) (async () => start())().catch(services.SentryManager.logError);
}

async function reportStart(): Promise<void> {
  if (await onAppUpdated()) onAppOpen();
}

/** An invitation opens nothing: it is stored for the sign-up. */
function followLink(link: string): void {
  if (State.isInvitation(link)) services.CloudMessagingManager.handleDynamicLink(link, 'open');
  else void openLink(link);
}

export function Setup() {
  useEffect(() => {
    startServices();
    const ends = [
      watchNetwork(),
      onLink(followLink),
      watchAppState('', { onReturn: () => void store.dispatch(getFlashes()) }),
    ];
    reportStart().catch(services.SentryManager.logError);
    return () => {
      for (const end of ends) end();
    };
  }, []);
  return (
    <Provider store={store}>
      <StoreGate>
        <App />
      </StoreGate>
    </Provider>
  );
}
