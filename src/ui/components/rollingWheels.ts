/** How to end each wheel that still rolls from the user's finger. */
export const rollingWheels = new Set<() => void>();

/**
 * Chooses what stands in the middle of wheels that still roll. For buttons that take the chosen value: a quick
 * thumb presses them before the wheel rests.
 */
export const settleWheels = (): void => {
  for (const settle of rollingWheels) settle();
};
