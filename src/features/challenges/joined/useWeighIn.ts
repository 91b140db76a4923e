import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { METRIC_IDS } from '../../../api/metricIds';
import type { ChallengeDetails, MetricProgress } from '../../../api/records';
import { watchConnection } from '../../../platform/network';
import { services } from '../../../runtime/services';
import { rememberUser } from '../../../store/state/rememberUser';
import { logBody, reportWaitingWeight } from '../../../widgets/body';
import { holdProgress, loadProgress } from '../progress';
import { useWeightHint } from './useWeightHint';

const record = (status: boolean) => services.FacebookManager.event('challenge_update_info', { status });

/**
 * The user's new weight, and the change that the service makes of it. What a bad line has held up follows when the line
 * or the user is back.
 */
export function useWeighIn(challenge: ChallengeDetails, given?: MetricProgress) {
  const [progress, setProgress] = useState(given);
  const [isBusy, setBusy] = useState(false);
  const { hasHint, arm, hide } = useWeightHint();
  /** The service has a weight whose change isn't known here yet. */
  const isBehind = useRef(false);

  async function follow(): Promise<void> {
    isBehind.current = true;
    const isSameUser = rememberUser();
    const change = await loadProgress(challenge).catch(() => undefined);
    // Another one may have brought it meanwhile.
    if (!change || !isBehind.current || !isSameUser()) return;
    isBehind.current = false;
    record(true);
    holdProgress(challenge.id, change);
    setProgress(change);
    arm();
  }

  async function catchUp(): Promise<void> {
    const wasWaiting = await reportWaitingWeight().catch(() => false);
    if (wasWaiting || isBehind.current) await follow();
  }
  const latest = useRef(catchUp);
  latest.current = catchUp;
  useFocusEffect(
    useCallback(() => watchConnection((isConnected) => void (isConnected && latest.current())), []),
  );

  async function weighIn(weight: number): Promise<void> {
    if (isBusy) return;
    setBusy(true);
    const isSaved = await logBody(METRIC_IDS.WEIGHT, weight, {
      onReported: () => void follow().then(() => setBusy(false)),
      onUnreported: () => setBusy(false),
    });
    if (isSaved) return;
    record(false);
    setBusy(false);
  }

  return { progress, isBusy, hasHint, hideHint: hide, weighIn };
}
