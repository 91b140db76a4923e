import { direction } from '../../platform/direction';

export type DateMode = 'date' | 'time' | 'datetime';
export type DateUnit = 'year' | 'month' | 'day' | 'weekDay' | 'half' | 'hour' | 'minute';

/** One row of a column, and the time that it covers: from `from` until just before `to`. */
interface Span {
  value: number;
  label: string;
  from: Date;
  to: Date;
}

export interface DateColumn {
  unit: DateUnit;
  items: Span[];
  /** The place of the chosen item. */
  index: number;
}

const UNITS: Record<DateMode, DateUnit[]> = {
  date: ['day', 'month', 'year'],
  time: ['hour', 'minute', 'half'],
  datetime: ['weekDay', 'hour', 'minute', 'half'],
};

const HALF = 12;
const DAY_MS = 24 * 60 * 60 * 1000;

/** Formats dates in the app's language, with Latin digits. Creating the format is slow, so a whole column shares it. */
function namer(parts: Intl.DateTimeFormatOptions): (value: number, date: Date) => string {
  const format = new Intl.DateTimeFormat(direction.isRightToLeft() ? 'ar-EG-u-nu-latn' : 'en-GB', parts);
  return (_, date) => format.format(date);
}

const halves = () => (direction.isRightToLeft() ? ['ص', 'م'] : ['AM', 'PM']);
const midnight = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());
const lastDayOf = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

const spans = (
  first: number,
  last: number,
  startOf: (value: number) => Date,
  label: (value: number, from: Date) => string,
  size = 1,
): Span[] =>
  Array.from({ length: (last - first) / size + 1 }, (_, place) => {
    const value = first + place * size;
    const from = startOf(value);
    return { value, from, to: startOf(value + size), label: label(value, from) };
  });

/** All values that a unit can have around a date. */
function spansOf(unit: DateUnit, date: Date, min: Date, max: Date): Span[] {
  const [y, m, d, h] = [date.getFullYear(), date.getMonth(), date.getDate(), date.getHours()];
  const hourOfDay = (hour: number) => new Date(y, m, d, hour);
  const half = h < HALF ? 0 : HALF;
  // Rounded, since summer time moves a midnight by an hour.
  const days = Math.round((midnight(max).getTime() - midnight(min).getTime()) / DAY_MS);
  const dayFromFirst = (day: number) => new Date(min.getFullYear(), min.getMonth(), min.getDate() + day);
  const ofUnit: Record<DateUnit, () => Span[]> = {
    year: () => spans(min.getFullYear(), max.getFullYear(), (year) => new Date(year, 0), String),
    month: () => spans(0, 11, (month) => new Date(y, month), namer({ month: 'long' })),
    day: () => spans(1, lastDayOf(y, m), (day) => new Date(y, m, day), String),
    weekDay: () => spans(0, days, dayFromFirst, namer({ weekday: 'short', day: 'numeric', month: 'short' })),
    half: () => spans(0, HALF, hourOfDay, (hour) => halves()[hour / HALF], HALF),
    hour: () => spans(half, half + HALF - 1, hourOfDay, (hour) => String(hour % HALF || HALF)),
    minute: () =>
      spans(
        0,
        59,
        (minute) => new Date(y, m, d, h, minute),
        (minute) => String(minute).padStart(2, '0'),
      ),
  };
  return ofUnit[unit]();
}

/** The columns of a date picker around a date. Rows that lie wholly out of bounds are left out. */
export const dateColumns = (mode: DateMode, date: Date, min: Date, max: Date): DateColumn[] =>
  UNITS[mode].map((unit) => {
    const items = spansOf(unit, date, min, max).filter(({ from, to }) => to > min && from <= max);
    return { unit, items, index: items.findIndex(({ from, to }) => from <= date && date < to) };
  });

export const within = (date: Date, min: Date, max: Date): Date =>
  new Date(Math.max(min.getTime(), Math.min(date.getTime(), max.getTime())));

/**
 * The date after a choice in one column. The other columns keep their values as far as the calendar and the bounds
 * allow.
 */
export function choose(date: Date, unit: DateUnit, { value, from }: Span, min: Date, max: Date): Date {
  const next = new Date(date);
  const hour = date.getHours();
  if (unit === 'minute') next.setMinutes(value);
  else if (unit === 'hour') next.setHours((value % HALF) + (hour < HALF ? 0 : HALF));
  else if (unit === 'half') next.setHours((hour % HALF) + value);
  else if (unit === 'weekDay') next.setFullYear(from.getFullYear(), from.getMonth(), from.getDate());
  else {
    const year = unit === 'year' ? value : date.getFullYear();
    const month = unit === 'month' ? value : date.getMonth();
    const day = unit === 'day' ? value : date.getDate();
    next.setFullYear(year, month, Math.min(day, lastDayOf(year, month)));
  }
  return within(next, min, max);
}
