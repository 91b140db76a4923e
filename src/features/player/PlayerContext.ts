import { createContext, use, useSyncExternalStore } from 'react';
import type { ExerciseItem, PlanSection } from '../../api/records';
import type { StepModels } from '../../helpers/plan/models';
import type { PlanStep } from '../../helpers/plan/steps';
import { carryIntoWindows } from '../../ui';
import type { Player, PlayerState } from './contract';

export const PlayerContext = carryIntoWindows(createContext<Player | undefined>(undefined));

/** For the player's methods, and for state that is only read in event handlers. */
export function usePlayerObject(): Player {
  const player = use(PlayerContext);
  if (!player) throw new Error('This belongs into the player');
  return player;
}

/**
 * Redraws only when the selected value changes. So it has to be a primitive, or an object that the state itself holds.
 */
export function usePlayer<Value>(select: (state: PlayerState) => Value): Value {
  const { subscribe, getState } = usePlayerObject();
  const read = () => select(getState());
  return useSyncExternalStore(subscribe, read, read);
}

export interface ShownStep {
  step: PlanStep;
  section: PlanSection;
  /** The exercises of its group. */
  items: ExerciseItem[];
  /** What the step shows, with the steps before and after it. */
  model: StepModels;
}

/** The current step. Undefined if the day has no exercises to play. */
export function useStep(): ShownStep | undefined {
  const player = usePlayerObject();
  const step = usePlayer(({ plan, index }) => plan[index]);
  const section = usePlayer(({ payload }) => payload.sections?.[step?.section]);
  // Redraws when an exercise is swapped, which replaces `payload`.
  usePlayer(({ payload }) => payload);
  if (!step || !section) return undefined;
  return { step, section, items: section.items?.[step.item]?.items ?? [], model: player.getModel() };
}
