import { PERIODIC_TEXT } from '../../../helpers/periods';
import type { Unit } from '../../../helpers/withUnit';
import { type TextKey, translate } from '../../../i18n';
import { windowSize } from '../../../platform/window';
import { DailyComparison } from '../../../widgets/tracking';

const NARROW = 400;

interface DayAndGoalProps {
  value: number;
  goal: number;
  goalText: TextKey;
  gran: Unit;
  themeColor?: string;
}

export const DayAndGoal = ({ value, goalText, ...shared }: DayAndGoalProps) => (
  <DailyComparison
    {...shared}
    currentIntervalText={PERIODIC_TEXT().daily?.current ?? ''}
    CurrentProgress={value}
    targetIntervalText={translate(goalText)}
    withSmallFont={windowSize().width < NARROW}
  />
);
