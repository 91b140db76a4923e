import type { OwnGameInfo } from '../../store/slices/gameInfo';
import { State } from '../../store/state';

export type FullGameInfo = OwnGameInfo &
  Required<Pick<OwnGameInfo, 'points' | 'level_id' | 'badges' | 'actions' | 'actions_per_day'>>;

/** Fills in missing fields in the stored record itself. */
export function initGameInfo(): FullGameInfo {
  const info: OwnGameInfo = State.getSubsState().gameInfo ?? { isFromZero: true };
  info.points ??= 0;
  info.level_id ||= 1;
  info.badges ??= [];
  info.actions ??= {};
  info.actions_per_day ??= {};
  return info as FullGameInfo;
}
