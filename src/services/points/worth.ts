import type { ActionRow, LevelRow } from '../../api/records';
import { sameId } from '../../runtime/sameId';
import { State } from '../../store/state';

const HIGHEST_LEVEL = 15;

export const levelOf = (id: number): LevelRow | undefined =>
  State.getLevels().find((level) => sameId(level.id, id));

export const getLevel = (points: number): LevelRow | undefined =>
  State.getLevels().find(({ min, max }) => min <= points && points <= max) ?? levelOf(HIGHEST_LEVEL);

export const getActionInfoByActionId = (id?: number | string): ActionRow | undefined =>
  State.getActions().find((action) => sameId(action.id, id));

export const getActionInfoByElementId = (element: number | string): ActionRow | undefined =>
  State.getActions().find(({ elements }) => elements?.some((id) => sameId(id, element)));

/** Not rounded. Also for actions that earn no points (`count_points`). */
export function worthAt(level: number, action: ActionRow): number {
  const base = Math.round(2 ** (0.6 * level) + 3 * level);
  return base * (action.levels_factor?.[level - 1] ?? 1);
}
