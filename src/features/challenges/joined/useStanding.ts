import { useEffect } from 'react';
import { METRIC_IDS } from '../../../api/metricIds';
import type { ChallengeDetails, MetricProgress } from '../../../api/records';
import { onArrival } from '../../../services/metrics';
import { getLeaderBoard } from '../../../store/actions';
import { useNewest } from '../../../widgets/useNewest';
import { useWhenBack } from '../../../widgets/useWhenBack';
import { heldProgress, loadProgress } from '../progress';
import { rankRows } from '../ranks/rankRows';

/** The user's place among the members and the lost weight. Both follow each new weight, wherever it was logged. */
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
    // The first one is on its way; later ones also know what was trained and eaten meanwhile.
    if (ranking !== undefined) void rankAgain();
    void weighAgain();
  });

  return { ranking, progress: progress ?? heldProgress(id) ?? given };
}
