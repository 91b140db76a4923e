import { createContext, use, useSyncExternalStore } from 'react';
import type { PlanSection } from '../../api/records';
import type { StepModels } from '../../helpers/plan/models';
import type { PlanStep } from '../../helpers/plan/steps';
import { carryIntoWindows } from '../../ui';
import type { Player, PlayerState } from './contract';

export const PlayerContext = carryIntoWindows(createContext<Player | undefined>(undefined));

/** The player itself: its methods, and what is only read when something happens. */
export function usePlayerObject(): Player {
  const player = use(PlayerContext);
  if (!player) throw new Error('This belongs into the player');
  return player;
}

/** Draws again only when this value changes: it has to be a plain value or a record that the state holds. */
export function usePlayer<Value>(select: (state: PlayerState) => Value): Value {
  const { subscribe, getState } = usePlayerObject();
  const read = () => select(getState());
  return useSyncExternalStore(subscribe, read, read);
}

export interface ShownStep {
  step: PlanStep;
  section: PlanSection;
  /** What it shows, and its neighbours. */
  model: StepModels;
}

/** The step in sight; nothing where the day holds none there. */
export function useStep(): ShownStep | undefined {
  const player = usePlayerObject();
  const step = usePlayer(({ plan, index }) => plan[index]);
  const section = usePlayer(({ payload }) => payload.sections?.[step?.section]);
  // A swapped exercise comes with another day.
  usePlayer(({ payload }) => payload);
  return step && section && { step, section, model: player.getModel() };
}
