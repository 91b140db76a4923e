/** Not built yet: its place in the free users' second list is kept. */
export const Challenges = () => null;
