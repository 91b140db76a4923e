import type { User } from '../records';

/**
 * What an answer has to be. The service itself keeps to it; something between it and the app may say 200 with
 * nothing, or with anything else.
 */

const isRecord = (answer: unknown): boolean =>
  typeof answer === 'object' && answer !== null && !Array.isArray(answer);

export function recordOf<Answer extends object>(answer?: Answer): Answer {
  if (!isRecord(answer)) throw new Error('The answer is no record');
  return answer as Answer;
}

export function listOf<Item>(answer: Item[]): Item[] {
  if (!Array.isArray(answer)) throw new Error('The answer is no list');
  return answer;
}

export function userOf(answer?: User): User {
  const user = recordOf(answer);
  const id: unknown = user.id;
  if (typeof id !== 'number' && (typeof id !== 'string' || !id)) throw new Error('The answer holds no user');
  return user;
}

/** Nothing at all, or a record without content. */
export const isEmpty = (answer: object | null | undefined): boolean =>
  !answer || (isRecord(answer) && !Object.keys(answer).length);
