import { useEffect } from 'react';
import { METRIC_IDS } from '../../../api/metricIds';
import type { ChallengeDetails, MetricProgress } from '../../../api/records';
import { onArrival } from '../../../services/metrics';
import { getLeaderBoard } from '../../../store/actions';
import { useNewest } from '../../../widgets/useNewest';
import { useWhenBack } from '../../../widgets/useWhenBack';
import { heldProgress, loadProgress } from '../progress';
import { rankRows } from '../ranks/rankRows';

/** The ranking and the user's lost weight. Both are reloaded whenever a new weight has reached the service. */
export function useStanding(challenge: ChallengeDetails, given?: MetricProgress) {
  const { id } = challenge;
  const { answer: ranking, reload: rankAgain } = useNewest(id, async () =>
    rankRows(await getLeaderBoard(id)),
  );
  const { answer: progress, reload: weighAgain } = useNewest(id, () => loadProgress(challenge));

  useEffect(
    () =>
      onArrival((ids) => {
        if (!ids.includes(METRIC_IDS.WEIGHT)) return;
        void rankAgain();
        void weighAgain();
      }),
    [rankAgain, weighAgain],
  );
  useWhenBack(() => {
    // The first ranking may still be loading. It is reloaded on return, because training and meals change it, too.
    if (ranking !== undefined) void rankAgain();
    void weighAgain();
  });

  return { ranking, progress: progress ?? heldProgress(id) ?? given };
}
