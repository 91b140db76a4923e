export const WeeklyPhoto = () => null;
