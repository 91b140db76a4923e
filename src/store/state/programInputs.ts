import type { UserInfo } from '../../api/records';
import { getUserGender, getUserInfo } from './user';

// What the user chose for the program. Defaults only replace missing fields.

/** Whether the workout part of the trainer's questionnaire is done. Older profiles only say whether the whole was. */
export function hasAnsweredForWorkouts(): boolean {
  const { finish_wizard, finishedWorkoutsWizard = true } = getUserInfo();
  return Boolean(finish_wizard) && finishedWorkoutsWizard;
}

/** From 1 (beginner) to 4 (professional). */
export const getUserProgramLevel = (): number => getUserInfo().level ?? 1;

export const getUserProgramPlace = (): string => getUserInfo().place ?? 'home';

/** `getUserInfo` has turned the plain text of older profiles into a list. */
export const getUserProgramGoal = () => getUserInfo().goal as string[] | undefined;

export const getUserProgramWeekDays = (): number[] => getUserInfo().weekDays ?? [1, 2, 3, 4, 5];

export const getUserProgramDays = (): number => getUserInfo().days ?? 5;

export const getUserProgramTools = (): string[] => getUserInfo().tools ?? ['No Equipment'];

export function getUserProgramType(): string {
  const { pref, place } = getUserInfo();
  return pref ?? (place === 'home' ? 'home' : 'bodybuilding');
}

const TARGET_OF_GOAL: Record<string, string> = {
  'Build Muscle': 'gain',
  'Losing Fat': 'loss',
  Performance: 'performance_loss',
};

/** Only the first goal counts. */
export function getUserChoosenGoal(): string {
  const [goal = ''] = getUserProgramGoal() ?? [];
  return TARGET_OF_GOAL[goal] ?? getUserInfo().weight_target ?? 'slow_loss';
}

/** At home, a training style needs at least one of these. */
export const requiredTools = ['Dumbbells', 'kettlebell', 'Bar', 'Resistance-band'];
export const isHasRequiredTool = ({ tools }: { tools: string[] }): boolean =>
  requiredTools.some((tool) => tools.includes(tool));

/** The key of the training style, not the name of the program. */
export function getUserProgramName(): string {
  const preset = getUserInfo().workout_presets?.[0];
  if (preset) return preset;
  const isBodyWeight =
    getUserProgramPlace() === 'home' && !isHasRequiredTool({ tools: getUserProgramTools() });
  return isBodyWeight ? 'homeBodyWeight' : 'hybrid';
}

/** What is sent when the program is rebuilt. */
export function getWorkoutInfoFromUserInfo() {
  const { duration, training_target, modes, workout_presets, weekDaysNumbers } = getUserInfo();
  return {
    goal: getUserProgramGoal(),
    place: getUserProgramPlace(),
    days: getUserProgramDays(),
    weekDays: getUserProgramWeekDays(),
    tools: getUserProgramTools(),
    level: getUserProgramLevel(),
    gender: getUserGender(),
    duration,
    training_target: training_target ?? '',
    modes: modes ?? [''],
    workout_presets: workout_presets ?? [],
    weekDaysNumbers: weekDaysNumbers ?? [],
  } satisfies UserInfo;
}
