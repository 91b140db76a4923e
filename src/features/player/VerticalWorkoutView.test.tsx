/*
 * Plays a short day through the real player and checks what is visible, where navigation leads and
 * what the follow button receives at the end. Time is simulated, so the waits move the player's
 * clocks on without real delay. The follow button is replaced by a stub that keeps its props for
 * the tests to inspect and call.
 */
import { act, screen } from '@testing-library/react-native';
import type { ExerciseItem, PlanSection, ScheduleEntry } from '../../api/records';
import { fakeTime } from '../../store/actions/testing';
import { type FollowButtonProps, provideParts } from '../../widgets/featureParts';
import { openOnline, press, wait } from '../../widgets/screen/testing';
import type { PlayerParams } from './routes';
import { VerticalWorkoutView } from './VerticalWorkoutView';

jest.mock('../../platform/Video', () => ({ Video: 'Video' }));

const exercise = (id: number, name: string, rest?: string): ExerciseItem => ({
  element: { id, name, image: `${id}.jpg` },
  gran: '12',
  rest,
});
/**
 * Puts all the given exercises into a single group that is played once.
 */
const section = (id: number, name: string, ...items: ExerciseItem[]): PlanSection => ({
  element: { id, name },
  items: [{ mode: 'single', rep: 1, items }],
});
/**
 * Builds a new day on each call, because a test may add sections to it. The steps are 0 Jump, 1
 * Squat, 2 the rest of 30 seconds after Squat, and 3 Lunge; the `index` parameters below count in
 * this order.
 */
const createDay = () =>
  ({
    day: 2,
    week: 3,
    title: 'Legs',
    sections: [
      section(31, 'تسخين', exercise(1, 'Jump')),
      section(32, 'التمرين الرئيسي', exercise(2, 'Squat', '00:30'), exercise(3, 'Lunge')),
    ],
  }) as Partial<ScheduleEntry> as ScheduleEntry;

const [NEXT, LIST, CLOSE] = ['التمرين اللي بعده', 'باقي التمارين', 'إغلاق'];

/**
 * Stays undefined until the player renders the follow button, which is how the tests notice that
 * the workout is over.
 */
let follow: FollowButtonProps | undefined;
beforeEach(() => {
  fakeTime();
  follow = undefined;
  provideParts({
    FollowButton: (props) => {
      follow = props;
      return null;
    },
  });
});

const open = (params: Partial<PlayerParams> = {}) =>
  openOnline(VerticalWorkoutView, {
    routes: ['Tabbed', 'Day', 'Overview', 'Tested'],
    others: ['Overview'],
    params: { type: 'flow', payload: createDay(), playing: true, ...params },
    state: { appState: { verticalWorkoutGuideStatus: true } },
  });

const sees = (text: string) => expect(screen.getByText(text)).toBeVisible();

it('leads through the day to its end, and tells who opened it', async () => {
  const onFollowBtnPress = jest.fn();
  await open({ onFollowBtnPress });
  await wait(1000);
  sees('Jump');
  await press(NEXT, 400);
  // The warm-up ends with a window over the player that has to be tapped away before Squat is
  // visible.
  await press('دوس على الشاشة');
  sees('Squat');
  await press(NEXT);
  sees('٠٠:٣٠');
  sees('Lunge');
  await press(NEXT);
  // Lunge is still being played here; only the next press ends the day.
  expect(follow).toBeUndefined();
  await press(NEXT);
  expect(follow).toMatchObject({
    follow_button_type: 'OVER_ALL_END_OF_WORKOUTS',
    currentWorkoutMetaData: { day: 2, week: 3 },
  });
  // Two calls, one with `true` and one without, must reach the opener as a single call.
  act(() => void follow?.onPress?.(true));
  act(() => void follow?.onPress?.());
  await wait(500);
  expect(onFollowBtnPress).toHaveBeenCalledTimes(1);
});

it('a quick workout that ends before the cool-down closes no day of the program', async () => {
  const payload = createDay();
  payload.sections?.push(section(33, 'تهدئة', exercise(4, 'Stretch')));
  // Index 3 is Lunge, the last step before the added cool-down. A single press therefore ends the
  // quick workout without playing Stretch.
  await open({ payload, isFastWorkout: true, fastWorkoutType: 'challenges', challengeId: 41, index: 3 });
  await press(NEXT, 400);
  expect(follow).toMatchObject({ follow_button_type: 'OVER_ALL_END_OF_FASTWORKOUTS' });
  expect(follow?.currentWorkoutMetaData).not.toHaveProperty('day');
});

it('shows the day with the exercise after the rest, and stands meanwhile', async () => {
  await open({ index: 2 });
  await press(LIST, 400);
  sees('Legs');
  sees('الجاي');
  await wait(5000);
  await press(CLOSE, 1000);
  await wait(1000);
  // Matches 28 or 29 seconds in Arabic digits. Had the 5 seconds behind the open list counted, at
  // most 25 of the 30 would be left.
  expect(screen.getByText(/^٠٠:٢[٨٩]$/)).toBeVisible();
});

it('goes back to the overview it came from', async () => {
  const resumeTimer = jest.fn();
  const { stack } = await open({ fromOverView: true, resumeTimer });
  await press('رجوع');
  // The timer of the opener is resumed right away, while the stack is checked only after a further
  // 900 ms.
  expect(resumeTimer).toHaveBeenCalledTimes(1);
  await wait(900);
  expect(stack()).toEqual(['Tabbed', 'Day', 'Overview']);
});
