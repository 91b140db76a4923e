import { DefaultTheme, type NavigationAction, NavigationContainer } from '@react-navigation/native';
import { memo } from 'react';
import { direction } from '../platform/direction';
import { runtime } from '../runtime/values';
import { MainStack } from './navigation/MainStack';
import { navigationRef } from './navigation/navigationRef';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };
/** The page keeps its own title and address. */
const documentTitle = { enabled: false };
const linking = { enabled: false, prefixes: [] };

/** A page that the app doesn't have yet says so: a press is never dead. */
function openComingPage({ type }: NavigationAction): void {
  if (type === 'NAVIGATE') navigationRef.navigate('ComingPage');
}

/** All screens. Drawn anew only by the routes themselves, not by what lies around them. */
export const Screens = memo(({ onRouteChange }: { onRouteChange: (name: string) => void }) => (
  <NavigationContainer
    ref={navigationRef}
    direction={direction.isRightToLeft() ? 'rtl' : 'ltr'}
    documentTitle={documentTitle}
    linking={linking}
    navigationInChildEnabled
    theme={theme}
    onReady={() => {
      runtime.navigationRef = navigationRef.current ?? undefined;
    }}
    onUnhandledAction={openComingPage}
    onStateChange={() => {
      const route = navigationRef.getCurrentRoute();
      if (route) onRouteChange(route.name);
    }}
  >
    <MainStack />
  </NavigationContainer>
));
