import { createContext, use } from 'react';
import { ProgressOverviewWidget } from '../overview/ProgressOverviewWidget';
import { GoalRings, type GoalRingsProps } from './GoalRings';
import { useDayValues } from './useDayValues';

const Today = createContext<GoalRingsProps | undefined>(undefined);

function TodaysRings() {
  const today = use(Today);
  return today && <GoalRings {...today} />;
}

/** Never made anew: what changes during the day reaches only the rings, and only while they show. */
const CARD = (
  <ProgressOverviewWidget>
    <TodaysRings />
  </ProgressOverviewWidget>
);

interface GoalTrackingWidgetProps {
  onPressSteps: () => void;
  /** Today's steps and kilometres as last read from the phone's health store. */
  liveSteps?: number;
  liveDistance?: number;
}

/** The home's card of today's progress. */
export function GoalTrackingWidget({
  onPressSteps,
  liveSteps = 0,
  liveDistance = 0,
}: GoalTrackingWidgetProps) {
  const values = useDayValues(liveSteps, liveDistance);
  return <Today value={{ values, onPressSteps }}>{CARD}</Today>;
}
