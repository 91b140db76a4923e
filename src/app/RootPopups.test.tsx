import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import { createService } from '../../service';
import { translate } from '../i18n';
import { replaceFetch } from '../platform/http';
import { runtime } from '../runtime/values';
import { failures } from '../store/failures';
import { connectionChanged } from '../store/slices/network';
import { resetStore } from '../store/testing';
import type { Action } from '../store/types';
import { WindowHost } from '../ui';
import { RootPopups } from './RootPopups';

const service = createService();
let store: ReturnType<typeof resetStore>;

const page = (route?: string) => (
  <Provider store={store}>
    <WindowHost>
      <RootPopups route={route} />
    </WindowHost>
  </Provider>
);
const dispatch = (action: Action) => act(() => void store.dispatch(action));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);

beforeEach(() => {
  jest.useFakeTimers();
  openURL.mockClear();
  service.reset();
  replaceFetch(service.fetch);
  store = resetStore({ appState: { ac: service.tokenOf('member') } });
});
afterEach(() => jest.useRealTimers());
afterAll(() => replaceFetch());

describe('the connection', () => {
  const CONNECTED = 'النت رجع';
  const OFFLINE = 'مفيش إنترنت دلوقتي';
  const BAR = 'مفيش إنترنت';
  const shown = () => screen.queryAllByText(/نت/).map(({ props }) => props.children);
  const turn = (isOnline: boolean) => dispatch(connectionChanged(isOnline));

  test('a loss shows as a strip, then as a bar until it is over', () => {
    render(page('Landing'));
    turn(false);
    expect(shown()).toEqual([OFFLINE]);
    wait(5300);
    expect(shown()).toContain(BAR);
    expect(shown()).not.toContain(OFFLINE);
    turn(true);
    expect(shown()).toEqual([CONNECTED]);
    wait(5300);
    expect(shown()).toEqual([]);
  });

  test('a loss that ends early shows no bar, and its end only after it', () => {
    render(page('Landing'));
    turn(false);
    wait(2000);
    turn(true);
    wait(500);
    expect(shown()).toEqual([]);
    wait(2600);
    expect(shown()).toEqual([CONNECTED]);
    wait(2300);
    expect(shown()).toEqual([]);
  });

  test('nothing says that the connection is back while it is gone again', () => {
    render(page('Landing'));
    turn(false);
    wait(4000);
    turn(true);
    wait(500);
    turn(false);
    expect(shown()).toEqual([OFFLINE]);
    // The notice of the first loss closes, but the connection is lost again by now.
    wait(1000);
    expect(shown()).not.toContain(CONNECTED);
    expect(shown()).toContain(BAR);
  });

  test('some screens are left in peace; the next one tells of a loss that goes on', () => {
    render(page());
    turn(false);
    for (const route of [undefined, 'Intro', 'Chat', 'Home', 'Element']) {
      screen.rerender(page(route));
      wait(6000);
      expect(shown()).toEqual([]);
    }
    screen.rerender(page('Landing'));
    expect(shown()).toEqual([OFFLINE]);
  });
});

describe('messages', () => {
  const message = {
    title: 'New version',
    body: 'Please update.',
    buttonTitle: 'Update now',
    goTo: 'url',
    goToParams: { url: 'https://store.test/app' },
  };

  test('an error goes when it is closed, and with it the busy state', () => {
    render(page());
    dispatch({ type: 'GlobalMessage', data: 'No program. Try again.' });
    dispatch({ type: 'Busy' });
    expect(screen.getByText('No program. Try again.')).toBeOnTheScreen();
    fireEvent.press(screen.getByLabelText('إغلاق'));
    wait(1000);
    expect(screen.queryByText('No program. Try again.')).toBeNull();
    expect(store.getState().appState.busy).toBe(false);
  });

  test('a failure without a reason says what to do', () => {
    render(page());
    dispatch({ type: 'GlobalMessage', data: failures.general });
    expect(screen.getByText(translate('failure.tryAgain', true))).toBeOnTheScreen();
    expect(screen.queryByText(translate('failure.general'))).toBeNull();
  });

  test('the title of a failure leaves the advice to the text below it', () => {
    render(page());
    dispatch({ type: 'CHANGE_LANGUAGE', selectedLanguage: 3 });
    dispatch({ type: 'GlobalMessage', data: { title: failures.general, body: failures.noConnection } });
    expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
    dispatch({ type: 'CHANGE_LANGUAGE', selectedLanguage: 2 });
  });

  test('a forced update covers an error, and its button leads to the store but not past it', () => {
    render(page());
    dispatch({ type: 'GlobalMessage', data: 'Broken' });
    dispatch({ type: 'ForceUpdate', data: true, message });
    wait(1000);
    expect(screen.queryByText('Broken')).toBeNull();
    expect(screen.queryByLabelText('إغلاق')).toBeNull();
    fireEvent.press(screen.getByText('Update now'));
    wait(1000);
    expect(openURL.mock.calls).toEqual([['https://store.test/app']]);
    expect(screen.getByText('Please update.')).toBeOnTheScreen();

    dispatch({ type: 'ForceUpdate', data: false });
    wait(1000);
    expect(screen.getByText('Broken')).toBeOnTheScreen();
  });

  test('the forced update opens web addresses only', () => {
    render(page());
    dispatch({ type: 'ForceUpdate', data: true, message: { ...message, goToParams: { url: 'tel:1' } } });
    fireEvent.press(screen.getByText('Update now'));
    dispatch({ type: 'ForceUpdate', data: true, message: { ...message, goToParams: undefined } });
    fireEvent.press(screen.getByText('Update now'));
    expect(openURL).not.toHaveBeenCalled();
  });

  test('the answer to the missing connection only closes it', () => {
    render(page());
    dispatch({ type: 'ShowNoNetwork', data: true });
    fireEvent.press(screen.getByText('تمام'));
    expect(store.getState().appState.show_nonetwork).toBe(false);
  });
});

describe('the rating', () => {
  const SEND = 'تقييم';
  const STORE = 'قيمنا على المتجر';
  const ask = () => dispatch({ type: 'ShowRate', data: true });
  const star = (count: number) => fireEvent.press(screen.getByLabelText(`${count} / 5`));
  const FIELD = 'تعليقك يهمنا في تحسين التطبيق ..';
  const sent = () =>
    service.log.filter(({ path }) => path.endsWith('/rate_app')).map(({ body }) => body as object);
  const end = async (press: () => void) => {
    await act(async () => press());
    await act(() => jest.advanceTimersByTimeAsync(1000));
  };

  test('comes after the celebration of the workout that asks for it', () => {
    runtime.endingDay = {
      day: 3,
      week: 2,
      user: 200,
      seconds: 60,
      startedAt: 0,
      endedAt: '',
      date: '',
      subId: 1,
      programId: 1,
    };
    const { rerender } = render(page('SingleWorkout'));
    ask();
    expect(screen.queryByText(STORE)).toBeNull();
    // The celebration and the page of the workout are closed.
    runtime.endingDay = undefined;
    rerender(page('Landing'));
    expect(screen.getByText(STORE)).toBeTruthy();
  });

  test('starts with five stars, then with none; what was typed goes along', async () => {
    render(page());
    ask();
    star(2);
    fireEvent.changeText(screen.getByPlaceholderText(FIELD), 'Too loud');
    star(5);
    expect(screen.queryByPlaceholderText(FIELD)).toBeNull();
    await end(() => fireEvent.press(screen.getByText(STORE)));
    expect(openURL).toHaveBeenCalledTimes(1);
    expect(sent()).toEqual([{ rate: '5', message: 'Too loud' }]);
    expect(screen.queryByText(STORE)).toBeNull();

    ask();
    expect(screen.getByText(SEND)).toBeOnTheScreen();
    expect(screen.queryByPlaceholderText(FIELD)).toBeNull();
    star(3);
    expect(screen.getByPlaceholderText(FIELD).props.value).toBe('');
    await end(() => fireEvent.press(screen.getByText(SEND)));
    expect(sent()[1]).toEqual({ rate: '3', message: '' });
    expect(openURL).toHaveBeenCalledTimes(1);
  });

  test('a closed prompt counts as an answer, even if the service never hears of it', async () => {
    render(page());
    ask();
    star(1);
    fireEvent.changeText(screen.getByPlaceholderText(FIELD), 'No');
    service.fault({ path: '/api/user/rate_app', drop: true });
    await end(() => fireEvent.press(screen.getByLabelText('إغلاق')));
    expect(sent()).toEqual([{ rate: '-1', message: '' }]);
    expect(store.getState().appState).toMatchObject({ show_rate: false, applicationRate: true });
  });
});
