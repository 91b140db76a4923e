import type { User } from '../records';

/**
 * Checks that an answer has the expected form. The service's own answers do, but a proxy on the way may send an empty
 * or unrelated one with status 200.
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

export const isEmpty = (answer: object | null | undefined): boolean =>
  !answer || (isRecord(answer) && !Object.keys(answer).length);
