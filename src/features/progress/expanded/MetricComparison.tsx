import { comparisonResult } from '../../../services/metrics/catalogue';
import { type IconKey, IMAGES, SVG } from '../../../ui/assets';
import { PeriodicComparison, type PeriodicComparisonProps, Widget } from '../../../widgets/tracking';
import { getHighlightSmartMessage, type HighlightMetric } from '../../../widgets/tracking/messages';
import type { Figures } from './figures';
import { WaitingCard } from './WaitingCard';

interface MetricComparisonProps
  extends Pick<PeriodicComparisonProps, 'title' | 'gran' | 'goal' | 'themeColor' | 'periodicUnit'> {
  /** The metric that the message is about. */
  kind: HighlightMetric;
  icon: IconKey;
  figures?: Figures;
  /** If true, there is no message, since there is nothing to compare. */
  hasFailed: boolean;
  /** True for weight and body fat. */
  isLowerBetter?: boolean;
}

/** Compares the period with the previous one, and shows a message about the result. */
export function MetricComparison(props: MetricComparisonProps) {
  const { kind, title, gran, goal, icon, figures, hasFailed, isLowerBetter, ...shared } = props;
  if (!figures) return <WaitingCard lines={3} />;
  const { value, prevValue } = figures;
  // Two periods with 0 are no steady achievement, and a previous weight of 0 means that there was none.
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
