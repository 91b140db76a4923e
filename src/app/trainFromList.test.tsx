import { act, fireEvent, screen } from '@testing-library/react-native';
import { VerticalWorkoutView } from '../features/player/VerticalWorkoutView';
import { WorkoutsDayScreen } from '../features/workouts/day/WorkoutsDayScreen';
import { WorkoutOverView } from '../features/workouts/overview/WorkoutOverView';
import { loadSubs } from '../store/actions';
import { fakeTime } from '../store/actions/testing';
import { setIsUserShowDemoVideo, setIsWorkoutTooltipsFinished } from '../store/globalActions';
import { root } from '../store/root';
import { openOnline, press, service, wait } from '../widgets/screen/testing';

jest.mock('../platform/Video', () => ({ Video: 'Video' }));

/** A superset of two exercises in three rounds, with a rest after the first one: the day's steps 4 to 12. */
const [DEADLIFT, CLIMBER, CURL] = ['الرفعة الرومانية', 'متسلق الجبال', 'ثني الباي'];

const load = () => act(async () => void (await root.dispatch(loadSubs(true, true))));

async function openDay(params = {}) {
  service.reset();
  const opened = await openOnline(WorkoutsDayScreen, {
    routes: ['Tabbed', 'Tested'],
    params: { day: 4, week: 3, isAllowedDay: true, ...params },
    screens: { WorkoutOverView, Element: VerticalWorkoutView, LoadingVideos: VerticalWorkoutView },
    state: {
      appState: { ac: service.tokenOf('member'), selectedLanguage: 3, verticalWorkoutGuideStatus: true },
    },
  });
  await load();
  act(() => {
    root.dispatch(setIsUserShowDemoVideo(true));
    root.dispatch(setIsWorkoutTooltipsFinished(true));
    root.dispatch({ type: 'UserUpdateInfo', data: { user: { info: { place: 'gym' } } } });
  });
  await wait(1000);
  await press('Start workout');
  for (let second = 0; second < 5; second++) await wait(1000);
  const step = () => (opened.shown()[1] as { index: number }).index;
  return { ...opened, step };
}

beforeEach(() => void fakeTime());
afterEach(() => jest.useRealTimers());

const NEXT = 'Next exercise';
const sees = (name: string, gone?: string) => {
  expect(screen.getByText(name)).toBeVisible();
  if (gone) expect(screen.queryByText(gone)).toBeNull();
};
const swapFor = async (name: string) => {
  await press('Swap this exercise', 500);
  fireEvent.press(screen.getByText(name));
  await wait(500);
};
const leave = async () => {
  await press('Back', 1000);
  await wait(1000);
};

it('a swap in the player holds in its next round, in the overview, in the next visit and in the day', async () => {
  const { step, back } = await openDay();
  // Over a slow connection, the program may be loaded again while the workout already runs.
  await load();
  await press(DEADLIFT, 1500);
  expect(step()).toBe(4);
  await swapFor(CURL);
  sees(CURL, DEADLIFT);
  await press(NEXT);
  await press(NEXT);
  await press(NEXT);
  sees(CURL);
  await leave();
  sees(CURL, DEADLIFT);

  // The exercise that was left goes on in its second round, the other one starts from the first.
  await press(CURL, 1500);
  sees('2 of 3 sets');
  sees(CURL);
  await leave();
  await press(CLIMBER, 1500);
  sees('1 of 3 sets');
  await leave();
  back();
  await wait(1000);
  sees(CURL, DEADLIFT);
});

it('a swap shows also in a day that is no part of the program', async () => {
  const [PLANK, WALL_SIT] = ['بلانك', 'الجلوس على الحائط'];
  const { back } = await openDay({ day: 1, week: 1, isDemoDay: true });
  await press(PLANK, 1500);
  await swapFor(WALL_SIT);
  await leave();
  sees(WALL_SIT, PLANK);
  back();
  await wait(1000);
  sees(WALL_SIT, PLANK);
});
