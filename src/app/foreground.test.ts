import { provide, services } from '../runtime/services';
import { runtime } from '../runtime/values';
import { onAppOpenFromBackground } from '../services/appLifecycle';
import { State, store } from '../store';
import { reloadProgram } from '../store/actions/reloadProgram';
import { restored } from '../store/createStore';
import { doneDay } from '../store/testing';
import { onLeave, onReturn } from './foreground';

jest.mock('../services/appLifecycle', () => ({
  onAppOpenFromBackground: jest.fn(async () => undefined),
  onAppBackgrounded: jest.fn(),
}));
jest.mock('../store/actions/reloadProgram', () => ({ reloadProgram: jest.fn() }));

const reset = jest.fn();
const yesterday = { appLastActive: '2026-03-01', markedMeals: [{ id: 1, day: 1, week: 1 }] };

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-03-02T09:00') });
  reset.mockClear();
  runtime.appNavigation = { reset } as never;
  store.dispatch(
    restored({
      appState: {
        ac: 'T',
        user: { id: 1, info: { finish_wizard: true } },
        current_screen: 'Landing',
        ...yesterday,
      },
    }),
  );
});
afterEach(() => jest.useRealTimers());

const returnTo = (route: string) => {
  State.setCurrentScreen(route);
  onReturn();
  jest.advanceTimersByTime(500);
};

test('on a new day the tabs start anew', () => {
  returnTo('Landing');
  expect(onAppOpenFromBackground).toHaveBeenCalled();
  expect(State.getAppState()).toMatchObject({ appLastActive: '2026-03-02', markedMeals: [] });
  expect(reset).toHaveBeenCalledWith({ index: 0, routes: [{ name: 'Tabbed', params: {} }] });
  reset.mockClear();
  returnTo('Landing');
  expect(reset).not.toHaveBeenCalled();
});

test.each(['Element', 'WorkoutOverView', 'WorkoutsDayScreen'])('a workout goes on, at %s', (route) => {
  // Here the workout has ended, and its celebration is shown.
  if (route === 'WorkoutsDayScreen') runtime.endingDay = doneDay();
  returnTo(route);
  runtime.endingDay = undefined;
  expect(State.getAppState().markedMeals).toEqual([]);
  expect(reset).not.toHaveBeenCalled();
});

test('the first questions go on', () => {
  store.dispatch(restored({ appState: { user: { id: 1, info: { gender: 'female' } } } }));
  returnTo('Chat');
  expect(reset).not.toHaveBeenCalled();
});

test.each([
  ['Landing', 30, 0],
  ['Landing', 61, 1],
  ['Element', 61, 0],
])(
  'at %s, after %i minutes away on the same day, the program is loaded %i times',
  (route, minutes, times) => {
    jest.mocked(reloadProgram).mockClear();
    store.dispatch(restored({ subsState: { subs: [{ id: 1, program_id: 1 }] } }));
    State.setCurrentScreen(route);
    onLeave();
    jest.setSystemTime(Date.now() + minutes * 60_000);
    onReturn();
    expect(reloadProgram).toHaveBeenCalledTimes(times);
  },
);

test('someone who is not signed in has no new day', () => {
  store.dispatch(restored({ appState: { ac: '' } }));
  returnTo('Intro');
  expect(State.getAppState().markedMeals).toHaveLength(1);
  expect(reset).not.toHaveBeenCalled();
});

test('steps are recorded only when the user has permitted it', async () => {
  const health = { ...services.health, connectHealthStore: jest.fn(async () => undefined) };
  provide({ health });
  returnTo('Landing');
  expect(health.connectHealthStore).not.toHaveBeenCalled();
  store.dispatch(restored({ appState: { isStepsPermitted: true } }));
  returnTo('Landing');
  expect(health.connectHealthStore).toHaveBeenCalledTimes(1);
});
