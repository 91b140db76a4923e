/** The widgets of goal tracking. They only draw: values, texts and presses come from the screen around them. */
export { inject, type SharedInputs } from './inject';
export { ProgressOverviewWidget } from './overview/ProgressOverviewWidget';
export { ProgressComment, type ProgressCommentProps } from './ProgressComment';
export { NumericStepper, type NumericStepperProps } from './stepper/NumericStepper';
export { Widget } from './Widget';
