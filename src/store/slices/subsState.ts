/*
 * Holds the user's programs together with what is derived from them. The handlers take the state
 * and an action and return just the fields they change. Where the server's answer or a single
 * program replaces the list, `today` is worked out from that same list, so the two agree.
 */
import type { Position, ProfileAnswer, Sub, SubInfo, TodayTask } from '../../api/records';
import { copyOf } from '../../runtime/copyOf';
import { sameId } from '../../runtime/sameId';
import { getTodayTasks } from '../state/today';
import { type OwnGameInfo, readGameInfo } from './gameInfo';
import { type Changes, reducerOf, take, typesOf } from './reducer';

export interface SubsState {
  subs?: Sub[];
  loadedSub?: boolean;
  today?: TodayTask[] | null;
  currentSubInfo?: SubInfo;
  gameInfo?: OwnGameInfo;
  startWorkoutSwap?: string;
  items?: unknown;
}

const store = take<SubsState>();

const changes = {
  // `gameInfo` is set only when the flag is exactly true; otherwise false is spread, which adds no
  // key.
  SetSubs: (_state: SubsState, { data }: { data: ProfileAnswer }) => ({
    subs: data.subs,
    today: getTodayTasks(data.subs ?? []),
    currentSubInfo: data.subinfo,
    ...(data.set_game_info === true && { gameInfo: readGameInfo(data.gameinfo) }),
  }),
  UpdateSub: (_state: SubsState, { data }: { data: Sub }) => ({ subs: [data], today: getTodayTasks([data]) }),
  SubFollow: (state: SubsState, { sub_id, data }: { sub_id: Sub['id'] | null; data: Position }) => ({
    subs: copyOf(state.subs ?? []).map((sub) =>
      sameId(sub.id, sub_id) ? { ...sub, follow: [...(sub.follow ?? []), data] } : sub,
    ),
  }),
  // Only the first program gets the graph, on a new record; an empty or missing list yields no
  // fields.
  UPDATE_SUB_LOCAL: ({ subs }: SubsState, { graph }: { graph?: unknown }) =>
    subs?.length ? { subs: [{ ...subs[0], graph }, ...subs.slice(1)] } : {},
  START_WORKOUT_SWAP: store('startWorkoutSwap', 'data'),
  RESET_SUB: () => ({ subs: [], today: null, loadedSub: false }),
  SET_GAME_INFO: (_state: SubsState, { gameInfo }: { gameInfo: OwnGameInfo }) => ({
    gameInfo: { ...gameInfo },
  }),
  LOADED_SUB: store('loadedSub', 'data'),
} satisfies Changes<SubsState>;

export type SubsChanges = typeof changes;

/**
 * Logout is handled outside `changes`, so its name is added by hand.
 */
export const SUBS_STATE_ACTION_TYPES = { ...typesOf(changes), Logout: 'Logout' } as const;

export const subsStateReducer = reducerOf((): SubsState => ({ subs: [], loadedSub: false }), changes, {
  Logout: () => ({}),
});
