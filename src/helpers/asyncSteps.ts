export const sleep = (seconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, seconds * 1000));

type Step = (outcome: unknown) => unknown;

/** Runs steps one after the other, each with the outcome of the one before; the first is already running. */
export const queueAsync = ([first, ...steps]: [Promise<unknown>, ...Step[]]): Promise<unknown> =>
  steps.reduce((chain, step) => chain.then(step), first);
