/*
 * Opens the two reminder screens with a member's plan and stored settings, and checks what a save
 * sends to the service. The clock is fixed, because today's meals, passed workouts and the next
 * training day depend on it. `open` prepares the store before it shows the screen and then empties
 * the log, so `saved` returns just what the test itself caused. The permission is mocked as
 * granted and turned to blocked where a test needs it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { NotificationSystem, UserInfo } from '../../../api/records';
import { notifications } from '../../../platform/notifications';
import { loadSubs, updateUserInfo } from '../../../store/actions';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { resetStore } from '../../../store/testing';
import { events, openOnline, press, service, wait } from '../../../widgets/screen/testing';
import { mealRemindersOfToday } from './mealReminders';
import { NotificationsSettings } from './NotificationsSettings';
import { WaterSettings } from './WaterSettings';

const permission = jest.spyOn(notifications, 'getStatus');

beforeEach(() => {
  // Months count from 0, so this is 5 January 2027 at 10:30: after the workout of 2 January below,
  // and before 18:00 on the same day.
  fakeTime(new Date(2027, 0, 5, 10, 30));
  service.reset();
  permission.mockResolvedValue('granted');
});
afterEach(() => jest.useRealTimers());

/** A member with today's meals. */
async function open(Screen: typeof WaterSettings | typeof NotificationsSettings, stored: NotificationSystem) {
  const opened = await openOnline(() => null, {
    routes: ['Tabbed', 'Day'],
    screens: { Reminders: Screen },
    state: { appState: { ac: service.tokenOf('member'), selectedLanguage: 3, appLang: 'en' } },
  });
  // The plan and the stored settings must be in place before the screen opens, because it takes
  // its starting values from them.
  await act(async () => void root.dispatch(loadSubs(true, false, 'home')));
  await wait(1000);
  await act(async () => void root.dispatch(updateUserInfo({ notification_system: stored })));
  await wait();
  // Storing the settings above may leave requests in the log, which must not count as saves by the
  // screen.
  service.log.length = 0;
  opened.go('Reminders');
  await wait(100);
  return opened;
}

/**
 * The settings from each update of the user, oldest first, leaving out updates that carried none.
 */
const saved = () =>
  service.log
    .filter(({ path }) => path === '/api/user/info')
    .map(({ body }) => (body as { info: UserInfo }).info.notification_system)
    .filter((settings) => settings !== undefined);

/**
 * Several meals share a label, so `at` says which of them is meant: 'Snack' with 1 is the second
 * snack of the day.
 */
const turn = async (name: string, isOn = true, at = 0) => {
  fireEvent(screen.getAllByLabelText(name)[at], 'valueChange', isOn);
  await wait(500);
};

test('water: off with a count of its own, and told only when it is saved', async () => {
  await open(WaterSettings, { upcoming_classes: [] });
  await turn('Reminder to drink water');
  await press('Four times');
  service.fault({ path: '/api/user/info', status: 500, times: 1 });
  await press('Save', 100);
  expect(screen.queryByText('Settings saved')).toBeNull();
  // The failed save must leave the store as it was, with no trace of the new water settings.
  expect(State.getNotificationSystem()).toEqual({ upcoming_classes: [] });
  await press('Save', 100);
  screen.getByText('Settings saved');
  const water = { enabled: true, times_per_day: 4, schedule_type: 'time', repeat_interval: 'day' };
  // A save sends the other stored settings along, so the classes outlast a change to the water.
  expect(saved().at(-1)).toEqual({ upcoming_classes: [], water });
});

test('water: a phone that may not remind of it is not told to, but can be told to stop', async () => {
  await open(WaterSettings, { water: { enabled: true, times_per_day: 2 } });
  permission.mockResolvedValue('blocked');
  await press('Save', 100);
  // With reminders on and notifications blocked, nothing is sent and no success is claimed.
  expect([saved(), screen.queryByText('Settings saved')]).toEqual([[], null]);
  await turn('Reminder to drink water', false);
  await press('Save', 100);
  screen.getByText('Settings saved');
  expect(saved()).toMatchObject([{ water: { enabled: false } }]);
});

// 55 is the id of a snack. The second one gets '55-2' whether the plan repeats 55 or already has
// that id, while the third keeps 55 and so shares the reminder of the first.
test.each([[[34, 55, 51, 55, 55]], [[34, 55, 51, '55-2', 55]]])(
  'of the snacks in %j only the second has a reminder of its own, and the plan stays',
  (ids) => {
    const sections = ids.map((id) => ({ element: { id } }));
    const schedule = [{ day: State.getToday('Nutration'), week: 1, sections }];
    resetStore({ subsState: { subs: [{ id: 7, program_id: 1, nutration: { schedule } }] } });
    expect(mealRemindersOfToday().map(({ id }) => id)).toEqual([34, 55, 51, '55-2', 55]);
    // The new id belongs to the reminder only. Writing it into the plan would change the meal
    // itself.
    expect(sections.map(({ element }) => element.id)).toEqual(ids);
  },
);

describe('notifications', () => {
  // The id is a string here but a number in the plan, and the title is outdated: the reminder must
  // still be found by its id.
  const breakfast = {
    id: '34',
    enabled: true,
    schedule: '07:15:00',
    title: 'Old',
    schedule_type: 'time',
  } as const;
  // No meal of today has this id, so the reminder is missing from the saved list below.
  const gone = { id: 3266, enabled: true, schedule: '04:00:00' } as const;

  test('each meal of today has its own, and one without a time begins at the usual one, or stays off', async () => {
    await open(NotificationsSettings, { meals: [breakfast, gone] });
    screen.getByText('07:15 am');
    // Meals that are off show no time: this one is the next workout's.
    expect(screen.getAllByText('Not set')).toHaveLength(1);

    await turn('Snack', true, 1);
    screen.getByText('Time for Snack');
    await press('Close', 500);
    // Closing the popup without a time leaves the snack off. Had it been turned on, a second "Not
    // set" would show.
    expect(screen.getAllByText('Not set')).toHaveLength(1);

    for (const [name, at] of [
      ['Snack', 0],
      ['Lunch', 0],
      ['Snack', 1],
      ['Dinner', 0],
    ] as const) {
      // Turning on a meal without a time opens the popup, and Done accepts the time where the
      // wheels start.
      await turn(name, true, at);
      await press('Done', 500);
    }
    await press('Save', 100);
    screen.getByText('Settings saved');
    const { meals = [], next_workout } = saved()[0];
    // Breakfast keeps its stored 07:15 but takes the plan's numeric id, 34. The others get their
    // usual times, with 12:00 for the first snack and 17:00 for the second.
    expect(meals.map(({ id, enabled, schedule }) => [id, enabled, schedule])).toEqual([
      [34, true, '07:15:00'],
      [55, true, '12:00:00'],
      [51, true, '14:00:00'],
      ['55-2', true, '17:00:00'],
      [53, true, '20:00:00'],
    ]);
    expect(next_workout).toMatchObject({ schedule: null, schedule_type: 'date' });
    expect(events).toContainEqual(['workoutreminder', { from: 'notifications', date: '', time: '' }]);
  });

  test('a reminder that has passed is none, and the next training day is offered at its time', async () => {
    await open(NotificationsSettings, {
      next_workout: { schedule: '2027-01-02T18:00:00', schedule_type: 'date' },
    });
    // The stored workout was three days ago, so the row must not show it.
    screen.getByLabelText('Next workout: Not set');
    await press('Next workout', 500);
    await press('Done', 500);
    await press('Save', 100);
    // Only the hour of the old reminder survives: 18:00 on 2 January becomes 18:00 on the 5th,
    // which is still ahead at 10:30.
    const [{ next_workout }] = saved();
    // Today's workout is still due.
    expect(new Date(String(next_workout?.schedule))).toEqual(new Date(2027, 0, 5, 18));
  });

  test('the reminders of meals outlast a save before the plan has loaded', async () => {
    const stored = { meals: [breakfast] };
    // Stores the settings on the service as well, so that an answer from it agrees with the state
    // given below.
    await service.fetch('http://service/api/user/info', {
      method: 'PATCH',
      headers: { Authorization: `Bearer ${service.tokenOf('member')}`, 'Content-Type': 'application/json' },
      body: JSON.stringify({ info: { notification_system: stored } }),
    });
    service.log.length = 0;
    // Opens the screen without loading the plan, so today has no meals to build a list from. The
    // save must then send the stored reminders rather than an empty list.
    await openOnline(NotificationsSettings, {
      state: {
        appState: {
          ac: service.tokenOf('member'),
          selectedLanguage: 3,
          user: { id: 200, info: { notification_system: stored } },
        },
      },
    });
    await press('Save', 100);
    expect(saved()).toMatchObject([stored]);
  });

  test('without the permission no time is asked for', async () => {
    await open(NotificationsSettings, {});
    // Blocked only after the screen is open, so that it is the press on the row that meets the
    // refusal.
    permission.mockResolvedValue('blocked');
    await press('Next workout', 500);
    expect(screen.queryByText('Done')).toBeNull();
  });
});
