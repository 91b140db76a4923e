import type { ReactNode } from 'react';
import { AppColors } from '../../../ui';
import { BarChart } from '../../../widgets/charts';
import { type SharedInputs, Widget } from '../../../widgets/tracking';
import { chartDay } from './chartDay';
import { EmptyChart } from './EmptyChart';
import type { Figures } from './figures';
import { WaitingCard } from './WaitingCard';

/** Up to this many bars, there is space for the names of months. */
const FEW = 5;

interface MetricChartProps extends SharedInputs {
  /** What the values are, for screen readers. */
  label: string;
  figures?: Figures;
  /** If true, the user is told how to try again. */
  hasFailed: boolean;
  /** Shown above the chart. */
  children?: ReactNode;
}

/** The days of the period, one bar each. */
export function MetricChart({ label, figures, hasFailed, children, ...shared }: MetricChartProps) {
  if (!figures) return <WaitingCard lines={5} />;
  const { labels, values } = figures.chart;
  return (
    <Widget {...shared}>
      {children}
      {values.some((value) => value > 0) ? (
        <BarChart
          label={label}
          data={{
            labels: labels.map((day) => chartDay(day, labels.length > FEW)),
            datasets: [{ data: values }],
          }}
          themeColor={shared.themeColor ?? AppColors.pumpkinOrange}
        />
      ) : (
        <EmptyChart hasFailed={hasFailed} />
      )}
    </Widget>
  );
}
