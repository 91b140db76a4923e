/*
 * Shows the wait for a program as a title, a percentage driven by the clock and a list of steps
 * that depends on the user's focus.
 */
import { type TextKey, translate } from '../../i18n';
import { StepsProgress } from '../../widgets/gauges/StepsProgress';
import { usePassingTime } from '../../widgets/gauges/usePassingTime';

const STRIDES = [4, 6, 7];
const LAST = 99;

const ANALYSIS: TextKey = 'Prepare.Program.Info.Analysis.InProgress';
const CALORIES: TextKey = 'Prepare.Program.Calories.InProgress';
const WORKOUTS: TextKey = 'Prepare.Program.Workouts.InProgress';
const NUTRITION: TextKey = 'Prepare.Program.Nutration.InProgress';
const MISSIONS: TextKey = 'Prepare.Program.Daily.Missions.InProgress';

/**
 * Anything but the two known values, a missing focus included, gets all five steps. `workouts`
 * leaves out calories and nutrition, which makes three; `nutrition` leaves out the workouts, which
 * makes four.
 */
function stepsFor(focus: unknown): TextKey[] {
  if (focus === 'workouts') return [ANALYSIS, WORKOUTS, MISSIONS];
  if (focus === 'nutrition') return [ANALYSIS, CALORIES, NUTRITION, MISSIONS];
  return [ANALYSIS, CALORIES, WORKOUTS, NUTRITION, MISSIONS];
}

/** Ticks off the parts of the program one by one. Runs on time, not on real progress. */
export const PreparationSteps = ({ focus }: { focus: unknown }) => (
  <StepsProgress
    title={translate('Program.Prepare.loading.title')}
    percentage={usePassingTime(STRIDES, LAST, 0)}
    steps={stepsFor(focus)}
  />
);
