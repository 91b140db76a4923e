/*
 * Keeps a questionnaire's answers as an immutable path and derives the rest from it. Answering
 * returns a new path with one more entry, and dropping the last entry undoes that answer
 * completely, because the next step, the question count and the verdict are computed from the
 * entries.
 */
import type { Answer, Option, Step } from './questions';

/** What is sent to the partner for each question. */
export interface SentAnswer {
  question: string;
  answer: unknown;
}

/** An answered question, with everything that going back has to undo. */
export interface Answered extends SentAnswer {
  next: number;
  isLonger: boolean;
  rejects: boolean;
}

export type Path = readonly Answered[];
type Screening = 'accept' | 'reject';

/**
 * The questions start at step 1, so an empty path leads there.
 */
export const stepAfter = (path: Path): number => path.at(-1)?.next ?? 1;

export const withAnswer = (path: Path, { question }: Step, chosen: Answer): Path => [
  ...path,
  {
    question: question.target_prop,
    answer: chosen.value,
    next: chosen.next_q_id,
    isLonger: Boolean(chosen.increaseQuestions),
    rejects: Boolean(chosen.rejection),
  },
];

export const withOptions = (
  path: Path,
  { question, next_q_id }: Extract<Step, { choices_type: 'bubbles' }>,
  chosen: readonly Option[],
): Path => [
  ...path,
  {
    question: question.target_prop,
    answer: chosen,
    next: next_q_id,
    isLonger: Boolean(question.increaseQuestions),
    rejects: chosen.some(({ rejection }) => rejection),
  },
];

/**
 * With a shortest length of 5 and two lengthening answers this gives 7.
 */
export const countOf = (path: Path, shortest: number): number =>
  shortest + path.filter(({ isLonger }) => isLonger).length;

/**
 * One rejecting answer is enough, wherever it stands in the path.
 */
export const screen = (path: Path, isUnderweight: boolean): Screening =>
  isUnderweight || path.some(({ rejects }) => rejects) ? 'reject' : 'accept';

export const answersOf = (path: Path): SentAnswer[] =>
  path.map(({ question, answer }) => ({ question, answer }));
