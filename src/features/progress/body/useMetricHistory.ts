import { useEffect, useState } from 'react';
import type { BodyMeasure } from '../../../api/metricIds';
import type { MetricValue } from '../../../api/records';
import { roundNumber } from '../../../helpers/numbers';
import { services } from '../../../runtime/services';
import { reportMeasure } from '../../../services/body';
import { getMetricHistory } from '../../../services/metrics';
import { METRIC_CONFIGS } from '../../../services/metrics/catalogue';
import { GENERAL_ERROR, showError, showPopup } from '../../../store/actions/protocol';
import { root } from '../../../store/root';

/**
 * All recorded values of a measure, newest first. `onSaved` is called for each new value that the service has accepted.
 */
export function useMetricHistory(id: BodyMeasure, onSaved: () => void) {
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
      // The user may have left.
      if (!(await reportMeasure(id, entry.value))) return;
    } catch (reason) {
      setAdded((entries) => entries.filter((one) => one !== entry));
      showError(root.dispatch, GENERAL_ERROR)(reason);
      showPopup(root.dispatch)(reason);
      return;
    }
    onSaved();
    const config = METRIC_CONFIGS[id];
    if ('sizeType' in config) services.FacebookManager.event('Sizeslogging', { sizeType: config.sizeType });
  }

  return { isLoaded: loaded !== undefined, entries: [...added, ...(loaded ?? [])], add };
}
