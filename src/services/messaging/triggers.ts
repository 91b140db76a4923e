import type { Schedule } from '../../platform/notifications.types';

export interface TimeTrigger {
  type: 'timestamp';
  /** Milliseconds since 1970. */
  timestamp: number;
  repeat?: 'hour' | 'day';
  /** Android: comes on time even while the phone is idle. */
  alarmManager?: { allowWhileIdle: true };
}

export interface IntervalTrigger {
  type: 'interval';
  interval: number;
  timeUnit: 'seconds';
}

export type Trigger = TimeTrigger | IntervalTrigger;

const HOUR = 60 * 60;

const secondsFromNow = (seconds: number): TimeTrigger => {
  const time = new Date();
  // Without the fraction of a second.
  time.setSeconds(time.getSeconds() + seconds);
  return { type: 'timestamp', timestamp: time.getTime() };
};

const withAlarmManager = (seconds: number): TimeTrigger => ({
  ...secondsFromNow(seconds),
  alarmManager: { allowWhileIdle: true },
});

export const triggers = {
  /** At this time exactly, and then every day if `repeat` is set. */
  at: (timestamp: number, repeat?: 'day'): TimeTrigger => ({ type: 'timestamp', timestamp, repeat }),
  timestamp: secondsFromNow,
  timestampWithAlarmManager: withAlarmManager,
  timestampWithAlarmManagerRepeating: (seconds: number): TimeTrigger => ({
    ...withAlarmManager(seconds),
    repeat: 'hour',
  }),
  interval: (): IntervalTrigger => ({ type: 'interval', interval: 900, timeUnit: 'seconds' }),
};

export function scheduleOf(trigger: Trigger): Schedule {
  if (trigger.type === 'interval') {
    return { at: Date.now() + trigger.interval * 1000, every: trigger.interval };
  }
  const { timestamp, repeat } = trigger;
  return { at: timestamp, every: repeat === 'hour' ? HOUR : repeat };
}
