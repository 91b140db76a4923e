import type { ScheduleEntry, WorkoutSchedule } from '../../src/api/records';
import { weekDayOf } from '../../src/platform/dates';
import { type Account, PROGRAMS } from '../accounts/account';
import { type Language, say, type Words } from '../words';
import { DAY_TYPES, type DayType, weekOf } from './dayTypes';
import { PHASE_WEEKS, PHASES } from './phases';
import { DEFAULT_DAYS } from './program';
import { wishesOf } from './wishes';
import { createDemo, createWorkout } from './workout';

export const WEEKS = 12;

export const isOrientation = ({ program }: Account) => program.programId === PROGRAMS.orientation;

/** The intro week is a program of one week. */
export const weeksOf = (account: Account): number => (isOrientation(account) ? 1 : WEEKS);

const FIRST_ELEMENT = 500;
const REST_DAY: Words = ['Rest', 'راحة'];

/** The days of a week with a workout, by the number of workouts a week. */
const SPREAD: Record<number, number[]> = {
  1: [1],
  2: [1, 4],
  3: [1, 3, 5],
  4: [1, 2, 4, 5],
  5: [1, 2, 4, 5, 6],
  6: [1, 2, 3, 4, 5, 6],
  7: [1, 2, 3, 4, 5, 6, 7],
};

/** The days of a program week with a workout: on the weekdays that the user has chosen, otherwise spread over the week. */
export function trainingDays({ program, user: { info } }: Account, week: number): number[] {
  const { days = DEFAULT_DAYS, weekDaysNumbers = [] } = info;
  const chosen = [...new Set(weekDaysNumbers)];
  const first = weekDayOf(program.firstDay);
  const planned =
    chosen.length === days
      ? chosen.map((weekDay) => ((weekDay - first + 7) % 7) + 1).sort((a, b) => a - b)
      : (SPREAD[days] ?? SPREAD[DEFAULT_DAYS]);
  const { changed } = program;
  if (changed?.week !== week) return planned;
  return [...changed.workouts, ...planned.filter((day) => day >= changed.day)];
}

function createEntry(account: Account, week: number, day: number, language: Language): ScheduleEntry {
  const phase = Math.min(Math.ceil(week / PHASE_WEEKS), PHASES.length);
  const { title, description } = PHASES[phase - 1];
  const days = trainingDays(account, week);
  const nth = days.indexOf(day);
  const wishes = wishesOf(account.user.info);
  const types = weekOf(wishes.style, days.length, week);
  const type = DAY_TYPES[types[nth]] as DayType | undefined;
  const name = say(type?.name ?? REST_DAY, language);
  const entry = {
    id: week * 10 + day,
    week,
    day,
    // The real service sends titles in both forms.
    title: week % 2 ? { name } : name,
    phase: say(title, language),
    phase_length: Math.min(PHASE_WEEKS, weeksOf(account)),
    phase_desc: say(description, language),
    notes: '',
  };
  if (!type) return { ...entry, is_rest: true, sections: [] };
  const repeat = types.slice(0, nth).filter((one) => one === types[nth]).length;
  return {
    ...entry,
    is_rest: false,
    element: {
      id: FIRST_ELEMENT + Object.values<DayType>(DAY_TYPES).indexOf(type),
      name,
      desc: '',
      image: `w/${type.movement}.jpg`,
      image_female: `w/${type.movement}_f.jpg`,
      video: '',
      video_female: '',
    },
    sections: createWorkout({ type, wishes, phase, repeat, language }),
  };
}

function createDemoDay(account: Account, language: Language): ScheduleEntry {
  return {
    ...createEntry(account, 1, trainingDays(account, 1)[0], language),
    id: 0,
    day: 1,
    title: say(['Demo workout', 'تمرين تجريبي'], language),
    sections: createDemo(wishesOf(account.user.info), language),
  };
}

export function createWorkouts(account: Account, language: Language): WorkoutSchedule {
  const weeks = weeksOf(account);
  return {
    range: { week: weeks, day: 7 },
    lastFollowDate: account.program.lastFollowDate,
    records: { 73: say(['20 kg', '20 كجم'], language) },
    demoDay: createDemoDay(account, language),
    schedule: Array.from({ length: weeks * 7 }, (_, i) =>
      createEntry(account, Math.floor(i / 7) + 1, (i % 7) + 1, language),
    ),
  };
}
