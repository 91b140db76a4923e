/** Not built yet: its place in the free users' lists is kept. */
export const LockedMeal = () => null;
