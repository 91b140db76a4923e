/*
 * Tests the reminder switch against the ways in which the phone's permission can change. `openRow`
 * fills the store, renders the hook and returns two steps, `press` and `comeBack`, each of which
 * first sets the permission that the phone will report. The callbacks write into one `reports`
 * list, a date for a change and null for switching off, so the order of both can be checked.
 */
import { act, renderHook } from '@testing-library/react-native';
import { watchAppState } from '../../../platform/appState';
import { notifications } from '../../../platform/notifications';
import type { NotificationStatus } from '../../../platform/notifications.types';
import { openAppSettings } from '../../../platform/systemSettings';
import { resetStore } from '../../../store/testing';
import { useController } from './useController';

jest.mock('../../../platform/systemSettings', () => ({ openAppSettings: jest.fn(async () => undefined) }));
// The mock doesn't call `onReturn` itself. It records the arguments, from which `openRow` takes
// the callback, and returns the function that the effect uses for its cleanup.
jest.mock('../../../platform/appState', () => ({
  currentAppState: () => 'active',
  watchAppState: jest.fn(() => () => undefined),
}));

const status = jest.spyOn(notifications, 'getStatus');
const inDays = (days: number) => new Date(Date.now() + days * 24 * 60 * 60 * 1000).toISOString();

function openRow(schedule?: string) {
  const next_workout = schedule && { schedule, schedule_type: 'date' as const };
  resetStore({ appState: { user: { info: { notification_system: next_workout ? { next_workout } : {} } } } });
  const reports: unknown[] = [];
  const { result } = renderHook(() =>
    useController({ onChange: (date) => reports.push(date), onDisable: () => reports.push(null) }),
  );
  // Takes the last subscription, because the mock may still hold those of earlier tests. It has to
  // come after `renderHook`, whose effect subscribes.
  const [[, { onReturn }]] = jest.mocked(watchAppState).mock.calls.slice(-1);
  const withStatus = (step: () => void) => (now: NotificationStatus) =>
    act(async () => {
      status.mockResolvedValue(now);
      step();
    });
  return {
    result,
    reports,
    press: withStatus(() => result.current.onSwitchPress()),
    comeBack: withStatus(onReturn),
  };
}

it('turns on after the way to the system settings, and never by itself', async () => {
  const { result, reports, press, comeBack } = openRow();
  await comeBack('granted');
  await press('blocked');
  expect(openAppSettings).toHaveBeenCalledTimes(1);
  expect([result.current.isActive, reports]).toEqual([false, []]);
  await comeBack('granted');
  expect([result.current.isActive, reports]).toEqual([true, [expect.any(Date)]]);
  await press('granted');
  // The earlier return has used up the mark that the user was sent to the settings, so this one
  // doesn't turn the reminder on again.
  await comeBack('granted');
  expect([result.current.isActive, reports.at(-1)]).toEqual([false, null]);
});

it('turns off when the phone may no longer remind', async () => {
  const schedule = inDays(2);
  const { result, reports, comeBack } = openRow(schedule);
  expect([result.current.isActive, result.current.date]).toEqual([true, new Date(schedule)]);
  await comeBack('blocked');
  expect([result.current.isActive, reports]).toEqual([false, [null]]);
});

it('a reminder that has passed is off, and comes back at its time of day', async () => {
  const past = new Date(inDays(-3));
  const { result, press } = openRow(past.toISOString());
  expect(result.current.isActive).toBe(false);
  await press('granted');
  const { date } = result.current;
  expect([date.getHours(), date.getMinutes()]).toEqual([past.getHours(), past.getMinutes()]);
  expect(date.getTime()).toBeGreaterThan(Date.now());
});

it('takes two quick presses for one', async () => {
  const { result, reports } = openRow();
  status.mockResolvedValue('granted');
  await act(async () => {
    // Both presses see the same `isActive`, false, so both ask for on. Read after the check, it
    // could be true for the second press, which would then switch off.
    result.current.onSwitchPress();
    result.current.onSwitchPress();
  });
  expect([result.current.isActive, reports.at(-1)]).toEqual([true, expect.any(Date)]);
});
