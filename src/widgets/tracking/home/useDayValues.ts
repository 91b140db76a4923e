/*
 * Joins the store's records, the calendar day and the live readings into one input, and keeps in
 * state what was last shown, so that `showLatest` can tell which source has changed.
 */
import { useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import type { RootState } from '../../../store/types';
import { useCalendarDay } from '../../useCalendarDay';
import { useGoalsOfToday } from '../../useGoalsOfToday';
import { type DayValues, dayRecordsOf, showLatest } from './dayValues';

/** Today's progress, kept up to date from the store and from the phone's own readings. */
export function useDayValues(liveSteps: number, liveDistance: number): DayValues {
  useGoalsOfToday();
  // `dayRecordsOf` builds a new object at each call. `shallowEqual` keeps the former one while no
  // field differs; otherwise `showLatest` would take it for a change in the store and drop the
  // live values.
  const records = useSelector(({ metricsState }: RootState) => dayRecordsOf(metricsState), shallowEqual);
  const now = { records, day: useCalendarDay(), liveSteps, liveDistance };
  const [shown, show] = useState(() => showLatest(undefined, now));
  const latest = showLatest(shown, now);
  // Setting state while rendering ends here because `showLatest` returns `shown` itself once
  // nothing has changed.
  if (latest !== shown) show(latest);
  return latest.values;
}
