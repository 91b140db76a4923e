import { useEffect, useRef } from 'react';
import { currentAppState, watchAppState } from '../../platform/appState';
import { isAppInstalled, launchApp, openStorePage } from '../../platform/healthApp';
import { services } from '../../runtime/services';
import { State } from '../../store/state';

const BEFORE_CLOSE = 500;

/** Closes the walkthrough; may be called twice. `isPermitted` is true if the permission has just been given. */
export type ClosePermissions = (isPermitted?: boolean) => void;

/** Asks for the permission at once, and again whenever the user comes back from the health app. */
export function usePermission(onPressClose: ClosePermissions): { openHealthApp(): Promise<void> } {
  const isInHealthApp = useRef(false);

  const connect = async () => {
    await services.health.connectHealthStore();
    if (!State.isStepsPermitted()) return;
    services.FacebookManager.event('Allowstepstracking');
    // Called even if the user has closed the walkthrough by now: the screen behind it then starts to count.
    setTimeout(() => onPressClose(true), BEFORE_CLOSE);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: one listener for as long as the walkthrough is mounted
  useEffect(() => {
    void connect();
    return watchAppState(currentAppState(), {
      onReturn: () => {
        if (isInHealthApp.current) {
          isInHealthApp.current = false;
          void connect();
        } else if (State.isStepsPermitted()) onPressClose();
      },
    });
  }, []);

  return {
    async openHealthApp() {
      try {
        if (!(await isAppInstalled())) return await openStorePage();
        await launchApp();
        isInHealthApp.current = true;
      } catch (error) {
        services.SentryManager.logInfo('The health app did not open', String(error), 'health');
      }
    },
  };
}
