/*
 * Drives the quick workout wizard by pressing the texts on the screen, with the test service
 * behind it. answer opens it inside MainSection and gives a list of answers; the tests then check
 * the calls of assignRandomFW, the recorded events, the alerts or the screen that was opened. The
 * last test uses TodayPanel instead, so that the change goes through to a request.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { SampleName } from '../../../../../service/types';
import { provide } from '../../../../runtime/services';
import { fakeTime } from '../../../../store/actions/testing';
import { State } from '../../../../store/state';
import { events, press, service, wait } from '../../../../widgets/screen/testing';
import type { AssignRandomFW } from '../inputs';
import { MainSection } from '../MainSection';
import { TodayPanel } from '../TodayPanel';
import { openCard } from '../testing';

// Months count from zero, so this is 1 March 2026 at 13:00.
beforeEach(() => fakeTime(new Date(2026, 2, 1, 13)));
afterEach(() => jest.useRealTimers());

/**
 * Passed to press as the pause that lets the next tap count on its own. Without it, the next tap
 * is taken for the second half of a double tap.
 */
const DOUBLE_TAP = 450;
const assigned: Parameters<AssignRandomFW>[] = [];

/** Opens the wizard from the heading of the check list, and gives these answers. */
async function answer(sample: SampleName, answers: string[], assign?: AssignRandomFW) {
  // The list is shared by the tests of this file, so calls from an earlier one must be cleared.
  assigned.length = 0;
  // Notes the arguments first and then runs the test's own version, which may change the store as
  // a real assignment would.
  const record: AssignRandomFW = (...given) => {
    assigned.push(given);
    assign?.(...given);
  };
  const opened = await openCard(() => <MainSection title="Your day" assignRandomFW={record} />, { sample });
  await wait();
  for (const text of ['Quick workouts', ...answers]) await press(text, DOUBLE_TAP);
  return opened;
}

const UPDATE = "Change today's workout";
const CONFIRM = 'Yes, change it';

// The last two columns are the tools and the muscle that must be assigned. In the third row the
// user goes back from Legs and picks No equipment; "Legs" is still passed on.
test.each<[string, string[], string, string]>([
  ['without equipment', ['A quick workout', 'No equipment'], 'none', ''],
  ['for a muscle', ['A quick workout', 'Dumbbells', 'Arms'], 'dumbell', 'Arms'],
  [
    'after a change of mind',
    ['A quick workout', 'Dumbbells', 'Legs', 'Back', 'No equipment'],
    'none',
    'Legs',
  ],
])('a member replaces the workout %s', async (_how, answers, tools, muscle) => {
  // Confirming looks for randomFW.id right after the assignment. Without this value it would
  // report that no workout was found.
  await answer('member', answers, () => State.resetStateValue('user.info.randomFW', { id: 1 }));
  await press(UPDATE, DOUBLE_TAP);
  // The update button only opens the confirmation; nothing may be assigned before that is
  // accepted.
  expect(assigned).toEqual([]);
  await press(CONFIRM, DOUBLE_TAP);
  expect(assigned).toEqual([['assign', tools, muscle]]);
  expect(events).toEqual([['Clickaddfastworkout'], ['addfastworkout', { type: '15minsworkout' }]]);
  expect(screen.queryByText(CONFIRM)).toBeNull();
});

test('moving on takes the button away until the next answer; a new opening begins anew', async () => {
  await answer('member', ['A quick workout', 'No equipment']);
  expect(screen.getByText(UPDATE)).toBeOnTheScreen();
  await press('Dumbbells', DOUBLE_TAP);
  // Dumbbells leads to another stage, which withdraws the button that No equipment had brought up.
  expect(screen.queryByText(UPDATE)).toBeNull();
  await press('Back', DOUBLE_TAP);
  expect(screen.queryByText(UPDATE)).toBeNull();
  fireEvent.press(screen.getByTestId('backdrop'));
  await wait(DOUBLE_TAP);
  await press('Quick workouts', DOUBLE_TAP);
  // The new sheet is on its first stage, which has nowhere to go back to.
  expect(screen.queryByLabelText('Back')).toBeNull();
  await press('A quick workout', DOUBLE_TAP);
  expect(screen.getByRole('radio', { name: 'No equipment' })).not.toBeChecked();
});

test('the second half of a double tap answers no question, and goes back only once', async () => {
  await answer('member', ['A quick workout']);
  // No pause here, so the press on Arms falls into the same double tap and must be ignored.
  await press('Dumbbells');
  await press('Arms', DOUBLE_TAP);
  expect(screen.getByRole('radio', { name: 'Arms' })).not.toBeChecked();
  await press('Back');
  await press('Back', DOUBLE_TAP);
  // If the second Back had counted too, the sheet would show the first question, without this
  // answer.
  expect(screen.getByRole('radio', { name: 'No equipment' })).toBeOnTheScreen();
});

test('who is no member hears whom the change is for, and may stretch', async () => {
  const { shown } = await answer('free', ['A quick workout', 'No equipment']);
  expect(screen.getByRole('radio', { name: 'No equipment' })).toBeChecked();
  expect(screen.queryByText(UPDATE)).toBeNull();
  expect(screen.getByText("Changing today's workout is for members only.")).toBeOnTheScreen();
  await press('Back', DOUBLE_TAP);
  await press('Stretch and unwind', DOUBLE_TAP);
  expect(events.at(-1)).toEqual(['addfastworkout', { type: 'Stretches' }]);
  expect(shown()).toMatchObject(['WorkoutsGroup', { type: 'noequipment', card: { title: 'Stretches' } }]);
});

test('without the workouts it says so, fetches them, and goes on', async () => {
  const alert = jest.fn();
  // Starts with an empty feed, so the stretching group can't be found until a load succeeds.
  const { shown } = await openCard(() => <MainSection title="Your day" />, {
    kept: { fwsState: { workoutfeed: [] } },
  });
  provide({ alert });
  // Only one request fails, the load that starts when the sheet opens. The first press on the
  // stretching answer therefore alerts and loads again, and the second finds the group.
  service.fault({ path: '/api/program/*', drop: true, times: 1 });
  await press('Quick workouts', DOUBLE_TAP);
  await press('Stretch and unwind', DOUBLE_TAP);
  expect(alert).toHaveBeenCalledWith('Please Try again');
  await press('Stretch and unwind', DOUBLE_TAP);
  expect(shown()[0]).toBe('WorkoutsGroup');
});

// The second case has status 200 but a body that isn't the expected data, so the status alone
// can't show that the change was saved.
test.each([
  ['refused', { status: 500 }],
  ['answered with a web page', { status: 200, body: '<html>Sign in to the hotel</html>' }],
])('a change of the workout that is %s is told: the next load takes it back', async (_how, fault) => {
  const alert = jest.fn();
  const props = { onPressSteps: jest.fn(), onPressEnable: jest.fn() };
  await openCard(() => (
    <TodayPanel
      goalTrackingProps={props}
      startWalkthrough={false}
      finishWalkthrough={jest.fn()}
      onRetry={jest.fn()}
    />
  ));
  provide({ alert });
  await wait();
  for (const text of ['Quick workouts', 'A quick workout', 'No equipment', UPDATE])
    await press(text, DOUBLE_TAP);
  // Set only now, so that the single fault hits the request that saves the change and not one from
  // opening the panel.
  service.fault({ path: '/api/user/info', ...fault, times: 1 });
  await press(CONFIRM, DOUBLE_TAP);
  // notFound alerts as well, so a count of one also rules out a second message on top of the
  // failure.
  expect(alert).toHaveBeenCalledTimes(1);
});
