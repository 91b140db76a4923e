import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { memo } from 'react';
import { direction } from '../platform/direction';
import { runtime } from '../runtime/values';
import { MainStack } from './navigation/MainStack';
import { navigationRef } from './navigation/navigationRef';

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } };
/** In a browser, the page's title and address never change. */
const documentTitle = { enabled: false };
const linking = { enabled: false, prefixes: [] };

/** The navigation with all screens. Memoized, so that it isn't rendered again with the components around it. */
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
