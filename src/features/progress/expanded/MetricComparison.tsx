import { comparisonResult } from '../../../services/metrics/catalogue';
import { type IconKey, IMAGES, SVG } from '../../../ui/assets';
import { PeriodicComparison, type PeriodicComparisonProps, Widget } from '../../../widgets/tracking';
import { getHighlightSmartMessage, type HighlightMetric } from '../../../widgets/tracking/messages';
import type { Figures } from './figures';
import { WaitingCard } from './WaitingCard';

interface MetricComparisonProps
  extends Pick<PeriodicComparisonProps, 'title' | 'gran' | 'goal' | 'themeColor' | 'periodicUnit'> {
  /** What the message speaks of. */
  kind: HighlightMetric;
  icon: IconKey;
  figures?: Figures;
  /** Without figures to compare there is nothing to say about them. */
  hasFailed: boolean;
  /** As for a weight. */
  isLowerBetter?: boolean;
}

/** The period beside the one before, and what to say about it. */
export function MetricComparison(props: MetricComparisonProps) {
  const { kind, title, gran, goal, icon, figures, hasFailed, isLowerBetter, ...shared } = props;
  if (!figures) return <WaitingCard lines={3} />;
  const { value, prevValue } = figures;
  // Two periods without anything are no steady achievement, and nobody weighed 0 before.
  const isComparable = prevValue !== 0 || (value !== 0 && !isLowerBetter);
  const result = isComparable ? comparisonResult(value, prevValue, isLowerBetter) : 'default';
  const comment = getHighlightSmartMessage(kind, prevValue !== 0, result);
  const pictures: Record<string, number> = IMAGES.smartMessages;
  return (
    <Widget {...shared}>
      <PeriodicComparison
        title={title}
        SVGIcon={SVG[icon]}
        comment={hasFailed ? undefined : comment.message}
        commentIcon={comment.icon ? pictures[comment.icon] : undefined}
        value={value}
        prevValue={prevValue}
        goal={goal}
        gran={gran}
        isDropPositive={isLowerBetter}
        progressBarVisible={isLowerBetter || shared.periodicUnit === 'daily'}
      />
    </Widget>
  );
}
