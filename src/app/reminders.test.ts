/*
 * Checks when the app schedules reminders on the phone: after permission is given, after a change
 * of time zone, and after a change to fewer meals. The member's reminder settings are stored at
 * the service before the app starts, and the tests then read what phone.scheduled holds.
 */
import { ask, beElsewhere, killApp, newPhone, openPage, phone, press, startApp } from './testing';

/**
 * Jest moves the mock below above the imports and lets its factory use outer variables only if
 * their names begin with "mock".
 */
let mockIsAllowed = true;
jest.mock('../platform/notifications', () => {
  const actual = jest.requireActual('../platform/notifications');
  const { schedule } = actual.notifications;
  actual.notifications.getStatus = async () => (mockIsAllowed ? 'granted' : 'blocked');
  actual.notifications.schedule = async (...reminder: unknown[]) => {
    // As iPhones do.
    if (!mockIsAllowed) throw new Error('Notifications are not allowed for this application');
    return schedule(...reminder);
  };
  return actual;
});

/**
 * The same moment as the schedule of the workout stored in beforeEach. Both have to change
 * together.
 */
const TRAINS_AT = new Date(2027, 0, 6, 18);

beforeEach(async () => {
  newPhone(new Date(2027, 0, 5, 10));
  const next_workout = { schedule: '2027-01-06 18:00:00', schedule_type: 'date', title: 'Legs' };
  await ask('PATCH /api/user/info', { info: { notification_system: { next_workout } } });
});
afterEach(() => {
  killApp();
  jest.restoreAllMocks();
});

/**
 * Cuts each entry down to its time. Where the expected time is missing, indexOf gives -1 and just
 * the last character is left, so the comparison fails.
 */
const times = () =>
  [...phone.scheduled.values()].map((text) => text.slice(text.indexOf(TRAINS_AT.toString())));

test('reminders come once notifications are allowed in the settings of the phone', async () => {
  mockIsAllowed = false;
  await startApp();
  expect(times()).toEqual([]);
  mockIsAllowed = true;
  await beElsewhere(10);
  expect(times()).toEqual([TRAINS_AT.toString()]);
});

test('reminders are set anew in another time zone, and only then', async () => {
  await startApp();
  // Emptied so that anything scheduled on the return can be seen.
  phone.scheduled.clear();
  await beElsewhere(10);
  expect(times()).toEqual([]);
  // The offset is counted in minutes from local time to UTC, so 120 less means a zone two hours
  // further east.
  const offset = new Date().getTimezoneOffset() - 120;
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(offset);
  await beElsewhere(10);
  expect(phone.scheduled.size).toBe(1);
});

test('a plan with fewer meals reminds of no others', async () => {
  const meals = [34, 55, 51, '55-2'].map((id) => ({
    id,
    enabled: true,
    schedule: '12:00:00',
    schedule_type: 'time',
    repeat_interval: 'day',
  }));
  await ask('PATCH /api/user/info', { info: { nut_tour_done: true, notification_system: { meals } } });
  await startApp();
  expect(phone.scheduled.size).toBe(4);
  await openPage('QuestionsListSystem');
  for (const name of [/^Meals a day/, /^Three meals Breakfast/, 'Save changes']) await press(name);
  await press('Change meals now', 10);
  const titles = [...phone.scheduled.values()].join();
  // The entries are joined in the order in which they were added, so breakfast has to come before
  // lunch.
  expect(titles).toMatch(/breakfast.*lunch/i);
  expect(titles).not.toMatch(/snack/i);
});
