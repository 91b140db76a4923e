import { createContext, use } from 'react';
import { useDayFigures } from '../dayFigures';
import { ProgressOverviewWidget } from '../overview/ProgressOverviewWidget';
import { GoalRings, type GoalRingsProps } from './GoalRings';

const Today = createContext<GoalRingsProps | undefined>(undefined);

function TodaysRings() {
  const today = use(Today);
  return today && <GoalRings {...today} />;
}

/** Created only once: new values only redraw the rings, and only while they are shown. */
const CARD = (
  <ProgressOverviewWidget>
    <TodaysRings />
  </ProgressOverviewWidget>
);

/** The home's card of today's progress. */
export const GoalTrackingWidget = ({ onPressSteps }: Pick<GoalRingsProps, 'onPressSteps'>) => (
  <Today value={{ values: useDayFigures(), onPressSteps }}>{CARD}</Today>
);
