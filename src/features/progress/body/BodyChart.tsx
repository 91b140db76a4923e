import type { ChartData } from '../../../api/records';
import { useWindowSize } from '../../../platform/window';
import { AppColors } from '../../../ui';
import { LineChart } from '../../../widgets/charts';
import type { SharedInputs } from '../../../widgets/tracking';
import { chartDay } from '../expanded/chartDay';
import { EmptyChart } from '../expanded/EmptyChart';

/** The side margins of screen and card together. */
const MARGIN = 50;

interface BodyChartProps extends SharedInputs {
  /** What the values are, for screen readers. */
  label: string;
  chart?: ChartData;
  /** The values couldn't be loaded. By default true if there is no chart. */
  hasFailed?: boolean;
}

/** How a weight or a body fat has developed. */
export function BodyChart(props: BodyChartProps) {
  const { label, chart, hasFailed = !chart, themeColor } = props;
  const chartWidth = useWindowSize().width - MARGIN;
  if (!chart?.values.length) return <EmptyChart hasFailed={hasFailed} />;
  return (
    <LineChart
      label={label}
      data={{
        labels: chart.labels.map((day) => chartDay(day, false)),
        datasets: [{ data: chart.values }],
      }}
      themeColor={themeColor ?? AppColors.pumpkinOrange}
      chartWidth={chartWidth}
    />
  );
}
