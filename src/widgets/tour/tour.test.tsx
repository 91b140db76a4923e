/*
 * Runs the overview part of the tour with its real provider, bubbles and starter card, and reads
 * the progress texts on screen to tell which step is shown. The cases cover a guest, a member who
 * goes through to the end, and a member who leaves and replays.
 */
import { screen } from '@testing-library/react-native';
import { fakeTime } from '../../store/actions/testing';
import { TrivonaText } from '../../ui';
import { events, openOnline, press, wait } from '../screen/testing';
import { ScreenTour } from './ScreenTour';
import { TOOLTIPS_KEYS } from './steps';
import { WorkoutOnBoardingTooltip } from './WorkoutOnBoardingTooltip';
import { WorkoutOnboardingStarter } from './WorkoutOnboardingStarter';

const { STOP_WATCH, WORKOUT_HELPERS, WORKOUT_VIEW_VIDEO } = TOOLTIPS_KEYS;
/**
 * The subscription is what separates a member from the guest of the first test.
 */
const MEMBER = { subsState: { subs: [{ id: 5, program_id: 1, range: { days: 9 } }] } };
const onEnd = jest.fn();
const onPress = jest.fn();

/**
 * The empty key belongs to no step, so its bubble must stay hidden, also after the end when there
 * is no current step.
 */
const Overview = () => (
  <ScreenTour part="overview" onEnd={onEnd}>
    {[STOP_WATCH, WORKOUT_HELPERS, WORKOUT_VIEW_VIDEO, '' as const].map((key) => (
      <WorkoutOnBoardingTooltip key={key} withCloseBtn tooltipKey={key} onPress={onPress}>
        <TrivonaText>anchor</TrivonaText>
      </WorkoutOnBoardingTooltip>
    ))}
    <WorkoutOnboardingStarter />
  </ScreenTour>
);
/**
 * Collects every progress text in sight, so a list of one also proves that no second bubble is
 * open.
 */
const steps = () => screen.queryAllByText(/^[٠-٩] من [٠-٩]$/).map(({ props }) => props.children);

// The mocks are shared by the tests, so calls left from one would spoil the counts of the next.
beforeEach(() => {
  fakeTime();
  onEnd.mockClear();
  onPress.mockClear();
});
afterEach(() => jest.useRealTimers());

test('guests have no tour', async () => {
  await openOnline(Overview);
  await wait(1000);
  expect(steps()).toEqual([]);
});

test('leads a member through the screen once, and then the tour is over', async () => {
  const { store } = await openOnline(Overview, { state: MEMBER });
  await wait(1000);
  // Three steps on earlier screens come first, hence the fourth of six.
  expect(steps()).toEqual(['٤ من ٦']);
  await press('التالي', 1000);
  expect(steps()).toEqual(['٥ من ٦']);
  await press('التالي', 1000);
  expect(onEnd).not.toHaveBeenCalled();
  await press('خلصنا', 1000);
  expect(steps()).toEqual([]);
  // `onPress` ran for each of the three buttons, `onEnd` once for the screen.
  expect([onEnd.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 3]);
  expect(store.getState().globalState).toMatchObject({
    isWorkoutOverViewScreenTooltipsFinished: true,
    isWorkoutTooltipsFinished: true,
  });
});

test('whoever leaves it can begin again', async () => {
  const { store, shown } = await openOnline(Overview, { state: MEMBER, others: ['Landing'] });
  await wait(1000);
  await press('التالي', 1000);
  await press('إغلاق', 1000);
  expect(steps()).toEqual([]);
  // Dismissing sets the provider's index to 0 and not to `OVER`, so the screen does not count as
  // finished.
  expect(onEnd).not.toHaveBeenCalled();
  await press('ابدأ الشرح', 1000);
  expect(shown()[0]).toBe('Landing');
  expect(store.getState().globalState.isWorkoutTooltipsDismissed).toBe(false);
  expect(events).toEqual([
    ['Skiponboarding', { type: 'paid' }],
    ['replayworkoutonboarding', { status: 'replay' }],
  ]);
});
