import { useEffect, useState } from 'react';
import {
  advance,
  dirIsAction,
  type FlowDirection,
  type FlowStage,
  ReverseDirection,
  startFlow,
} from './flow';

/** `key` is the id of a stage, `value` that of the chosen answer. */
export interface FlowDecision {
  key: string;
  value?: string;
}

/** Holds the state of a story. `onDecisionsChange` is called after each render, even if nothing has changed. */
export function useFlow(
  story: readonly FlowStage[],
  onAction?: (direction: FlowDirection) => void,
  onStageChange?: (stage: FlowStage) => void,
  onDecisionsChange?: (decisions: FlowDecision[]) => void,
) {
  const [flow, setFlow] = useState(() => startFlow(story));
  const { stage, path } = flow;
  const decisions = path.map(({ stageId, takenDirection }) => ({ key: stageId, value: takenDirection?.id }));

  const next = (direction: FlowDirection) => {
    setFlow(advance(story, flow, direction));
    if (dirIsAction(direction)) onAction?.(direction);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: called only for a new stage
  useEffect(() => onStageChange?.(stage), [stage]);
  useEffect(() => onDecisionsChange?.(decisions));
  return [stage, next, () => next(ReverseDirection), path, decisions] as const;
}
