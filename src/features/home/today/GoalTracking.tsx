/** Not built yet: the card of today's progress. Takes the phone's count from `useLiveSteps()`, so that only it is drawn anew. */
export const GoalTracking = (_inputs: { onPressSteps: () => void }) => null;
