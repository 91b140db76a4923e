/** For each wheel that still rolls, a function that chooses the row in its middle. */
export const rollingWheels = new Set<() => void>();

/**
 * Chooses the row in the middle of all wheels that still roll. Call this before a button reads the value: users press
 * it before the wheel has stopped.
 */
export const settleWheels = (): void => {
  for (const settle of rollingWheels) settle();
};
