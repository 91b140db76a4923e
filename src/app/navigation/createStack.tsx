import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ReactElement } from 'react';
import { PageGuard } from './guards';
import type { AnyScreen } from './lazyScreen';
import { PageShield } from './PageShield';
import { requireParam } from './requireParam';
import { returning } from './returning';

/** Every page draws its own top bar, comes at once and stays until something in the app leaves it. */
const options: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: false,
  animation: 'none',
};

const guarded = ({ children }: { children: ReactElement }) => (
  <>
    <PageGuard>{children}</PageGuard>
    <PageShield />
  </>
);

/** A stack of the given pages, which starts with the first one unless told otherwise. */
export function createStack<Name extends string>(
  routes: Record<Name, AnyScreen>,
  router: typeof returning = returning,
) {
  const Stack = createNativeStackNavigator();
  const names = Object.keys(routes) as Name[];
  const screens = names.map((name) => (
    <Stack.Screen key={name} name={name} component={requireParam(name, routes[name])} />
  ));
  return ({ first = names[0] }: { first?: Name }) => (
    <Stack.Navigator
      initialRouteName={first}
      screenOptions={options}
      screenLayout={guarded}
      UNSTABLE_router={router}
    >
      {screens}
    </Stack.Navigator>
  );
}
