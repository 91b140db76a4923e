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

/** Pages draw their own header, open without an animation and can't be swiped away. */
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

/** Creates a stack of the given pages. It starts with the first one unless `first` is set. */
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
