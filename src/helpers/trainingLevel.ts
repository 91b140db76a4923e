/** Screens count training levels from 1 to 4, the server in quarters of a hundred. */
export function normalizeUserLevel(level?: number | string, toServer = true): number {
  const value = Number(level);
  if (toServer) return value * 25;
  const ownLevel = Math.floor(value > 4 ? value / 25 : value);
  return ownLevel >= 1 && ownLevel <= 4 ? ownLevel : 1;
}
