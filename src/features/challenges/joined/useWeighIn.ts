import { useEffect, useRef, useState } from 'react';
import { METRIC_IDS } from '../../../api/metricIds';
import type { ChallengeDetails, MetricProgress } from '../../../api/records';
import { services } from '../../../runtime/services';
import { logBody, reportWaitingMeasures } from '../../../services/body';
import { rememberUser } from '../../../store/state/rememberUser';
import { useWhenBack } from '../../../widgets/useWhenBack';
import { isProgressOutdated, lateProgress, loadProgress, outdateProgress } from '../progress';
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
  const isFollowing = useRef(false);

  useEffect(() => {
    let isOpen = true;
    void lateProgress(challenge.id).then((late) => isOpen && late && setProgress(late));
    return () => {
      isOpen = false;
    };
  }, [challenge.id]);

  /** Once the service has a new weight, also says from when on it takes the next one. */
  async function follow(): Promise<void> {
    if (isFollowing.current) return;
    isFollowing.current = true;
    const isSameUser = rememberUser();
    const change = await loadProgress(challenge).catch(() => undefined);
    isFollowing.current = false;
    if (!change || !isSameUser()) return;
    record(true);
    setProgress(change);
    arm();
  }

  async function catchUp(): Promise<void> {
    if (await reportWaitingMeasures().catch(() => false)) outdateProgress(challenge.id);
    if (isProgressOutdated(challenge.id)) await follow();
  }
  useWhenBack(() => void catchUp());

  async function weighIn(weight: number): Promise<void> {
    if (isBusy) return;
    setBusy(true);
    const isSaved = await logBody(METRIC_IDS.WEIGHT, weight, {
      onReported: () => {
        outdateProgress(challenge.id);
        void follow().then(() => setBusy(false));
      },
      onUnreported: () => setBusy(false),
    });
    if (isSaved) return;
    record(false);
    setBusy(false);
  }

  return { progress, isBusy, hasHint, hideHint: hide, weighIn };
}
