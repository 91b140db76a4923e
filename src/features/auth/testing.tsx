import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createService } from '../../../service';
import { replaceFetch } from '../../platform/http';
import { provide, quietServices } from '../../runtime/services';
import { settle } from '../../store/actions/testing';
import { resetStore } from '../../store/testing';
import type { AppState } from '../../store/types';
import { ThemeProvider, WindowHost } from '../../ui';
import { ChangePassword } from '../profile/password/ChangePassword';
import { OtpScreen } from './OtpScreen';
import { MainLoginScreen } from './signIn/MainLoginScreen';
import { GuestSignup } from './signUp/GuestSignup';
import { Register } from './signUp/Register';
import { RegisterEmail } from './signUp/RegisterEmail';
import { RegisterVerify } from './signUp/RegisterVerify';

const Stack = createNativeStackNavigator();
const Nothing = () => null;
const ELSEWHERE = ['Start', 'Tabbed', 'Wizard', 'Chat', 'Prepare', 'Intro'];

/** For tests: the service that the screens talk to, and the events that they record. */
export const service = createService();
export const events: unknown[][] = [];

let navigation: ReturnType<typeof createNavigationContainerRef<ParamListBase>>;

/** Lets answers and animations arrive. Time is fake. */
export const wait = (ms = 0) =>
  act(async () => {
    await settle();
    await jest.advanceTimersByTimeAsync(ms);
    await settle();
  });

/** Opens a route over one called "Start", with the real screens of signing in and up around it. */
export async function open(name: string, params: object = {}, appState: AppState = {}) {
  service.reset();
  replaceFetch(service.fetch);
  events.length = 0;
  const event = (...recorded: unknown[]) => void events.push(recorded);
  provide({ FacebookManager: { ...quietServices().FacebookManager, event } });
  const store = resetStore({ appState });
  navigation = createNavigationContainerRef<ParamListBase>();
  render(
    <Provider store={store}>
      <ThemeProvider>
        <WindowHost>
          <NavigationContainer
            ref={navigation}
            initialState={{ routes: [{ name: 'Start' }, { name, params }] }}
          >
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              {ELSEWHERE.map((other) => (
                <Stack.Screen key={other} name={other} component={Nothing} />
              ))}
              <Stack.Screen name="Login" component={MainLoginScreen as never} />
              <Stack.Screen name="Register" component={Register as never} />
              <Stack.Screen name="RegisterEmail" component={RegisterEmail as never} />
              <Stack.Screen name="RegisterVerify" component={RegisterVerify as never} />
              <Stack.Screen name="GuestSignup" component={GuestSignup as never} />
              <Stack.Screen name="OtpScreen" component={OtpScreen as never} />
              <Stack.Screen name="ChangePassword" component={ChangePassword as never} />
            </Stack.Navigator>
          </NavigationContainer>
        </WindowHost>
      </ThemeProvider>
    </Provider>,
  );
  await wait();
  return store;
}

/** The names of the open routes, the one in sight last. */
export const stack = () => navigation.getRootState()?.routes.map(({ name }) => name);
export const shown = () => {
  const { name, params } = navigation.getCurrentRoute() ?? {};
  return [name, params];
};

export async function press(text: string, ms = 0): Promise<void> {
  fireEvent.press(screen.getByText(text));
  await wait(ms);
}

export async function touch(label: string, ms = 0): Promise<void> {
  fireEvent.press(screen.getByLabelText(label));
  await wait(ms);
}

export const type = (label: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(label), text));

/** The paths of what was sent and changes something. */
export const sent = () => service.log.filter(({ method }) => method !== 'GET').map(({ path }) => path);
