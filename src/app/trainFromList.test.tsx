import { act, fireEvent, screen } from '@testing-library/react-native';
import { asUser } from '../../service/testing';
import { VerticalWorkoutView } from '../features/player/VerticalWorkoutView';
import { WorkoutsDayScreen } from '../features/workouts/day/WorkoutsDayScreen';
import { WorkoutOverView } from '../features/workouts/overview/WorkoutOverView';
import { loadSubs } from '../store/actions';
import { fakeTime } from '../store/actions/testing';
import { setIsUserShowDemoVideo, setIsWorkoutTooltipsFinished } from '../store/globalActions';
import { root } from '../store/root';
import { openOnline, press, service, wait } from '../widgets/screen/testing';

jest.mock('../platform/Video', () => ({ Video: 'Video' }));

/** A superset of two exercises in three rounds, each followed by a rest: the day's steps 6 to 14. */
const [BENCH_PRESS, TRICEPS] = ['بنش برس', 'فرد التراي خلف الرأس'];
const FLOOR_PRESS = 'ضغط الصدر على الأرض';

const load = () => act(async () => void (await root.dispatch(loadSubs(true, true))));

async function openDay(params = {}) {
  service.reset();
  await asUser(service, 'member')('PATCH /api/user/info', {
    info: { place: 'gym', modes: ['high_intensity'] },
  });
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
  await press(BENCH_PRESS, 1500);
  expect(step()).toBe(6);
  await swapFor(FLOOR_PRESS);
  sees(FLOOR_PRESS, BENCH_PRESS);
  await press(NEXT);
  await press(NEXT);
  await press(NEXT);
  sees(FLOOR_PRESS);
  await leave();
  sees(FLOOR_PRESS, BENCH_PRESS);

  // The exercise that was left goes on in its second round, the other one starts from the first.
  await press(FLOOR_PRESS, 1500);
  sees('2 of 3 sets');
  sees(FLOOR_PRESS);
  await leave();
  await press(TRICEPS, 1500);
  sees('1 of 3 sets');
  await leave();
  back();
  await wait(1000);
  sees(FLOOR_PRESS, BENCH_PRESS);
});

it('a swap shows also in a day that is no part of the program', async () => {
  const [PLANK, CRUNCH] = ['بلانك', 'طحن البطن'];
  const { back } = await openDay({ day: 1, week: 1, isDemoDay: true });
  await press(PLANK, 1500);
  await swapFor(CRUNCH);
  await leave();
  sees(CRUNCH, PLANK);
  back();
  await wait(1000);
  sees(CRUNCH, PLANK);
});
