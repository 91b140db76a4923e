import type { GenderedKey } from '../../../../i18n';

// Questions that lead to one another. This file only has the mechanism; the questions are in the story.

/** One answer. With a `destination` it leads to that stage; without one the flow stays where it is. */
export interface FlowDirection {
  id: string;
  text: GenderedKey | '';
  destination?: string;
  /** Without a destination: an answer to remember, or something to do at once. */
  type?: 'choice' | 'action';
}

export interface FlowStage {
  id: string;
  text: GenderedKey | '';
  subText?: GenderedKey;
  directions: readonly FlowDirection[];
}

export interface FlowCheckpoint {
  stageId: string;
  takenDirection?: FlowDirection;
  /** Leads back to the stage before; the first one has none. */
  source?: FlowDirection;
}

export interface Flow {
  stage: FlowStage;
  /** In the order in which the stages were first entered. */
  path: readonly FlowCheckpoint[];
}

/** The stage for destinations that aren't in the story. */
export const FlowEnd: FlowStage = { id: '-777', text: '', directions: [] };

/** Goes back one stage. Compared by reference, so a story can use any id for its answers. */
export const ReverseDirection: FlowDirection = { id: 'reverse', text: '', destination: 'reverse' };

export const dirIsAction = (direction: FlowDirection): boolean => !('destination' in direction);

type Story = readonly FlowStage[];

const stageOf = (story: Story, id?: string): FlowStage => story.find((stage) => stage.id === id) ?? FlowEnd;

export const checkpointOf = (path: Flow['path'], stage: FlowStage): FlowCheckpoint | undefined =>
  path.find(({ stageId }) => stageId === stage.id);

export function startFlow([stage = FlowEnd]: Story): Flow {
  return { stage, path: [{ stageId: stage.id }] };
}

/** The flow after an answer. Going back keeps the later answers in the path. */
export function advance(story: Story, flow: Flow, direction: FlowDirection): Flow {
  const { stage } = flow;
  if (direction === ReverseDirection) {
    const source = checkpointOf(flow.path, stage)?.source;
    return source ? { ...flow, stage: stageOf(story, source.destination) } : flow;
  }
  const path = flow.path.map((point) =>
    point.stageId === stage.id ? { ...point, takenDirection: direction } : point,
  );
  if (dirIsAction(direction)) return { stage, path };

  const target = stageOf(story, direction.destination);
  const source: FlowDirection = { id: `reverse-${target.id}`, text: '', destination: stage.id };
  const isKnown = path.some(({ stageId }) => stageId === target.id);
  return {
    stage: target,
    path: isKnown
      ? path.map((point) => (point.stageId === target.id ? { ...point, source } : point))
      : [...path, { stageId: target.id, source }],
  };
}
