import type { ProgramOverview } from '../../../api/records';

export type Phase = NonNullable<ProgramOverview['phases']>[number];

/** Over, running, or still to come. */
export type PhaseStatus = 'success' | 'active' | 'locked';

export function statusOf({ toWeek = 0 }: Phase, duration: number, week: number): PhaseStatus {
  if (week > toWeek) return 'success';
  return week > toWeek - duration ? 'active' : 'locked';
}

const SHORT = 20;

type Description = Phase['description'];

export const isLong = (description: Description): boolean => (description ?? '').length > SHORT;

export const shortened = (description: Description): Description =>
  isLong(description) ? `${description?.slice(0, SHORT)}...` : description;

/** Splits a text at its first percentage. Without one, the whole text is `before`. */
export function splitAtPercentage(text = ''): [before: string, percentage: string, after: string] {
  const found = /\d+(?:\.\d+)?%/.exec(text);
  if (!found) return [text, '', ''];
  const end = found.index + found[0].length;
  return [text.slice(0, found.index), found[0], text.slice(end)];
}
