/*
 * Turns the raw figures of a challenge into what the gauge shows, with zero for whatever is not
 * known yet. The progress is a change in weight, so its sign is reversed: a change of -1.5 is
 * shown as 1.5 lost.
 */
import type { ChallengeDetails, MetricProgress } from '../../../api/records';
import { challengeReminderTime } from '../../../helpers/challenges';
import { nounAfter, translate } from '../../../i18n';
import { WorkoutProgressGauge } from '../../../widgets/tracking';
import { useCalendarDay } from '../../../widgets/useCalendarDay';

interface StandingProps {
  challenge: ChallengeDetails;
  rank?: number;
  progress?: MetricProgress;
}

/** Shows rank, lost weight and remaining days. The gauge was made for workouts, hence its prop names. */
export function Standing({ challenge, rank = 0, progress }: StandingProps) {
  useCalendarDay();
  // A missing period counts as 0 days, and so does an end that has passed: -3 becomes 0. The same
  // number chooses the noun beside it.
  const daysLeft = Math.max(challengeReminderTime(challenge.info?.details?.period) ?? 0, 0);
  return (
    <WorkoutProgressGauge
      isChallenges
      calories={rank}
      rightText={translate('rank.text')}
      weightLostValue={-Number(progress?.data ?? 0)}
      minutes={daysLeft}
      leftText={nounAfter(daysLeft, 'day')}
    />
  );
}
