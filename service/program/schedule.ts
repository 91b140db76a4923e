/*
 * Lays out an account's program as a calendar of seven entries a week, plus a demo day. The
 * training days of a week decide which entries are rest, the position among them picks the type of
 * the day, and the week picks the phase. Wishes are worked out once per schedule, and entries with
 * the same type, phase and repeat share their sections.
 */
import type { PlanSection, ScheduleEntry, WorkoutSchedule } from '../../src/api/records';
import { weekDayOf } from '../../src/platform/dates';
import { type Account, PROGRAMS } from '../accounts/account';
import { type Language, say, type Words } from '../words';
import { DAY_TYPES, type DayType, type DayTypeName, weekOf } from './dayTypes';
import { PHASE_WEEKS, PHASES } from './phases';
import { DEFAULT_DAYS } from './program';
import { wishesOf } from './wishes';
import { createDemo, createWorkout } from './workout';

export const WEEKS = 12;

export const isOrientation = ({ program }: Account) => program.programId === PROGRAMS.orientation;

/** The intro week is a program of one week. */
export const weeksOf = (account: Account): number => (isOrientation(account) ? 1 : WEEKS);

/**
 * The index of the day type is added to this, so a type inserted into `DAY_TYPES` shifts the ids
 * of those after it.
 */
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
  // A weekday sent twice would distort the count that is compared with `days`, and yield the same
  // day twice.
  const chosen = [...new Set(weekDaysNumbers)];
  const first = weekDayOf(program.firstDay);
  // Turns weekdays into days counted from the program's first one: if that is weekday 3, then
  // weekday 3 becomes day 1 and weekday 1 becomes (1 - 3 + 7) % 7 + 1 = 6. A choice that doesn't
  // match the number of days is ignored.
  const planned =
    chosen.length === days
      ? chosen.map((weekDay) => ((weekDay - first + 7) % 7) + 1).sort((a, b) => a - b)
      : (SPREAD[days] ?? SPREAD[DEFAULT_DAYS]);
  const { changed } = program;
  if (changed?.week !== week) return planned;
  // In the week of a change, the workouts noted in `changed` stay and the new plan counts from the
  // day of the change: [1, 2], day 4 and a plan of [1, 3, 5] give [1, 2, 5].
  return [...changed.workouts, ...planned.filter((day) => day >= changed.day)];
}

/**
 * Finds the type by identity, so it needs the object from `DAY_TYPES`, not a copy.
 */
const elementOf = (type: DayType, language: Language): ScheduleEntry['element'] => ({
  id: FIRST_ELEMENT + Object.values<DayType>(DAY_TYPES).indexOf(type),
  name: say(type.name, language),
  desc: '',
  image: `w/${type.movement}.jpg`,
  image_female: `w/${type.movement}_f.jpg`,
  video: '',
  video_female: '',
});

export function createWorkouts(account: Account, language: Language): WorkoutSchedule {
  const weeks = weeksOf(account);
  const wishes = wishesOf(account.user.info);

  /** The workouts of a phase are built once. */
  const built = new Map<string, PlanSection[]>();
  function sectionsOf(name: DayTypeName, phase: number, repeat: number): PlanSection[] {
    // Wishes and language are the same for the whole schedule and needn't be in the key. Entries
    // share the cached array, so changing one would change the others.
    const key = `${name} ${phase} ${repeat}`;
    const sections =
      built.get(key) ?? createWorkout({ type: DAY_TYPES[name], wishes, phase, repeat, language });
    built.set(key, sections);
    return sections;
  }

  function createEntry(week: number, day: number): ScheduleEntry {
    const phase = Math.min(Math.ceil(week / PHASE_WEEKS), PHASES.length);
    const { title, description } = PHASES[phase - 1];
    const days = trainingDays(account, week);
    // Takes the real number of workouts, which can differ from the user's `days` in the week of a
    // change.
    const names = weekOf(wishes.style, days.length, week);
    const nth = days.indexOf(day);
    const isRest = nth < 0;
    const name = say(isRest ? REST_DAY : DAY_TYPES[names[nth]].name, language);
    const entry = {
      id: week * 10 + day,
      week,
      day,
      // The real service sends titles in both forms.
      title: week % 2 ? { name } : name,
      phase: say(title, language),
      phase_length: Math.min(PHASE_WEEKS, weeks),
      phase_desc: say(description, language),
      notes: '',
      is_rest: isRest,
    };
    if (isRest) return { ...entry, sections: [] };
    // Counts earlier workouts of this type in the week: in upper, lower, upper, lower the third
    // has a repeat of 1.
    const repeat = names.slice(0, nth).filter((one) => one === names[nth]).length;
    return {
      ...entry,
      element: elementOf(DAY_TYPES[names[nth]], language),
      sections: sectionsOf(names[nth], phase, repeat),
    };
  }

  // Index 9 becomes week 2, day 3, with id 23. Ids of the schedule start at 11, so the demo's 0
  // can't collide with them.
  return {
    range: { week: weeks, day: 7 },
    lastFollowDate: account.program.lastFollowDate,
    records: { 73: say(['20 kg', '20 كجم'], language) },
    demoDay: {
      ...createEntry(1, 1),
      id: 0,
      title: say(['Demo workout', 'تمرين تجريبي'], language),
      is_rest: false,
      element: elementOf(DAY_TYPES.full, language),
      sections: createDemo(wishes, language),
    },
    schedule: Array.from({ length: weeks * 7 }, (_, i) => createEntry(Math.floor(i / 7) + 1, (i % 7) + 1)),
  };
}
