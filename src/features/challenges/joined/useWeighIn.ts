import { useEffect, useRef, useState } from 'react';
import { METRIC_IDS } from '../../../api/metricIds';
import type { ChallengeDetails, MetricProgress } from '../../../api/records';
import { services } from '../../../runtime/services';
import { logBody } from '../../../services/body';
import { onArrival } from '../../../services/metrics';
import { rememberUser } from '../../../store/state/rememberUser';
import { useWhenBack } from '../../../widgets/useWhenBack';
import { isProgressOutdated, lateProgress, loadProgress, outdateProgress } from '../progress';
import { useWeightHint } from './useWeightHint';

const record = (status: boolean) => services.FacebookManager.event('challenge_update_info', { status });

/** The user's new weight, and the change that the service makes of it as soon as it has it. */
export function useWeighIn(challenge: ChallengeDetails, given?: MetricProgress) {
  const [progress, setProgress] = useState(given);
  const [isBusy, setBusy] = useState(false);
  const { hasHint, arm, keepArmed, hide } = useWeightHint();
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

  const latest = useRef(follow);
  latest.current = follow;
  useEffect(
    () =>
      onArrival((ids) => {
        if (!ids.includes(METRIC_IDS.WEIGHT)) return;
        outdateProgress(challenge.id);
        void latest.current();
      }),
    [challenge.id],
  );
  useWhenBack(() => {
    if (isProgressOutdated(challenge.id)) void follow();
  });

  async function weighIn(weight: number): Promise<void> {
    if (isBusy) return;
    setBusy(true);
    const isSaved = await logBody(METRIC_IDS.WEIGHT, weight, {
      onReported: () => setBusy(false),
      onUnreported: () => setBusy(false),
    });
    if (isSaved) {
      // The app may be another one by the time the service has it.
      keepArmed();
      return;
    }
    record(false);
    setBusy(false);
  }

  return { progress, isBusy, hasHint, hideHint: hide, weighIn };
}
