import type { ScheduleEntry, UserInfo, WorkoutSchedule } from '../../src/api/records';
import { type Account, PROGRAMS } from '../accounts/account';
import { type Language, say, type Words } from '../words';
import { PHASE_WEEKS, PHASES } from './phases';
import { DEFAULT_DAYS } from './program';
import { workoutBuilder } from './workout';

export const WEEKS = 12;

export const isOrientation = ({ program }: Account) => program.programId === PROGRAMS.orientation;

/** The intro week is a program of one week. */
export const weeksOf = (account: Account): number => (isOrientation(account) ? 1 : WEEKS);

const WORKOUTS: readonly Words[] = [
  ['Full body', 'الجسم كله'],
  ['Legs and core', 'الأرجل والبطن'],
  ['Chest and arms', 'الصدر والذراعين'],
  ['Back and shoulders', 'الظهر والأكتاف'],
];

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

const areFlags = (weekDays: number[]) => weekDays.length === 7 && weekDays.every((day) => day <= 1);

/**
 * If the user has only chosen a number of days, the app sends the days 1 to n. Any other list was chosen by the user,
 * and so were flags: the first one is for the day of the choice, on which the program begins.
 */
export function trainingDays({ days = DEFAULT_DAYS, weekDays = [] }: UserInfo): number[] {
  const chosen = areFlags(weekDays) ? weekDays.flatMap((isOn, i) => (isOn ? [i + 1] : [])) : weekDays;
  const isChosen = chosen.length === days && (chosen !== weekDays || chosen.some((day, i) => day !== i + 1));
  return isChosen ? chosen : (SPREAD[days] ?? SPREAD[DEFAULT_DAYS]);
}

function wishes({ user: { info } }: Account, language: Language) {
  return { place: info.place ?? 'home', muscle: [info.goal].flat().includes('Build Muscle'), language };
}

function createEntry(account: Account, week: number, day: number, language: Language): ScheduleEntry {
  const phase = PHASES[Math.min(Math.ceil(week / PHASE_WEEKS), PHASES.length) - 1];
  const nth = trainingDays(account.user.info).indexOf(day);
  const name = say(nth < 0 ? REST_DAY : WORKOUTS[nth % WORKOUTS.length], language);
  const entry = {
    id: week * 10 + day,
    week,
    day,
    // The real service sends titles in both forms.
    title: week % 2 ? { name } : name,
    phase: say(phase.title, language),
    phase_length: Math.min(PHASE_WEEKS, weeksOf(account)),
    phase_desc: say(phase.description, language),
    notes: '',
  };
  if (nth < 0) return { ...entry, is_rest: true, sections: [] };
  const picture = (nth % WORKOUTS.length) + 1;
  const workout = workoutBuilder(week * 7 + nth, wishes(account, language));
  return {
    ...entry,
    is_rest: false,
    element: {
      id: 500 + nth,
      name,
      desc: '',
      image: `w/${picture}.jpg`,
      image_female: `w/${picture}f.jpg`,
      video: '',
      video_female: '',
    },
    sections: workout.sections(picture === WORKOUTS.length ? [workout.emom()] : []),
  };
}

function createDemoDay(account: Account, language: Language): ScheduleEntry {
  return {
    ...createEntry(account, 1, trainingDays(account.user.info)[0], language),
    id: 0,
    day: 1,
    title: say(['Demo workout', 'تمرين تجريبي'], language),
    sections: workoutBuilder(0, wishes(account, language)).demo(),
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
