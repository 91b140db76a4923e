export { BarChart, type BarChartProps } from './BarChart';
export { LineChart, type LineChartProps } from './LineChart';
export type { Series } from './Series';
export { StackChart, type StackChartProps, type StackedData } from './StackChart';
