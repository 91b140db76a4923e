import { useSelector } from 'react-redux';
import { useCalendarDay } from '../../../widgets/useCalendarDay';

/** Reads what the store holds for today: anew with each drawing, and when midnight passes. */
export function useToday<Value>(read: () => Value, isSame?: (one: Value, other: Value) => boolean): Value {
  useCalendarDay();
  // A new function each time: for the same one, an unchanged store gives yesterday's answer.
  return useSelector(() => read(), isSame);
}
