import { act, fireEvent, screen } from '@testing-library/react-native';
import type { SampleName } from '../../../../service/types';
import type { ScheduleEntry } from '../../../api/records';
import { translate } from '../../../i18n';
import { replaceFetch } from '../../../platform/http';
import { copyOf } from '../../../runtime/copyOf';
import { loadSubs } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { failures } from '../../../store/failures';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { resetStore } from '../../../store/testing';
import type { AppState } from '../../../store/types';
import { CacheManager } from '../../../ui/CacheManager';
import { events, openOnline, press, sent, service, wait } from '../../../widgets/screen/testing';
import type { OverviewParams, OverviewStartParams } from '../routes';
import { WorkoutsDayScreen } from './WorkoutsDayScreen';

jest.mock('../../../platform/Video', () => ({ Video: 'Video' }));

const others = ['WorkoutOverView', 'Element', 'LoadingVideos'];

/** Opens a day of the sample's program as the week does. `kept` is the state that the phone has stored. */
async function openDay(sample: SampleName, params: object = {}, kept: AppState = {}) {
  service.reset();
  replaceFetch(service.fetch);
  resetStore({ appState: { ac: service.tokenOf(sample), selectedLanguage: 3 } });
  await act(async () => void root.dispatch(loadSubs(true, false, 'home')));
  await wait(1000);
  const { appState, subsState } = root.state;
  service.log.length = 0;
  return openOnline(WorkoutsDayScreen, {
    routes: ['Tabbed', 'Tested'],
    params: { isAllowedDay: true, ...params },
    others,
    state: {
      appState: { ...appState, ...kept },
      subsState,
      globalState: { isWorkoutsDayScreenTooltipsFinished: true },
    },
  });
}

const startParams: Omit<OverviewStartParams, 'payload'> = {
  index: 4,
  playing: true,
  fromOverView: true,
  resumeTimer: () => undefined,
  keepRoundSwap: () => undefined,
};

async function startPlayer({ shown }: Awaited<ReturnType<typeof openDay>>) {
  const { entry: payload, startWorkoutAction } = shown()[1] as OverviewParams;
  await act(async () => startWorkoutAction({ ...startParams, payload }));
  return shown() as [string, Record<string, unknown>];
}

beforeEach(() => {
  fakeTime();
  // No video is on the phone yet.
  jest.spyOn(CacheManager.prototype, 'isTodayVideosCached').mockResolvedValue(0);
});
afterEach(() => jest.useRealTimers());

it.each<[SampleName, string]>([
  ['member', 'LoadingVideos'],
  ['free', 'Element'],
])('takes a %s from the day over its overview to %s', async (sample, route) => {
  const opened = await openDay(sample);
  await press('Start workout');
  const [name, params] = opened.shown();
  expect([name, params]).toEqual([
    'WorkoutOverView',
    expect.objectContaining({ trackWorkout: true, isDemoDay: false }),
  ]);
  const [player, given] = await startPlayer(opened);
  expect(player).toBe(route);
  expect(given).toMatchObject({ ...startParams, touchpoint: 'workouts', active_day: State.getToday() });
  expect(events).toContainEqual(['startworkout', { type: 'workouttab' }]);
});

it("the demo day has no part in a real day's download", async () => {
  const downloadedDays = [{ id: '@1-1', day: 1, week: 1, withAlternative: true }];
  const opened = await openDay('member', { day: 1, week: 1, isDemoDay: true }, { downloadedDays });
  expect(screen.getByText(translate('Workouts.WorkoutList.buttons.download.notStarted', true))).toBeTruthy();
  await press('Start workout');
  expect((await startPlayer(opened))[0]).toBe('LoadingVideos');
});

it.each([
  ['in the list', []],
  ['in the preview', ['بلانك']],
])('a swap on the demo day, %s, leaves the real day of the same number alone', async (_, road) => {
  await openDay('member', { day: 1, week: 1, isDemoDay: true });
  const sub = State.getDefaultSub();
  const days = (['demoDay', 'Workout'] as const).map((kind) => State.getSchdEntry(sub, 1, 1, kind));
  const [demoDay, realDay] = days as ScheduleEntry[];
  const before = copyOf(demoDay.sections);
  realDay.sections = copyOf(before);
  for (const name of road) await press(name, 1000);
  fireEvent.press(screen.getAllByRole('button', { name: /^Swap/ }).at(-1)!);
  await wait(1000);
  await press('Option 1', 1000);
  expect(realDay.sections).not.toEqual(demoDay.sections);
  expect(realDay.sections).toEqual(before);
});

it.each([
  ['from its own record', {}, true],
  ['but not from that of another day', { currentDay: 1 }, false],
  ["but not from the demo day's", { isDemoDay: true }, false],
])('resumes a day at once, %s', async (_, other, isResumed) => {
  const workoutDetails = {
    index: 7,
    numberOfWorkouts: 5,
    isVideoPlayer: true,
    currentDay: 4,
    currentWeek: 3,
    ...other,
  };
  const opened = await openDay('member', { day: 4, week: 3, workoutDetails }, { workoutDetails });
  expect(opened.shown()[0]).toBe(isResumed ? 'WorkoutOverView' : 'Tested');
  if (!isResumed) return;
  await startPlayer(opened);
});

it('shows a later day by its name, says when it opens, and has no way to start it', async () => {
  await openDay('member', { day: 1, week: 4, isAllowedDay: false });
  expect(screen.queryByRole('button', { name: 'Start workout' })).toBeNull();
  expect(screen.getByText(/exercises$/)).toBeTruthy();
  expect(screen.getByText('00:00 min')).toBeTruthy();
  expect(screen.getByRole('header', { name: 'Day 1' })).toBeTruthy();
  expect(screen.getByText(/^Opens when/)).toBeTruthy();
});

it('says so when the intro week could not be skipped', async () => {
  const { shown } = await openDay('orientation');
  service.fault({ path: '/api/sub/match_and_change', status: 500 });
  await press('Skip');
  await press('Start my program', 1000);
  expect(shown()[0]).toBe('Tabbed');
  expect(sent()).toContain('/api/sub/match_and_change');
  expect(State.getGlobalMessage()?.body).toBe(failures.outOfOrder);
});

it('a skipped intro week is reported as such, and the own program begins', async () => {
  await openDay('orientation');
  await press('Skip');
  await press('Start my program', 1000);
  const report = service.log.find(({ path }) => path === '/api/sub/match_and_change');
  expect(report?.body).toMatchObject({ info: { orient_status: 'skipped' } });
  expect(State.isIntroProgram()).toBe(false);
});

it('offers the new program once; later leaves a note', async () => {
  await openDay('oldProgram');
  await press('Later');
  expect(screen.queryByText('A completely new training program')).toBeNull();
  expect(screen.getByText('There is a new workout program for you')).toBeTruthy();
  expect(events).toContainEqual(['Newprogramspopup', { migrationstatus: 'Willchangelater' }]);
});

it.each([
  ['stays when the service refuses it', 500],
  ['is over with the new program', undefined],
])('the offer of the new program %s', async (_, status) => {
  const { shown } = await openDay('oldProgram');
  if (status) service.fault({ path: '/api/sub/match_and_change', status });
  await press('Change my program now', 1000);
  expect(shown()[0]).toBe('Tabbed');
  const { showNewWorkoutModesModal, showNewWorkoutModesTooltip } = root.state.appState;
  const isOffered = showNewWorkoutModesModal && showNewWorkoutModesTooltip;
  expect([isOffered, State.getGlobalMessage()?.body]).toEqual(
    status ? [true, failures.outOfOrder] : [false, undefined],
  );
});
