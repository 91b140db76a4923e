/** Not built yet: its place in the members' list is kept. */
export const Active30DayWorkout = () => null;
