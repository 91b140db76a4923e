import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ReactNode, useEffect } from 'react';
import { enableScreens, screensEnabled } from 'react-native-screens';
import type { ScreenProps, TabName } from '../../runtime/routes';
import { guardedTab } from './guards';
import { handleTabPress } from './handleTabPress';
import { returning } from './returning';
import { TabBar } from './TabBar';
import { tabNames, tabs } from './tabs';
import { useSeenMoreOrangeDot } from './useSeenMoreOrangeDot';
import '../headerParts';

// Off by default in a browser, which would then go on drawing the hidden tabs.
if (!screensEnabled()) enableScreens();

const Tab = createBottomTabNavigator();

interface SelectionProps {
  goTo?: string;
  select: (name: string) => void;
  onDone: () => void;
  children: ReactNode;
}

/** Opens the tab given as `goTo`, once. Without it, the current tab stays. */
function Selection({ goTo, select, onDone, children }: SelectionProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new name moves the tabs
  useEffect(() => {
    if (!goTo) return;
    select(goTo);
    onDone();
  }, [goTo]);
  return children;
}

export function Tabs({ navigation, route }: ScreenProps<'Tabbed'>) {
  const [seenMoreOrangeDot, noteSeen] = useSeenMoreOrangeDot();

  return (
    <Tab.Navigator
      UNSTABLE_router={returning}
      screenOptions={{ headerShown: false }}
      screenLayout={guardedTab}
      screenListeners={({ route: { name } }) => ({
        tabPress: (event) => {
          if (!handleTabPress(name as TabName)) event.preventDefault();
          if (name === 'More') noteSeen();
        },
      })}
      tabBar={(props: BottomTabBarProps) => <TabBar {...props} seenMoreOrangeDot={seenMoreOrangeDot} />}
      layout={({ children, navigation: own }) => (
        <Selection
          goTo={route.params?.goTo}
          select={own.navigate as (name: string) => void}
          onDone={() => navigation.setParams({ goTo: undefined })}
        >
          {children}
        </Selection>
      )}
    >
      {tabNames.map((name) => (
        <Tab.Screen key={name} name={name} component={tabs[name].screen} />
      ))}
    </Tab.Navigator>
  );
}
