import { isPeriod, itemAt } from '../../helpers/plan/models';
import type { PlayerState, PlayerStore } from './contract';
import type { PlayerParams } from './routes';

type Given = Omit<PlayerState, 'isTimer' | 'inRestMode'>;

/** Adds the fields that depend on the current step. */
function complete(state: Given): PlayerState {
  const inRestMode = state.plan[state.index]?.is_rest ?? false;
  return { ...state, inRestMode, isTimer: inRestMode || isPeriod(itemAt(state, state.index)?.gran) };
}

/** After a move into another section: the next one starts at progress 0, an earlier one at the index of the step. */
function followSection(before: PlayerState, after: PlayerState): PlayerState {
  const [from, to] = [before, after].map(({ plan, index }) => plan[index]?.section);
  if (from === undefined || to === undefined || from === to) return after;
  return { ...after, point: to, currentProgress: to > from ? 0 : after.index };
}

/** Holds the player's state and notifies the components that draw it. */
export function createStore(params: PlayerParams, first: Given): PlayerStore {
  const listeners = new Set<() => void>();
  let state = complete(first);
  return {
    params,
    stopWatch: { current: null },
    getState: () => state,
    isLast: () => state.type === 'flow' && state.index === state.plan.length - 1,
    set(change) {
      const next = { ...state, ...change };
      const isMoved = next.index !== state.index || next.payload !== state.payload;
      state = isMoved ? followSection(state, complete(next)) : next;
      for (const listener of listeners) listener();
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
