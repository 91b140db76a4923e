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
/**
 * What to ask before saving: 'save' for a confirmation, 'CONFIRM_NUT_CHANGE' whether the meals change now,
 * 'confirmWeightLoss' because losing weight doesn't go with some settings.
 */
type PopupKind = 'save' | 'CONFIRM_NUT_CHANGE' | 'confirmWeightLoss';
export type SaveQuestion = PopupKind | WarningKind;

/** The copy that a settings screen edits, with the level from 25 to 100, and what follows from it. */
export interface Draft {
  info: WorkoutSettingsRecord;
  /** A setting was changed that needs a new program. */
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

/** Called by the rows with each change. For the duration, `value` is the label and `extra` the value to store. */
export type CollectInfo = <Field extends SettingsField>(
  value: WorkoutSettingsRecord[Field],
  field: Field,
  extra?: string,
) => void;

export const buildsMuscle = ({ goal }: WorkoutSettingsRecord): boolean =>
  Boolean(goal?.includes(BUILD_MUSCLE));

/** Men who build muscle need equipment, so "no equipment" is removed. */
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

/** The value as it is stored: the slider has many positions for each level. */
const keptOf = (value: unknown, field: SettingsField): unknown =>
  field === 'level' ? normalizeUserLevel(Number(value), false) : value;

/** Whether the value is selected already, so that there is nothing to save. */
const isChosen = ({ info }: Draft, value: unknown, field: SettingsField): boolean =>
  JSON.stringify(keptOf(info[field], field)) === JSON.stringify(keptOf(value, field));

/** The draft after a change in the members' settings. */
export function collect(draft: Draft, value: unknown, field: SettingsField): Draft {
  // `weekDays` is always taken over: another number of days clears it, and it may be empty already.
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

/** The draft after a change in the settings without a membership: only the place and the reminder can change. */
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
