import type { Position, Program, ProgramOverview, Sub, TrainerProfile } from '../../api/records';
import { sameId } from '../../runtime/sameId';
import { root, writeInPlace } from '../root';
import type { WorkoutDetails } from '../types';
import { getAppState, getSubsState } from './access';
import { getUserInfo } from './user';
import { isPremiumUser } from './userType';

/** A program with the user's progress; empty before the first load. */
export type SubRecord = Partial<Sub>;

export const getSubs = (): Sub[] => getSubsState().subs ?? [];

/** The program that all screens show. */
export const getDefaultSub = (): SubRecord => getSubs()[0] ?? {};

export function getSubById(id: unknown): SubRecord | null {
  if (getSubsState().subs === null) return null;
  return getSubs().find((sub) => sameId(sub.id, id)) ?? getDefaultSub();
}

/**
 * Whether a stored workout belongs to this program. The user may have changed programs since: then the same day number
 * means another workout. One that a guest has brought along into a new account has no `subId`.
 */
export const isOfProgram = (
  { subId, programId }: Pick<WorkoutDetails, 'subId' | 'programId'>,
  sub: SubRecord,
): boolean =>
  subId == null
    ? sameId(programId, sub.program_id)
    : sameId(subId, sub.id) && (!programId || !sub.program_id || sameId(programId, sub.program_id));

/** False until the first load has told whether the user has a program. */
export const isProgramKnown = (): boolean => getSubs().length > 0 || getSubsState().loadedSub === true;

/** The user's current day and week in the program. */
export function calcTodayPerSub(sub?: SubRecord | null): Partial<Position> {
  const { day, week } = sub?.range?.follow ?? {};
  return { day, week };
}

export function isInLastWeek(): boolean {
  const sub = getDefaultSub();
  return (sub.workout?.range?.week ?? 1) == calcTodayPerSub(sub).week;
}

export const GetOverallLevel = (): number => getDefaultSub().exp?.level ?? 1;
export const GetOverallProgress = (): number => getDefaultSub().exp?.percent ?? 0;

export function getSubLastRetrieveInfo() {
  const { subLastRetrieve, subLastRetrieveWeek, subLastRetrieveYear } = getAppState();
  return { date: subLastRetrieve, week: subLastRetrieveWeek, year: subLastRetrieveYear };
}

export const getProgramId = () => getDefaultSub().program?.id;
export const getProgramName = (): string => getDefaultSub().program?.name?.trim() ?? '';
export const getProgramInfo = (): NonNullable<Program['info']> => getDefaultSub().program?.info ?? {};

export const getProgramOverView = (program: Program | undefined = getDefaultSub().program): ProgramOverview =>
  program?.overview ?? {};

export const getUserCurrentProgramDays = (): number => getProgramInfo().days ?? 5;

/** In minutes. */
export const getUserCurrentProgramDuration = (): number | string => getProgramInfo().duration ?? 40;

export const getUserCurrentProgramGoals = (): string[] => getProgramInfo().goals ?? [];

export const getTrainerOfUser = (): TrainerProfile | null | undefined => {
  const { trainers } = getAppState();
  return trainers ? trainers[0] : null;
};

export const getDefaultTrainerDetails = (): TrainerProfile =>
  getDefaultSub().program?.trainer ?? { info: { name: '', profile_pic: '' } };

/** The name of a program or a trainer in event names. */
export const getAlias = (record?: Program | TrainerProfile | null): string =>
  String(record?.info?.alias || 'NA');

/** Whether the intro week is running. */
export const isOrientationPhase = (): boolean =>
  getProgramInfo().type === 'orientation' && getUserInfo().orient_status === 'new';

export const isIntroProgram = (): boolean => isOrientationPhase() && isPremiumUser();

export const getIsOrientationWeekEnd = (): boolean => getAppState().orientationWeekEnd ?? false;

/** Whether the news about the migrated programs is still to be shown. */
export const getStatusOfNewProgramsMigration = (): boolean => getAppState().newProgramsStatus ?? true;

export const setStatusOfNewProgramsMigration = (status: boolean): void => {
  root.dispatch({ type: 'MigrateSub', status });
};

/** Whether the program has just been matched anew. */
export const getSubMatchAndChangeStatus = (): boolean => getAppState().subMatchAndChangeStatus ?? false;

export const setSubMatchAndChangeStatus = (flag: boolean): void =>
  writeInPlace('appState', 'subMatchAndChangeStatus', flag);
