import { isPeriod, itemAt } from '../../helpers/plan/models';
import type { PlayerState, PlayerStore } from './contract';
import type { PlayerParams } from './routes';

type Given = Omit<PlayerState, 'isTimer' | 'inRestMode'>;

/** What follows from the step that shows. */
function complete(state: Given): PlayerState {
  const inRestMode = state.plan[state.index]?.is_rest ?? false;
  return { ...state, inRestMode, isTimer: inRestMode || isPeriod(itemAt(state, state.index)?.gran) };
}

/** Another section counts its progress anew, or goes on from where it lies when the user steps back into it. */
function followSection(before: PlayerState, after: PlayerState): PlayerState {
  const [from, to] = [before, after].map(({ plan, index }) => plan[index]?.section);
  if (from === undefined || to === undefined || from === to) return after;
  return { ...after, point: to, currentProgress: to > from ? 0 : after.index };
}

/** Holds what the player shows and tells whoever draws it. */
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
