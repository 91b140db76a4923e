import type { StepModel } from '../../../helpers/plan/models';

interface SwapButtonProps {
  /** The exercise to swap. */
  model: StepModel;
}

/** Offers the alternatives of an exercise that has any. */
export const SwapButton = (_props: SwapButtonProps) => null;
