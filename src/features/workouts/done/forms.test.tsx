import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ScheduleEntry } from '../../../api/records';
import { translate } from '../../../i18n';
import { provide } from '../../../runtime/services';
import { serve } from '../../../store/actions/testing';
import { State } from '../../../store/state';
import { resetStore } from '../../../store/testing';
import { openScreen } from '../../../widgets/screen/testing';
import { FeedbackModal } from './FeedbackModal';
import { proposeNextWorkout } from './proposeNextWorkout';
import { ScheduleWorkout } from './ScheduleWorkout';
import { WorkoutFeedback } from './WorkoutFeedback';

const NOW = new Date(2027, 0, 30, 21, 15);
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const at = (day: number) => new Date(2027, 0, day, 8);
const entry = (week: number, day: number, title?: ScheduleEntry['title']): ScheduleEntry => ({
  id: week * 10 + day,
  week,
  day,
  is_rest: !title,
  title,
});
const withSchedule = (schedule?: ScheduleEntry[]) => ({
  subsState: { subs: [{ id: 7, program_id: 203, ...(schedule && { workout: { schedule } }) }] },
});

test.each<[string, ScheduleEntry[] | undefined, { title: string; date: Date }]>([
  ['the next week', [entry(3, 7, 'Legs'), entry(4, 1, 'Back')], { title: 'Back', date: at(31) }],
  [
    'behind rest days',
    [entry(4, 1), entry(4, 2), entry(4, 3, { name: 'Arms' })],
    { title: 'Arms', date: at(33) },
  ],
  ['only rest days left', [entry(4, 1), entry(4, 2)], { title: '', date: at(31) }],
  ['the end of the program', [entry(3, 7, 'Legs')], { title: '', date: at(31) }],
  ['no workouts at all', undefined, { title: '', date: at(31) }],
])('proposes 8 in the morning of the next workout day: %s', (_name, schedule, proposal) => {
  resetStore(withSchedule(schedule));
  State.setWhichDayTheUserIsClosing(7, 3);
  expect(proposeNextWorkout()).toEqual(proposal);
});

test.each(['فكرني بالتمرين', 'إغلاق'])('"%s" keeps the reminder beside the others', async (button) => {
  const water = { enabled: true };
  const onPress = jest.fn(() => expect(State.getNotificationSystem()).toEqual({ water }));
  openScreen(() => <ScheduleWorkout onPress={onPress} />, {
    state: { ...withSchedule(), appState: { user: { id: 5, info: { notification_system: { water } } } } },
  });
  fireEvent.press(screen.getByRole('button', { name: button }));
  expect(onPress).toHaveBeenCalledTimes(1);
  await act(async () => undefined);
  expect(State.getNotificationSystem()).toEqual({
    water,
    next_workout: { schedule_type: 'date', schedule: at(31), title: '' },
  });
  expect(State.getNotficationSetsStatus()).toBe(true);
});

test('after a workout the next training day is offered at the time of the last reminder, and a refusal is told', async () => {
  const schedule = [entry(1, 1, 'Legs'), entry(1, 2), entry(1, 3, 'Back')];
  // Still to come, but today's workout is done.
  const next_workout = { schedule: new Date(2027, 0, 30, 22, 30).toISOString(), schedule_type: 'date' };
  const alert = jest.fn();
  openScreen(
    () => (
      <WorkoutFeedback
        modalVisible
        done={{ day: 1, week: 1 }}
        onPressClose={jest.fn()}
        onPressSend={async () => false}
      />
    ),
    {
      state: {
        ...withSchedule(schedule),
        appState: {
          ac: 'T',
          selectedLanguage: 3,
          user: { id: 5, info: { notification_system: { next_workout } } },
        },
      } as never,
    },
  );
  provide({ alert });
  const calls = serve({ 'PATCH /user/info': { status: 500 } });
  screen.getByText('Monday 01 February');
  screen.getByText('10:30 PM');
  fireEvent.press(screen.getByRole('radio', { name: 'Easy' }));
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(calls.find(({ name }) => name.startsWith('PATCH'))?.body).toMatchObject({
    info: {
      notification_system: {
        next_workout: { schedule: new Date(2027, 1, 1, 22, 30).toISOString(), title: 'Back' },
      },
    },
  });
  expect(alert).toHaveBeenCalledWith(
    expect.anything(),
    expect.stringMatching(/^Your workout reminder wasn't saved/),
  );
});

test("after the program's last workout, no reminder is offered or saved", async () => {
  const onPressSend = jest.fn(async () => false);
  openScreen(
    () => (
      <WorkoutFeedback
        modalVisible
        done={{ day: 3, week: 1 }}
        onPressClose={jest.fn()}
        onPressSend={onPressSend}
      />
    ),
    {
      state: {
        subsState: {
          subs: [
            {
              id: 7,
              program_id: 203,
              range: { follow: { day: 3, week: 1 } },
              workout: { schedule: [entry(1, 2), entry(1, 3, 'Back'), entry(1, 4)] },
            },
          ],
        },
        appState: { ac: 'T', selectedLanguage: 3, user: { id: 5, info: {} } },
      } as never,
    },
  );
  const calls = serve({});
  expect(screen.queryByText(translate('workout.reminder.title'))).toBeNull();
  fireEvent.press(screen.getByRole('radio', { name: 'Easy' }));
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(onPressSend).toHaveBeenCalledWith({ dailyworkoutevaluation: 1, level: 1 }, null);
  expect(calls).toEqual([]);
});

test('the feedback leaves once both questions are answered; closing passes nothing', () => {
  const onClose = jest.fn();
  openScreen(() => <FeedbackModal show onClose={onClose} />, {
    state: { appState: { user: { id: 5, username: 'mona@example.com' } } },
  });
  const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  choose('سهل');
  press('إرسال');
  expect(onClose).not.toHaveBeenCalled();
  choose('عجبتني');
  choose('صعب');
  fireEvent.press(screen.getByRole('link'));
  fireEvent.changeText(screen.getByLabelText('ملاحظاتك'), 'عاش');
  press('إرسال');
  expect(onClose).toHaveBeenCalledWith({
    email: 'mona@example.com',
    message: 'عاش',
    difficulty: 'hard',
    enjoy: 'happy',
  });
  // If the caller leaves it open, the form is empty again.
  expect(screen.queryByRole('radio', { name: 'عجبتني' })).toBeNull();
  press('إغلاق');
  expect(onClose.mock.lastCall).toEqual([]);
});
