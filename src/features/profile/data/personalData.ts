import type { UserInfo } from '../../../api/records';
import { birthDateBounds, birthDayOf, birthMomentOf } from '../../../helpers/age';
import { date, dayOf } from '../../../platform/dates';
import { State } from '../../../store/state';
import { within } from '../../../ui/components/dateColumns';

type Texts = 'name' | 'description' | 'gender' | 'birthDate';

/** The fields of the form. `birthDate` is "YYYY-MM-DD". */
export interface PersonalData extends Pick<UserInfo, Texts | 'age' | 'height'> {
  fat: number;
  weight: number;
}

export function storedData(): PersonalData {
  const { description, gender, birthDate, age, height } = State.getUserInfo();
  return {
    age,
    birthDate: birthDayOf(birthDate) ?? (age ? dayOf(date().subtract(age, 'year')) : undefined),
    gender,
    fat: State.getUserFat(),
    weight: State.getUserWeight(),
    height,
    name: State.getUserName() || undefined,
    description: description ?? undefined,
  };
}

/**
 * Only the fields that the user has filled in, in the form that the service takes. The others may have been changed on
 * another phone meanwhile.
 */
export function toSend(data: PersonalData, filled: ReadonlySet<string>): UserInfo {
  const { birthDate, ...info }: UserInfo = Object.fromEntries(
    Object.entries(data).filter(([field]) => filled.has(field)),
  );
  return birthDate ? { ...info, birthDate: birthMomentOf(birthDate) } : info;
}

const SHOWN = ['name', 'description', 'age', 'height', 'fat', 'weight', 'gender'] as const;

/** Whether a change shows elsewhere in the app. */
export const isShownChange = (before: PersonalData, after: PersonalData): boolean =>
  SHOWN.some((field) => before[field] !== after[field]);

/** The values that have a popup of their own. */
export type Entry = 'age' | 'height' | 'fat' | 'weight' | 'gender';

export const HEIGHTS = { min: 100, max: 220 };

/**
 * What the popup of an entry shows for this data. For the age it is the birth date, which has to be known or picked.
 * The others can be saved without touching them.
 */
export function shownValue(entry: Entry, data: PersonalData): Date | number | string {
  if (entry === 'gender') return data.gender || State.getUserGender();
  if (entry === 'height') {
    const { min, max } = HEIGHTS;
    return Math.min(Math.max(Math.round(Number(data.height) || min), min), max);
  }
  if (entry !== 'age') return data[entry];
  const { min, max } = birthDateBounds();
  return data.birthDate ? within(date(data.birthDate).toDate(), min, max) : max;
}
