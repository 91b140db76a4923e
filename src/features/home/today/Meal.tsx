/** Not built yet: its place in the members' list is kept. */
export const Meal = (_inputs: { hideProgressBar?: boolean }) => null;
