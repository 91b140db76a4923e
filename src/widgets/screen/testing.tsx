import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { resetStore } from '../../store/testing';
import { ThemeProvider, WindowHost } from '../../ui';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

interface Opened {
  /** The names of the routes, the one in sight last; the component stands at "Tested". */
  routes?: string[];
  params?: object;
  /** Routes that the screen leads to, beside the usual ones. */
  others?: string[];
  state?: Parameters<typeof resetStore>[0];
}

/** For tests: a screen as the app shows it, with windows and the store, over others or alone. */
export function openScreen(
  // biome-ignore lint/suspicious/noExplicitAny: each screen has its own route
  Tested: ComponentType<any>,
  { routes = ['Tabbed', 'Day', 'Tested'], params, others = [], state }: Opened = {},
) {
  const store = resetStore(state);
  const navigation = createNavigationContainerRef<ParamListBase>();
  render(
    <Provider store={store}>
      <ThemeProvider>
        <WindowHost>
          <NavigationContainer
            ref={navigation}
            initialState={{ routes: routes.map((name) => ({ name, ...(name === 'Tested' && { params }) })) }}
          >
            <Stack.Navigator>
              <Stack.Screen name="Tested" component={Tested} />
              {['Tabbed', 'Intro', 'Day', 'Settings', ...others].map((name) => (
                <Stack.Screen key={name} name={name} component={Nothing} />
              ))}
            </Stack.Navigator>
          </NavigationContainer>
        </WindowHost>
      </ThemeProvider>
    </Provider>,
  );
  return {
    store,
    go: (name: string) => act(() => navigation.navigate(name)),
    stack: () => navigation.getRootState()?.routes.map(({ name }) => name),
    /** The name and the parameters of the route in sight. */
    shown: () => {
      const { name, params } = navigation.getCurrentRoute() ?? {};
      return [name, params];
    },
  };
}
