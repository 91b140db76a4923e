import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { memo } from 'react';
import { direction } from '../platform/direction';
import { runtime } from '../runtime/values';
import { MainStack } from './navigation/MainStack';
import { navigationRef } from './navigation/navigationRef';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };
/** The page keeps its own title and address. */
const documentTitle = { enabled: false };
const linking = { enabled: false, prefixes: [] };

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
    onStateChange={() => {
      const route = navigationRef.getCurrentRoute();
      if (route) onRouteChange(route.name);
    }}
  >
    <MainStack />
  </NavigationContainer>
));
