import { useCallback, useEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { currentAppState, watchAppState } from '../platform/appState';
import { allowRestarts } from '../platform/restart';
import { runtime } from '../runtime/values';
import { followLine } from '../services/waiting';
import { store } from '../store';
import { AppFrame, ThemeProvider } from '../ui/basics';
import { CrashGuard } from './CrashGuard';
import { followSignIn } from './endedSignIn';
import { countSteps, onLeave, onReturn } from './foreground';
import { RootView } from './RootView';
import { onRouteChange } from './routeChange';
import { Screens } from './Screens';
import { Windows } from './Windows';

/** The part of the app that follows the current route. */
function Shown() {
  const [route, setRoute] = useState<string>();
  const changeRoute = useCallback((name: string) => {
    onRouteChange(name);
    setRoute(name);
  }, []);
  return (
    <RootView route={route}>
      <CrashGuard>
        <ThemeProvider>
          <Windows route={route}>
            <Screens onRouteChange={changeRoute} />
          </Windows>
        </ThemeProvider>
      </CrashGuard>
    </RootView>
  );
}

/** Everything that the user sees. Has no state of its own: a new render would render the whole app again. */
export function App() {
  // Before the splash is created, since it waits for the update check (`CPState`).
  useState(() => {
    allowRestarts();
    store.dispatch({ type: 'CPState', message: '', value: 0 });
  });

  useEffect(() => {
    store.dispatch({ type: 'UPDATE_STEPS_VALUE', data: 0 });
    runtime.appIsInForeground = true;
    void countSteps('recordMilestones');
    const ends = [followLine(), followSignIn(), watchAppState(currentAppState(), { onReturn, onLeave })];
    return () => {
      for (const end of ends) end();
    };
  }, []);

  return (
    <AppFrame>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <Shown />
      </SafeAreaProvider>
    </AppFrame>
  );
}
