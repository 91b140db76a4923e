export const sleep = (seconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, seconds * 1000));

type Step = (outcome: unknown) => unknown;

/** Runs steps one after the other, each with the result of the one before. The first is already running. */
export function queueAsync([first, ...steps]: [Promise<unknown>, ...Step[]]): Promise<unknown> {
  // A list that is built at runtime may be empty, which would look like a finished chain.
  if (!first) throw new TypeError('There are no steps to run');
  return steps.reduce((chain, step) => chain.then(step), first);
}
