/** The answer to one question, under the key that the partner knows it by. */
export type Answer = Record<string, string>;

/** A later answer to the same question takes the place of the former one. */
export const withAnswer = (answers: Answer[], key: string, value: string): Answer[] => [
  ...answers.filter((answer) => !(key in answer)),
  { [key]: value },
];

export const answerTo = (answers: Answer[], key: string): string =>
  answers.find((answer) => key in answer)?.[key] ?? '';

export const asOne = (answers: Answer[]): Answer => Object.assign({}, ...answers);
