/** The widgets of goal tracking. They only draw: values, texts and presses come from the screen around them. */

export { ProgressBar } from '../gauges';
export { PeriodicComparison, type PeriodicComparisonProps } from './comparison/PeriodicComparison';
export { DayMessage } from './DayMessage';
export { type DayFigures, useDayFigures } from './dayFigures';
export { DailyComparison, type DailyComparisonProps } from './gauges/DailyComparison';
export { ProgressGoalGear, type ProgressGoalGearProps } from './gauges/ProgressGoalGear';
export { WorkoutProgressGauge, type WorkoutProgressGaugeProps } from './gauges/WorkoutProgressGauge';
export { WorkoutRestDay } from './gauges/WorkoutRestDay';
export { WorkoutsLabel } from './gauges/WorkoutsLabel';
export { inject, type SharedInputs } from './inject';
export { LabeldSwitch } from './LabeldSwitch';
export { MetricRecord } from './MetricRecord';
export type { WidgetId } from './metric/MetricHeader';
export { MetricTargetCard } from './metric/MetricTargetCard';
export { MetricWidget } from './metric/MetricWidget';
export { MetricWidgetContainer } from './metric/MetricWidgetContainer';
export { TipText } from './metric/TipText';
export { ProgressOverviewWidget } from './overview/ProgressOverviewWidget';
export { PeriodicComboBox } from './PeriodicComboBox';
export { ProgressComment, type ProgressCommentProps } from './ProgressComment';
export { ActivateSteps } from './popups/ActivateSteps';
export { GoalChangePopup, type GoalChangePopupProps } from './popups/GoalChangePopup';
export { TimeSpanPopup } from './popups/TimeSpanPopup';
export { NumericStepper, type NumericStepperProps } from './stepper/NumericStepper';
export { WaterProgressBar } from './WaterProgressBar';
export { Widget } from './Widget';
