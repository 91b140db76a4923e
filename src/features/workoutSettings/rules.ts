import { normalizeUserLevel } from '../../helpers/trainingLevel';
import type { TextKey } from '../../i18n';
import { State } from '../../store/state';
import { isHasRequiredTool } from '../../store/state/programInputs';
import { NO_EQUIPMENT } from '../../widgets/inputs';
import type { WorkoutSettingsRecord } from './record';
import { allowsDays, isNamedStyle } from './styles/presets';

const BUILD_MUSCLE = 'Build Muscle';
const LOSING_FAT = 'Losing Fat';

type WarningKind = 'TOOLS' | 'DAYS' | 'TOOLS_NUTRITION' | 'DAYS_NUTRITION';
/** Whether the change is meant, whether the meals change along, or that the training style gets in the way. */
type PopupKind = 'save' | 'CONFIRM_NUT_CHANGE' | 'confirmWeightLoss';
export type SaveQuestion = PopupKind | WarningKind;

/** A settings screen's working copy, the level from 25 to 100, and what follows from it. */
export interface Draft {
  info: WorkoutSettingsRecord;
  /** Something that needs another program. */
  isChanged: boolean;
  canSave: boolean;
  popupKind: PopupKind;
  /** The list of equipment opens by itself. */
  opensTools: boolean;
}

export const draftOf = (info: WorkoutSettingsRecord): Draft => ({
  info,
  isChanged: false,
  canSave: false,
  popupKind: 'save',
  opensTools: false,
});

export type SettingsField =
  | 'goal'
  | 'place'
  | 'days'
  | 'weekDays'
  | 'weekDaysNumbers'
  | 'tools'
  | 'level'
  | 'duration'
  | 'modes'
  | 'next_workout';

/** How the rows report a change. Of the duration `value` is the label and `extra` what is kept. */
export type CollectInfo = <Field extends SettingsField>(
  value: WorkoutSettingsRecord[Field],
  field: Field,
  extra?: string,
) => void;

export const buildsMuscle = ({ goal }: WorkoutSettingsRecord): boolean =>
  Boolean(goal?.includes(BUILD_MUSCLE));

/** Men who build muscle need equipment, so having none is no choice of theirs. */
const clearNoEquipment = (info: WorkoutSettingsRecord): WorkoutSettingsRecord =>
  buildsMuscle(info) && State.getUserGender() === 'male' && info.tools.includes(NO_EQUIPMENT)
    ? { ...info, tools: [] }
    : info;

const lacksEquipment = (info: WorkoutSettingsRecord): boolean =>
  buildsMuscle(info) && info.place === 'home' && State.getUserGender() === 'male' && !isHasRequiredTool(info);

function popupKindAfter(current: PopupKind, field: SettingsField, info: WorkoutSettingsRecord): PopupKind {
  if (field === 'level' || field === 'duration') return 'CONFIRM_NUT_CHANGE';
  return field === 'goal' && info.goal?.[0] === LOSING_FAT ? 'confirmWeightLoss' : current;
}

/** What is kept of a value: the slider has many places for each level. */
const keptOf = (value: unknown, field: SettingsField): unknown =>
  field === 'level' ? normalizeUserLevel(Number(value), false) : value;

/** A touch of what is chosen already: there is nothing to save. */
const isChosen = ({ info }: Draft, value: unknown, field: SettingsField): boolean =>
  JSON.stringify(keptOf(info[field], field)) === JSON.stringify(keptOf(value, field));

/** A change of one row of the members' screen. */
export function collect(draft: Draft, value: unknown, field: SettingsField): Draft {
  // Another number of days empties the week days, which may be empty already.
  if (field !== 'weekDays' && isChosen(draft, value, field)) return draft;
  const info = clearNoEquipment({ ...draft.info, [field]: value });
  const next: Draft = {
    ...draft,
    info,
    isChanged: draft.isChanged || field !== 'next_workout',
    popupKind: popupKindAfter(draft.popupKind, field, info),
    canSave: true,
  };
  if (field === 'weekDays' || field === 'weekDaysNumbers') return next;
  if (lacksEquipment(info))
    return { ...next, canSave: false, opensTools: draft.opensTools || !info.tools.length };
  return {
    ...next,
    info: info.tools.length ? info : { ...info, tools: [NO_EQUIPMENT] },
    opensTools: field !== 'goal' && draft.opensTools,
  };
}

/** The same for those who aren't members: they can change the place and the reminder. */
export function collectFree(draft: Draft, value: unknown, field: SettingsField): Draft {
  if (isChosen(draft, value, field)) return draft;
  const info = clearNoEquipment({ ...draft.info, [field]: value });
  return {
    ...draft,
    info: info.tools.length ? info : { ...info, tools: [NO_EQUIPMENT] },
    isChanged: draft.isChanged || field !== 'next_workout',
    canSave: true,
  };
}

/** What a press on the save button has to ask first. */
export function questionBeforeSave({ info, popupKind }: Draft): SaveQuestion {
  const style = State.getUserProgramName();
  const changesMeals = popupKind === 'CONFIRM_NUT_CHANGE';
  if (info.place === 'home' && !isHasRequiredTool(info) && isNamedStyle(style))
    return changesMeals ? 'TOOLS_NUTRITION' : 'TOOLS';
  if (!allowsDays(style, info.days)) return changesMeals ? 'DAYS_NUTRITION' : 'DAYS';
  return popupKind;
}

interface Warning {
  title: TextKey;
  subTitle: TextKey;
  positiveText: TextKey;
}

export const WARNINGS: Record<WarningKind, Warning> = {
  TOOLS: {
    title: 'advanced.workout.no.tools.warning.title',
    subTitle: 'advanced.workout.no.tools.warning.subtitle',
    positiveText: 'advanced.workout.no.tools.warning.positive.btn',
  },
  DAYS: {
    title: 'advanced.workout.no.tools.warning.title',
    subTitle: 'advanced.workout.days.warning.subtitle',
    positiveText: 'advanced.workout.no.days.warning.positive.btn',
  },
  TOOLS_NUTRITION: {
    title: 'advanced.workout.global.warning.title',
    subTitle: 'advanced.workout.tools.nutrition.warning.subTitle',
    positiveText: 'advanced.workout.days.nutrition.warning.actionTitle',
  },
  DAYS_NUTRITION: {
    title: 'advanced.workout.global.warning.title',
    subTitle: 'advanced.workout.days.nutrition.warning.subTitle',
    positiveText: 'advanced.workout.days.nutrition.warning.actionTitle',
  },
};

/** Whether the members' screen asks for the intensity. */
export const showsIntensity = ({ goal, place }: WorkoutSettingsRecord): boolean =>
  (goal?.length === 1 && goal[0] === LOSING_FAT && ['home', 'gym'].includes(place)) ||
  isNamedStyle(State.getUserInfo().workout_presets?.[0]);
