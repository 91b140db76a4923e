export { CircularGauge, type CircularGaugeProps } from './CircularGauge';
export { LineGauge, type LineGaugeProps } from './LineGauge';
export { ModalWithProgressCircle, type ModalWithProgressCircleProps } from './ModalWithProgressCircle';
export { PercentageLoader, type PercentageLoaderProps } from './PercentageLoader';
export { ProgressBar, type ProgressBarProps } from './ProgressBar';
