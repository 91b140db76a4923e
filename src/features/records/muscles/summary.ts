import type { HeatMap } from '../../../api/MetricsEndPoints';
import type { MinMaxColors, MuscleColorEntry } from '../../../widgets/bodyMap';

interface Heat {
  muscles: MuscleColorEntry[];
  minMaxColors: MinMaxColors;
}

/** How the body map takes the service's colours; undefined for an answer without a map. */
export function heatOf({ map, min, low, high, max }: HeatMap = {}): Heat | undefined {
  if (!map) return undefined;
  return {
    muscles: map.map((entry) => ({ ...entry, colors: [entry.color, entry.color] })),
    minMaxColors: { minColor: min, lowColor: low, highColor: high, maxColor: max },
  };
}

/** A day without a value makes the sum no number, and then none is shown. */
export const sumMetricRecords = (records: { value?: number | string }[]): number =>
  records.reduce((sum, { value }) => sum + Number(value), 0);

const shown = (count?: number | null) => (count && count > 0 ? count : '--');

/** Each part stands for itself: 120 minutes read 2 and "--". */
export const hoursAndMinutes = (minutes?: number | null) => ({
  hours: shown(minutes && Math.floor(minutes / 60)),
  mins: shown(minutes && minutes % 60),
});

export { shown as countOrNone };
