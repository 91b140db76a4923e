import type { GameResult, UserAction } from '../../api/records';
import { provide } from '../../runtime/services';
import type { Effort } from '../../store/actions/waitingEfforts';
import { recordTogether } from '../../store/recordTogether';
import { initGameInfo } from './gameInfo';
import { notify } from './notices';
import { report } from './report';
import { type Counts, getBadges, updateInfo } from './updateInfo';
import { getActionInfoByActionId, getActionInfoByElementId, getLevel, levelOf, worthAt } from './worth';

/** Counts and reports a list of actions. All are worth what they were at the level before the first. */
function handle(actions: UserAction[]): GameResult[] {
  const info = initGameInfo();
  const counts: Counts = new Map();
  const unitPoints: Counts = new Map();
  const efforts: Effort[] = [];
  const before = { ...info, actions: { ...info.actions } };
  let total = 0;
  for (const done of actions) {
    const { id, element_id, quantity } = done;
    const action = element_id ? getActionInfoByElementId(element_id) : getActionInfoByActionId(id);
    if (!action || (action.one_time && Object.hasOwn(info.actions, action.id))) continue;
    const points = action.count_points === false ? 0 : worthAt(info.level_id, action);
    total += points * quantity;
    counts.set(Number(action.id), (counts.get(Number(action.id)) ?? 0) + quantity);
    unitPoints.set(Number(action.id), Math.round(points));
    efforts.push({ id: Number(action.id), action: done });
  }
  return recordTogether(() => {
    const results = updateInfo(Math.round(total), counts, unitPoints);
    report(actions, efforts, before);
    return results;
  });
}

/** The points still missing for the next level; 0 at the highest one. */
function getNewLevelPoints(): number {
  const { level_id, points } = initGameInfo();
  const next = levelOf(level_id + 1);
  return next ? Math.round(next.min - points) : 0;
}

/** Everything that earns points goes through `handleAction`. */
export const ActionHandler = {
  handleAction(action: UserAction): GameResult[] {
    const results = handle([action]);
    for (const result of results) notify(result, getNewLevelPoints());
    return results;
  },
  handle,
  updateInfo,
  getActionPoints(id: number, previousLevel = false): number {
    const action = getActionInfoByActionId(id);
    const level = Math.max(initGameInfo().level_id - (previousLevel ? 1 : 0), 1);
    return action ? Math.round(worthAt(level, action)) : 0;
  },
  getNewLevelPoints,
  getLevel,
  getBadges,
  getActionInfoByActionId,
  getActionInfoByElementId,
  initGameInfo,
};

provide({ ActionHandler });
