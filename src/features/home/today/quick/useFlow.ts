import { useEffect, useState } from 'react';
import {
  advance,
  dirIsAction,
  type FlowDirection,
  type FlowStage,
  ReverseDirection,
  startFlow,
} from './flow';

/** What was answered on a stage: the id of its direction. */
export interface FlowDecision {
  key: string;
  value?: string;
}

/**
 * Keeps the way through a story. `onDecisionsChange` hears the decisions after each drawing, changed or not.
 */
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new stage is news
  useEffect(() => onStageChange?.(stage), [stage]);
  useEffect(() => onDecisionsChange?.(decisions));
  return [stage, next, () => next(ReverseDirection), path, decisions] as const;
}
