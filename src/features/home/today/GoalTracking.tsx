import { GoalTrackingWidget } from '../../../widgets/tracking/home/GoalTrackingWidget';
import { useLiveSteps } from '../useLiveSteps';

/** Today's progress. Only this card is drawn anew with each step. */
export const GoalTracking = ({ onPressSteps }: { onPressSteps: () => void }) => (
  <GoalTrackingWidget {...useLiveSteps()} onPressSteps={onPressSteps} />
);
