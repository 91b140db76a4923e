import type { Program } from '../../api/records';
import { getAppState } from './access';
import { getDefaultSub, getProgramInfo, getProgramOverView } from './program';
import { getUserProgramTools } from './programInputs';
import { isPremiumUser } from './userType';

/** The program that was matched to the user. If there is none, a built-in one, unless `fallback` is false. */
export function getPremiumProgram(): Program;
export function getPremiumProgram(fallback: boolean): Program | null | undefined;
export function getPremiumProgram(fallback = true): Program | null | undefined {
  const { premiumProgram } = getAppState();
  return premiumProgram ?? (fallback ? { info: { days: 5, duration: 45 } } : premiumProgram);
}

const matchedInfo = (): NonNullable<Program['info']> => getPremiumProgram().info ?? {};

export const getPremiumProgramName = () => getAppState().premiumProgram?.name;

export const getUserPremiumProgramGoals = (): string[] => matchedInfo().goals ?? [];

export const getUserPremiumProgramDays = (): number => matchedInfo().days ?? 5;

/** In minutes. */
export const getUserPremiumProgramDuration = (): number | string => matchedInfo().duration ?? 40;

/** The program's tools that the user has; but all of them if the program lists fewer tools than the user has. */
function ownedOf(tools: string[] | null | undefined): string[] {
  const owned = getUserProgramTools();
  const asked = tools ?? [];
  return asked.length >= owned.length ? asked.filter((tool) => owned.includes(tool)) : asked;
}

export const getUserCurrentProgramWorkoutTools = (): string[] => ownedOf(getProgramInfo().tools);
export const getUserPremiumProgramWorkoutTools = (): string[] => ownedOf(matchedInfo().tools);

/** Members see the program they follow, others the one that was matched to them. */
export const getProgramBasedOnUserSubType = (): Program | undefined =>
  isPremiumUser() ? getDefaultSub().program : getPremiumProgram();

const shownOverview = () => getProgramOverView(getProgramBasedOnUserSubType());

export const getProgramFAQs = () => shownOverview().Faqs;

export const getUserCurrentProgramGoalsIcons = (): string[] => shownOverview().goals_icons ?? [];

export function getProgramPhasesDetails() {
  const overview = shownOverview();
  return {
    phases: overview.phases ?? [],
    phasesDuration: overview.phases_duration,
    phasesDurationDesc: overview.phases_duration_description,
    phasesNumber: overview.phases_number,
    phasesNumberDesc: overview.phases_number_description,
  };
}
