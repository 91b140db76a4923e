import { useSelector } from 'react-redux';
import { useCalendarDay } from '../../../widgets/useCalendarDay';

/** Reads a value for today from the store, again at each render and at midnight. */
export function useToday<Value>(read: () => Value, isSame?: (one: Value, other: Value) => boolean): Value {
  useCalendarDay();
  // A new function each time: with the same one, `useSelector` would return yesterday's value as long as the store is
  // unchanged.
  return useSelector(() => read(), isSame);
}
