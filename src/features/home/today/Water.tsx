/** Not built yet: its place in the check lists is kept. */
export const Water = () => null;
