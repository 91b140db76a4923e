import { useEffect, useState } from 'react';
import { METRIC_IDS, type MetricId } from '../../../api/metricIds';
import type { MetricValue } from '../../../api/records';
import { roundNumber } from '../../../helpers/numbers';
import { services } from '../../../runtime/services';
import { reportMeasure } from '../../../services/body';
import { getMetricHistory } from '../../../services/metrics';
import { GENERAL_ERROR, showError, showPopup } from '../../../store/actions/protocol';
import { root } from '../../../store/root';

const SIZE_TYPES: Partial<Record<MetricId, string>> = {
  [METRIC_IDS.ARM]: 'Arms',
  [METRIC_IDS.WAIST]: 'Waist',
  [METRIC_IDS.THIGH]: 'Hips',
};

/** What was recorded of a measure, newest first. `onSaved` is told of each new value that the service took. */
export function useMetricHistory(id: MetricId, onSaved: () => void) {
  const [loaded, setLoaded] = useState<MetricValue[]>();
  const [added, setAdded] = useState<MetricValue[]>([]);
  useEffect(() => {
    let isOver = false;
    getMetricHistory(id).then(
      (entries) => !isOver && setLoaded(entries),
      () => !isOver && setLoaded([]),
    );
    return () => {
      isOver = true;
    };
  }, [id]);

  async function add(chosen: number): Promise<void> {
    const entry = { value: roundNumber(chosen, 2), date: new Date().toISOString() };
    setAdded((entries) => [entry, ...entries]);
    try {
      await reportMeasure(id, entry.value);
    } catch (reason) {
      setAdded((entries) => entries.filter((one) => one !== entry));
      showError(root.dispatch, GENERAL_ERROR)(reason);
      showPopup(root.dispatch)(reason);
      return;
    }
    onSaved();
    if (SIZE_TYPES[id]) services.FacebookManager.event('Sizeslogging', { sizeType: SIZE_TYPES[id] });
  }

  return { isLoaded: loaded !== undefined, entries: [...added, ...(loaded ?? [])], add };
}
