/** One answer. Its only key is the partner's name for the question. */
export type Answer = Record<string, string>;

/** Replaces an earlier answer to the same question. */
export const withAnswer = (answers: Answer[], key: string, value: string): Answer[] => [
  ...answers.filter((answer) => !(key in answer)),
  { [key]: value },
];

export const answerTo = (answers: Answer[], key: string): string =>
  answers.find((answer) => key in answer)?.[key] ?? '';

export const asOne = (answers: Answer[]): Answer => Object.assign({}, ...answers);
