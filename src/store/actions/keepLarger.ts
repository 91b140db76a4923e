import type { ChartData, MetricValue } from '../../api/records';

type Kept = Partial<MetricValue & ChartData>;

const isRecord = (value: unknown): value is Kept => typeof value === 'object' && value !== null;

/** Whether the stored series has more days, or a larger value on the last day. */
function isAhead(stored: Kept, next: Kept): boolean {
  const [days, newDays] = [stored.labels?.length ?? 0, next.labels?.length ?? 0];
  const [last, newLast] = [stored.values?.at(-1) ?? 0, next.values?.at(-1) ?? 0];
  return newDays < days || (newDays === days && newLast < last);
}

/** Changes `values` in place: a stored value that is larger stays, and so does a stored series that is ahead. */
export function keepLarger(values: Record<string, unknown>, storedValues: Record<string, unknown>): void {
  for (const [name, next] of Object.entries(values)) {
    const stored = storedValues[name];
    if (!isRecord(stored) || !isRecord(next)) continue;
    if (stored.value && Number(next.value) < Number(stored.value)) next.value = stored.value;
    if (stored.labels && isAhead(stored, next)) {
      next.values = stored.values;
      next.labels = stored.labels;
    }
  }
}
