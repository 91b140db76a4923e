import type { ReactNode } from 'react';
import { percent } from '../../i18n';
import { type CircleStyle, ProgressCircle } from './ProgressCircle';

interface RealProgressCircleProps {
  /** From 0 to 100. */
  percentage?: number;
  style?: CircleStyle;
  /** What is in progress, for screen readers. */
  label?: string;
  formatText?: () => string;
  showsText?: boolean;
  children?: ReactNode;
}

/** A circle that shows the given percentage at once; `VirtualProgressCircle` counts up to it. */
export const RealProgressCircle = ({
  percentage = 0,
  style,
  label,
  formatText = () => percent(percentage),
  showsText = false,
  children,
}: RealProgressCircleProps) => (
  <ProgressCircle
    percentage={percentage}
    style={style}
    label={label}
    text={showsText ? formatText() : undefined}
  >
    {children}
  </ProgressCircle>
);
