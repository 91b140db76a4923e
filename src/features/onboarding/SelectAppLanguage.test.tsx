import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { translate } from '../../i18n';
import { provide, quietServices } from '../../runtime/services';
import { State, store } from '../../store';
import { restored } from '../../store/createStore';
import { getDataFromLocalStorage } from '../../store/localStorage';
import type { AppState } from '../../store/types';
import { ThemeProvider } from '../../ui';
import { SelectAppLanguage } from '.';

const quiet = quietServices();
const events: unknown[] = [];
let askForTracking = async () => true;
/** The app's language each time the sign-up reminder was scheduled. */
const reminded: unknown[] = [];
provide({
  CloudMessagingManager: {
    ...quiet.CloudMessagingManager,
    reBuildNoSignupNotification: () => void reminded.push(State.getAppLang()),
  },
  FacebookManager: {
    ...quiet.FacebookManager,
    event: (...event) => void events.push(event),
  },
  AttributionManager: { ...quiet.AttributionManager, requestTrackingPermission: () => askForTracking() },
});

const replace = jest.fn();

function open(appState: Partial<AppState>) {
  events.length = 0;
  replace.mockClear();
  store.dispatch(
    restored({ appState: { startupdata: undefined, selectedLanguage: undefined, ...appState } }),
  );
  render(
    <Provider store={store}>
      <ThemeProvider>
        <SelectAppLanguage navigation={{ replace } as never} />
      </ThemeProvider>
    </Provider>,
  );
}

const option = (name: string) => screen.getByRole('radio', { name });
const choose = (name: string) => act(async () => fireEvent.press(option(name)));
/** Presses twice. The second press must have no effect while the user is asked about tracking. */
const goOn = async () => {
  fireEvent.press(screen.getByRole('button'));
  fireEvent.press(screen.getByRole('button'));
  await waitFor(() => expect(replace).toHaveBeenCalled());
  expect(replace.mock.calls).toEqual([['Home']]);
};

it.each([
  ['عربي', {}, { appLang: 'eg', selectedLanguage: 2 }, 'AppLangAR'],
  ['عربي', { startupdata: { ipcountry: 'KW' } }, { appLang: 'ar', selectedLanguage: 1 }, 'AppLangAR'],
  ['English', {}, { appLang: 'en', selectedLanguage: 3 }, 'AppLangEN'],
])('%s with %o', async (name, state, chosen, type) => {
  open({ alreadySelectedLanguage: false, ...state });
  expect(screen.getByRole('button')).toBeDisabled();
  await choose(name);
  expect(option(name)).toBeChecked();
  expect(screen.getByRole('button', { name: translate('QuestionSystem.continueBtn') })).toBeEnabled();
  expect(State.isAlreadySelectedLang()).toBe(false);
  await goOn();
  expect(State.getAppState()).toMatchObject({
    ...chosen,
    userChangedLang: true,
    alreadySelectedLanguage: true,
    fromSelectAppLang: true,
  });
  expect(events).toContainEqual(['AppLanguage', { type }]);
  expect(reminded.at(-1)).toBe(chosen.appLang);
  expect(await getDataFromLocalStorage('isTrackingEnabled')).toBe(true);
});

it('coming back, the choice of before stands, and a failing question about tracking holds up nobody', async () => {
  askForTracking = async () => Promise.reject(new Error('no answer'));
  open({ alreadySelectedLanguage: true, selectedLanguage: 3 });
  expect(option('English')).toBeChecked();
  await goOn();
  expect(await getDataFromLocalStorage('isTrackingEnabled')).toBe(false);
});
