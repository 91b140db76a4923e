import type { MetricId } from '../../api/metricIds';

type Listener = (ids: MetricId[]) => void;
const listeners = new Set<Listener>();

/** Calls back whenever the service has taken values of metrics, no matter when they were logged. */
export function onArrival(listener: Listener): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function tellArrival(ids: MetricId[]): void {
  for (const listener of [...listeners]) listener(ids);
}
