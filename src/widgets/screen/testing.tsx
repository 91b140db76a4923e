import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { RefreshControl } from 'react-native';
import { Provider } from 'react-redux';
import { createService } from '../../../service';
import { replaceFetch } from '../../platform/http';
import { provide, quietServices } from '../../runtime/services';
import { settle } from '../../store/actions/testing';
import { resetStore } from '../../store/testing';
import { ThemeProvider, WindowHost } from '../../ui';

const Stack = createNativeStackNavigator();
const Nothing = () => null;

// biome-ignore lint/suspicious/noExplicitAny: each screen has its own route
type AnyScreen = ComponentType<any>;

interface Opened {
  /** The names of the open routes. The last one is visible and gets `params`. "Tested" is the tested component. */
  routes?: string[];
  params?: object;
  /** More routes that the screen leads to: only names, or real screens. */
  others?: string[];
  screens?: Record<string, AnyScreen>;
  state?: Parameters<typeof resetStore>[0];
}

/** For tests: renders a screen as the app does, with windows, store and navigation. */
export function openScreen(
  Tested: AnyScreen,
  { routes = ['Tabbed', 'Day', 'Tested'], params, others = [], screens, state }: Opened = {},
) {
  const store = resetStore(state);
  const navigation = createNavigationContainerRef<ParamListBase>();
  const empty = ['Tabbed', 'Intro', 'Day', 'Settings', ...others].map((name) => [name, Nothing]);
  const all: Record<string, AnyScreen> = { ...Object.fromEntries(empty), Tested, ...screens };
  const last = routes.length - 1;
  render(
    <Provider store={store}>
      <ThemeProvider>
        <WindowHost>
          <NavigationContainer
            ref={navigation}
            initialState={{ routes: routes.map((name, at) => ({ name, ...(at === last && { params }) })) }}
          >
            <Stack.Navigator>
              {Object.entries(all).map(([name, component]) => (
                <Stack.Screen key={name} name={name} component={component} />
              ))}
            </Stack.Navigator>
          </NavigationContainer>
        </WindowHost>
      </ThemeProvider>
    </Provider>,
  );
  return {
    store,
    go: (name: string, params?: object) => act(() => navigation.navigate(name, params)),
    back: () => act(() => navigation.goBack()),
    stack: () => navigation.getRootState()?.routes.map(({ name }) => name),
    /** The name and the parameters of the visible route. */
    shown: () => {
      const { name, params } = navigation.getCurrentRoute() ?? {};
      return [name, params];
    },
  };
}

/** The service that screens opened by `openOnline` talk to, and the events that they record. */
export const service = createService();
export const events: unknown[][] = [];

/** Waits for answers and animations. Needs fake timers. */
export const wait = (ms = 0) =>
  act(async () => {
    await settle();
    await jest.advanceTimersByTimeAsync(ms);
    await settle();
  });

/** Opens a screen with the stand-in service, and waits for the first answers. */
export async function openOnline(...opened: Parameters<typeof openScreen>) {
  replaceFetch(service.fetch);
  events.length = 0;
  const event = (...recorded: unknown[]) => void events.push(recorded);
  provide({ FacebookManager: { ...quietServices().FacebookManager, event } });
  const result = openScreen(...opened);
  await wait();
  return result;
}

const PRESSABLE = /^(button|radio|checkbox|link)$/;

/** Finds something that can be pressed by its name, or else by the beginning of its name. */
export const find = (name: string) =>
  screen.queryByRole(PRESSABLE, { name }) ?? screen.getByRole(PRESSABLE, { name: new RegExp(`^${name}`) });

export async function press(name: string, ms = 0): Promise<void> {
  fireEvent.press(find(name));
  await wait(ms);
}

export const type = (label: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(label), text));

/** Pulls the page down to refresh it. */
export const pull = async (ms = 0) => {
  act(() => void screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await wait(ms);
};

export const isSpinning = (): boolean => screen.UNSAFE_getByType(RefreshControl).props.refreshing;

/** The paths of all requests that change something. */
export const sent = () => service.log.filter(({ method }) => method !== 'GET').map(({ path }) => path);
