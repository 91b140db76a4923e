import { act } from '@testing-library/react-native';
import { AppState as PhoneState } from 'react-native';
import { isAppInstalled, launchApp, openStorePage } from '../../platform/healthApp';
import { services } from '../../runtime/services';
import { root } from '../../store/root';
import { events, openOnline, press, wait } from '../../widgets/screen/testing';
import { Permissions } from './Permissions';

jest.mock('../../platform/healthApp', () => ({
  isAppInstalled: jest.fn(async () => true),
  launchApp: jest.fn(async () => undefined),
  openStorePage: jest.fn(async () => undefined),
}));
const listen = jest.spyOn(PhoneState, 'addEventListener');

const OPEN = 'Open the app';
const permitted = [['Allowstepstracking']];
const onPressClose = jest.fn();
let isGranted = false;

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] });
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

async function open(granted: boolean): Promise<void> {
  isGranted = granted;
  const connectHealthStore = jest.fn(async () => {
    if (isGranted) root.dispatch({ type: 'SET_STEPS_PERMITTED', data: true });
  });
  services.health = { ...services.health, connectHealthStore };
  await openOnline(() => <Permissions show onPressClose={onPressClose} />, {
    state: { appState: { selectedLanguage: 3 } },
  });
}

async function returnToApp(): Promise<void> {
  const report = listen.mock.calls.filter(([name]) => name === 'change').map(([, listener]) => listener);
  await act(async () => {
    for (const state of ['background', 'active'] as const) for (const tell of report) tell(state);
  });
  await wait();
}

it('closes itself half a second after the permission', async () => {
  await open(true);
  expect(events).toEqual(permitted);
  expect(onPressClose).not.toHaveBeenCalled();
  await wait(500);
  expect(onPressClose.mock.calls).toEqual([[true]]);
});

it('looks again whenever the user comes back from the health app', async () => {
  await open(false);
  await press(OPEN);
  expect(launchApp).toHaveBeenCalled();
  await returnToApp();
  await wait(500);
  expect(onPressClose).not.toHaveBeenCalled();

  isGranted = true;
  await returnToApp();
  expect(events).toEqual([]);
  await press(OPEN);
  await returnToApp();
  await wait(500);
  expect(events).toEqual(permitted);
  expect(onPressClose.mock.calls).toEqual([[true]]);
});

it('offers the health app where it is missing', async () => {
  jest.mocked(isAppInstalled).mockResolvedValueOnce(false);
  await open(false);
  await press(OPEN);
  expect(openStorePage).toHaveBeenCalled();
  expect(launchApp).not.toHaveBeenCalled();

  // Meanwhile the user has given the permission elsewhere.
  await act(async () => root.dispatch({ type: 'SET_STEPS_PERMITTED', data: true }));
  await returnToApp();
  expect(onPressClose.mock.calls).toEqual([[]]);
});
