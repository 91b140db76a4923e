import { act, renderHook } from '@testing-library/react-native';
import { watchAppState } from '../../../platform/appState';
import { notifications } from '../../../platform/notifications';
import type { NotificationStatus } from '../../../platform/notifications.types';
import { openAppSettings } from '../../../platform/systemSettings';
import { resetStore } from '../../../store/testing';
import { useController } from './useController';

jest.mock('../../../platform/systemSettings', () => ({ openAppSettings: jest.fn(async () => undefined) }));
jest.mock('../../../platform/appState', () => ({
  currentAppState: () => 'active',
  watchAppState: jest.fn(() => () => undefined),
}));

const status = jest.spyOn(notifications, 'getStatus');
const SCHEDULE = '2027-01-05T18:00:00.000Z';

function openRow(schedule?: string) {
  const next_workout = schedule && { schedule, schedule_type: 'date' as const };
  resetStore({ appState: { user: { info: { notification_system: next_workout ? { next_workout } : {} } } } });
  const reports: unknown[] = [];
  const { result } = renderHook(() =>
    useController({ onChange: (date) => reports.push(date), onDisable: () => reports.push(null) }),
  );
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
  await comeBack('granted');
  expect([result.current.isActive, reports.at(-1)]).toEqual([false, null]);
});

it('turns off when the phone may no longer remind', async () => {
  const { result, reports, comeBack } = openRow(SCHEDULE);
  expect([result.current.isActive, result.current.date]).toEqual([true, new Date(SCHEDULE)]);
  await comeBack('blocked');
  expect([result.current.isActive, reports]).toEqual([false, [null]]);
});

it('takes two quick presses for one', async () => {
  const { result, reports } = openRow();
  status.mockResolvedValue('granted');
  await act(async () => {
    result.current.onSwitchPress();
    result.current.onSwitchPress();
  });
  expect([result.current.isActive, reports.at(-1)]).toEqual([true, expect.any(Date)]);
});
