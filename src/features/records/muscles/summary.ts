import type { HeatMap } from '../../../api/MetricsEndPoints';
import { counted, fillIn, translate } from '../../../i18n';
import type { MinMaxColors, MuscleColorEntry } from '../../../widgets/bodyMap';

interface Heat {
  muscles: MuscleColorEntry[];
  minMaxColors: MinMaxColors;
}

/** The service's colours in the form that the body map takes. Undefined for an answer without a map. */
export function heatOf({ map, min, low, high, max }: HeatMap = {}): Heat | undefined {
  if (!map) return undefined;
  return {
    muscles: map.map((entry) => ({ ...entry, colors: [entry.color, entry.color] })),
    minMaxColors: { minColor: min, lowColor: low, highColor: high, maxColor: max },
  };
}

/** NaN if a day has no value. Then no sum is shown. */
export const sumMetricRecords = (records: { value?: number | string }[]): number =>
  records.reduce((sum, { value }) => sum + Number(value), 0);

/** Shown while a figure is loading, or if it can't be loaded. */
const UNKNOWN = '--';

const told = (count: number | null | undefined, tell: (count: number) => string): string => {
  if (count == null || Number.isNaN(count)) return UNKNOWN;
  return count > 0 ? tell(count) : translate('performance.none');
};

export const daysText = (days?: number | null): string => told(days, (count) => counted(count, 'day'));

/** "5 h 35 min"; a part of zero is left out. */
export const durationText = (minutes?: number | null): string =>
  told(minutes, (count) => {
    const hours = Math.floor(count / 60);
    const rest = counted(count % 60, 'minute');
    if (hours === 0) return rest;
    if (count % 60 === 0) return counted(hours, 'hour');
    return fillIn(fillIn(translate('performance.duration'), '####', rest), '###', counted(hours, 'hour'));
  });
