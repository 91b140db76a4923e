/** The app counts training levels from 1 to 4, the server as 25, 50, 75 and 100. */
export function normalizeUserLevel(level?: number | string, toServer = true): number {
  const value = Number(level);
  if (toServer) return value * 25;
  const ownLevel = Math.floor(value > 4 ? value / 25 : value);
  return ownLevel >= 1 && ownLevel <= 4 ? ownLevel : 1;
}
