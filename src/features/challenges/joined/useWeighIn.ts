import { useEffect, useRef, useState } from 'react';
import { METRIC_IDS } from '../../../api/metricIds';
import { services } from '../../../runtime/services';
import { logBody } from '../../../services/body';
import { onArrival } from '../../../services/metrics';

const record = (status: boolean) => services.FacebookManager.event('challenge_update_info', { status });

export function useWeighIn() {
  const [isBusy, setBusy] = useState(false);
  /** Whether a weight that was logged here still has to reach the metrics service. */
  const isAwaited = useRef(false);

  useEffect(
    () =>
      onArrival((ids) => {
        if (!isAwaited.current || !ids.includes(METRIC_IDS.WEIGHT)) return;
        isAwaited.current = false;
        record(true);
      }),
    [],
  );

  async function weighIn(weight: number): Promise<void> {
    if (isBusy) return;
    setBusy(true);
    isAwaited.current = true;
    const end = () => setBusy(false);
    if (await logBody(METRIC_IDS.WEIGHT, weight, { onReported: end, onUnreported: end })) return;
    isAwaited.current = false;
    record(false);
    end();
  }

  return { isBusy, weighIn };
}
