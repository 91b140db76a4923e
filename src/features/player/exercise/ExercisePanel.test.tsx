import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ExerciseGroup, ScheduleEntry } from '../../../api/records';
import { fakeTime } from '../../../store/actions/testing';
import { cacheManager } from '../../../ui/CacheManager';
import { events, openOnline, press, type, wait } from '../../../widgets/screen/testing';
import { VerticalWorkoutView } from '../VerticalWorkoutView';

// A string as component is drawn as a plain element of that name, which `video()` then finds by
// the same string.
jest.mock('../../../platform/Video', () => ({ Video: 'Video' }));

const [HINT, PAUSE, LOG, CHEER] = ['اعرف أكتر', 'إيقاف الفيديو', 'تسجيل الأداء', 'برافو! مجموعاتك اتسجلت.'];

const dayOf = (group: ExerciseGroup) =>
  ({
    day: 2,
    week: 3,
    sections: [{ element: { id: 32 }, items: [group] }],
  }) as Partial<ScheduleEntry> as ScheduleEntry;
const squat = { id: 80, name: 'Squat', video: 'squat.mp4', log_type: 'Weight' };

beforeEach(() => fakeTime());

/**
 * `state` is merged at the top level only, so a test that passes its own `appState` has to repeat
 * the guide's status.
 */
async function open(group: ExerciseGroup, state = {}) {
  const opened = await openOnline(VerticalWorkoutView, {
    params: { type: 'flow', payload: dayOf(group), playing: true },
    state: { appState: { verticalWorkoutGuideStatus: true }, ...state },
  });
  await wait(1500);
  return opened;
}

/**
 * A function, because each drawing brings new props. Props kept from before an `act` would show
 * the old state.
 */
const video = () => screen.UNSAFE_getByType('Video' as never).props;

it.each<[string, ExerciseGroup, string[]]>([
  ['a single exercise', { mode: 'single', rep: 1, items: [{ element: squat, gran: '12 reps' }] }, []],
  [
    'sets of an exercise',
    { mode: 'single', rep: 1, items: [{ element: squat, gran: '3x12 reps' }] },
    ['Sets X Reps'],
  ],
  [
    'a circuit',
    { mode: 'circuit', rep: 2, items: [{ element: squat, gran: '12 reps' }] },
    ['الجولة ١ من ٢', 'CIRCUIT'],
  ],
  [
    'a superset',
    { mode: 'superset', sets: 3, rep: 1, items: [{ element: squat, gran: '12 reps' }] },
    ['١ من ٣ مجموعات', 'سوبر'],
  ],
])('labels %s', async (_name, group, labels) => {
  await open(group);
  for (const label of labels) expect(screen.getByText(label)).toBeVisible();
  // The hint belongs to the kinds of training that have a label. A plain exercise, with its empty
  // list, must have none.
  expect(screen.queryAllByText(HINT)).toHaveLength(labels.length ? 1 : 0);
});

it('explains a kind of training, and offers that once', async () => {
  const circuit: ExerciseGroup = { mode: 'circuit', rep: 2, items: [{ element: squat, gran: '12 reps' }] };
  await open(circuit);
  await press(HINT, 500);
  // The space before the word keeps the pattern from matching the panel's own label, which is just
  // `CIRCUIT`.
  expect(screen.getByText(/ CIRCUIT$/)).toBeVisible();
  expect(video().isPlaying).toBe(false);
  // Opening the player anew shows that the hint stays away beyond the life of one player.
  screen.unmount();
  await open(circuit);
  expect(screen.queryByText(HINT)).toBeNull();
});

it('fits the video by its shape; a touch stops the workout', async () => {
  await open({ mode: 'single', rep: 1, items: [{ element: squat, gran: '00:30' }] });
  expect(video()).toMatchObject({ fit: 'contain', isPlaying: true, isMuted: true });
  // 1280 is more than 720, so the video counts as vertical and `contain` turns into `stretch`.
  act(() => video().onLoad({ naturalSize: { width: 720, height: 1280 } }));
  expect(video().fit).toBe('stretch');
  const clocks = () =>
    screen
      .getAllByText(/^[٠-٩]{2}:[٠-٩]{2}$/, { includeHiddenElements: true })
      .map(({ props }) => props.children);
  await press(PAUSE);
  const before = clocks();
  // Three seconds would change a running clock, so equal texts prove that it stands.
  await wait(3000);
  expect([video().isPlaying, clocks()]).toEqual([false, before]);
  expect(events).toContainEqual(['workoutpause', { from: 'workoutpreview' }]);
});

it.each([
  ['cheers the first ones', false, 80],
  // Another exercise than before, because the numbers of its sets would go on from the logged one.
  ['says nothing about later ones', true, 81],
])('logs sets while the workout stands, and %s', async (_name, seenLogsSuccessMessage, id) => {
  const { store } = await open(
    { mode: 'single', rep: 1, items: [{ element: { ...squat, id }, gran: '12 reps' }] },
    { globalState: { seenLogsSuccessMessage } },
  );
  await press(`${LOG}, Squat`, 500);
  expect(video().isPlaying).toBe(false);
  await type('مجموعة ١، عدات', '12');
  await type('مجموعة ١، كجم', '20');
  // More than one button can have this name. The last one saves the form, after which the video
  // has to play again.
  fireEvent.press(screen.getAllByRole('button', { name: LOG }).at(-1)!);
  await wait(2000);
  expect(video().isPlaying).toBe(true);
  expect(screen.queryAllByText(CHEER)).toHaveLength(seenLogsSuccessMessage ? 0 : 1);
  // Holds in both cases: the first logging sets it, a later one leaves it.
  expect(store.getState().globalState.seenLogsSuccessMessage).toBe(true);
  expect(events).toContainEqual(['Initiateworkoutlogging', { from: 'Showworkoutvideo' }]);
});

it('has the picture of the next exercise before its step', async () => {
  const load = jest.spyOn(cacheManager, 'cachingFile');
  const named = (id: number, rest?: string) => ({ element: { id, name: `${id}`, image: `${id}.jpg` }, rest });
  // A rest lies between the first two exercises, and still the second picture is asked for during
  // the first step. The third is not, so loading looks only one exercise ahead.
  await open({ mode: 'circuit', rep: 1, items: [named(1, '00:30'), named(2), named(3)] });
  const asked = () => new Set(load.mock.calls.map(([address]) => address));
  expect(asked()).toEqual(new Set(['1.jpg', '2.jpg']));
});
