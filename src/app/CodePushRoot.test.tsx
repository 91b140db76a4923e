import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, Text } from 'react-native';
import { beforeRestart } from '../platform/beforeRestart';
import { provide, services } from '../runtime/services';
import { store } from '../store';
import { CodePushRoot } from './CodePushRoot';

const mockScreen = jest.fn(() => <Text>first screen</Text>);
jest.mock('./navigation/MainStack', () => ({
  MainStack: () => mockScreen(),
  firstRoute: () => 'SelectAppLanguage',
}));
jest.mock('../services/networkStatus', () => ({ watchNetwork: () => () => undefined }));

const handleDynamicLink = jest.fn();
let settleId: (worked: boolean) => void;

beforeEach(() => {
  handleDynamicLink.mockClear();
  const getAnonymousId = () =>
    new Promise<string>((resolve, reject) => {
      settleId = (worked) => (worked ? resolve('id') : reject(new Error()));
    });
  provide({
    CloudMessagingManager: { ...services.CloudMessagingManager, handleDynamicLink, getAnonymousId },
  });
});

const open = async () => {
  render(<CodePushRoot />);
  await act(async () => settleId(true));
  await screen.findByText('first screen');
};

test("nothing shows before the device's own id has settled, but the start link is taken at once", async () => {
  render(<CodePushRoot initialURL="https://site.test/app" />);
  expect(handleDynamicLink.mock.calls).toEqual([['https://site.test/app', 'init']]);
  await act(async () => undefined);
  expect(screen.toJSON()).toBeNull();
  await act(async () => settleId(false));
  expect(await screen.findByText('first screen')).toBeVisible();
  expect(handleDynamicLink).toHaveBeenCalledTimes(1);
});

test('a restart of the code takes the same start link no second time, a new start does', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('https://site.test/app?u=secret');
  const start = async () => {
    handleDynamicLink.mockClear();
    render(<CodePushRoot />);
    await act(async () => undefined);
    screen.unmount();
    return handleDynamicLink.mock.calls.length;
  };
  expect(await start()).toBe(1);
  await beforeRestart.run();
  expect(await start()).toBe(0);
  expect(await start()).toBe(1);
  jest.mocked(Linking.getInitialURL).mockRestore();
});

test("the app's own messages come as soon as there is one", async () => {
  await open();
  const data = { title: 'حدث خطأ', body: 'Offline' };
  await act(async () => void store.dispatch({ type: 'GlobalMessage', data }));
  expect(await screen.findByText('Offline')).toBeOnTheScreen();
  screen.unmount();
  store.dispatch({ type: 'Refresh' });
});

test('an error in a screen leaves a way on', async () => {
  const quiet = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const logError = jest.spyOn(services.SentryManager, 'logError');
  mockScreen.mockImplementation(() => {
    throw new Error('broken');
  });
  render(<CodePushRoot />);
  await act(async () => settleId(true));
  const button = await screen.findByText('جرب تاني');
  mockScreen.mockImplementation(() => <Text>first screen</Text>);
  fireEvent.press(button);
  expect(screen.getByText('first screen')).toBeVisible();
  expect(logError).toHaveBeenCalledWith(new Error('broken'));
  quiet.mockRestore();
});
