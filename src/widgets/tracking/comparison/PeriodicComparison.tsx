/*
 * Lays out a card with a heading, an optional comment and two `PeriodValue` columns, this period
 * and the one before. The raw values go through `changeOf` for the chip in the heading and through
 * `nearnessOf` for the bars, and both take `isDropPositive`, so that chip and bars agree on what
 * is better. Theme colour and period come from the shared inputs, which a surrounding card can
 * hand down.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { PERIODIC_TEXT } from '../../../helpers/periods';
import type { Unit } from '../../../helpers/withUnit';
import { translate } from '../../../i18n';
import { AppColors, letters, type PictureSource, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import type { IconComponent } from '../../../ui/assets';
import { Separator } from '../../basics';
import type { SharedInputs } from '../inject';
import { ProgressComment } from '../ProgressComment';
import { ChangeChip } from './ChangeChip';
import { changeOf, nearnessOf } from './changeOf';
import { PeriodValue } from './PeriodValue';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  card: { gap: rh(12), padding: rw(4) },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: rw(16) },
  heading: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  title: { ...letters('Bold', 16, AppColors.semiBlack), flexShrink: 1, textAlign: 'left' },
  chip: { justifyContent: 'center' },
});

export interface PeriodicComparisonProps extends SharedInputs {
  title?: string;
  SVGIcon: IconComponent;
  comment?: string;
  commentIcon?: PictureSource;
  value?: number;
  /** The value in the period before. */
  prevValue?: number;
  /**
   * Used for the bars alone; the chip compares the two periods with each other, not with the goal.
   */
  goal?: number;
  /** The unit. */
  gran?: Unit;
  /** Less is better, as for a weight. */
  isDropPositive?: boolean;
  progressBarVisible?: boolean;
}

/** A metric in this period beside the one before. */
export const PeriodicComparison = memo((props: PeriodicComparisonProps) => {
  // A missing value becomes 0, which `PeriodValue` shows as not available.
  const { SVGIcon, value = 0, prevValue = 0, goal, gran, themeColor, periodicUnit, isDropPositive } = props;
  // Looked up while rendering; without a period both columns go without a label.
  const labels = periodicUnit && PERIODIC_TEXT()[periodicUnit];
  // Undefined switches the bar off. With a goal of 50, a value of 40 fills it to 80 percent either
  // way, but 80 gives 160, or about 73 if less is better: 100 * 80 / (80 + 30).
  const filled = (amount: number) =>
    props.progressBarVisible ? nearnessOf(amount, goal, isDropPositive) : undefined;
  // The chip needs an earlier value above 0, because `changeOf` divides by it. `Boolean` keeps an
  // empty comment from ending up as a bare string inside a view, where React Native wants text
  // components.
  return (
    <TrivonaView style={styles.card}>
      <TrivonaView style={styles.row}>
        <TrivonaView style={styles.heading}>
          <SVGIcon width={rw(24)} height={rw(24)} fill={themeColor} />
          <TrivonaText style={styles.title}>{props.title ?? translate('text.performance')}</TrivonaText>
        </TrivonaView>
        {prevValue > 0 && (
          <TrivonaView style={styles.chip}>
            <ChangeChip change={changeOf(value, prevValue, isDropPositive)} />
          </TrivonaView>
        )}
      </TrivonaView>
      {Boolean(props.comment) && <ProgressComment title={props.comment} icon={props.commentIcon} />}
      <Separator />
      <TrivonaView style={styles.row}>
        <PeriodValue
          label={labels?.current}
          value={value}
          gran={gran}
          color={themeColor}
          barColor={themeColor}
          percentage={filled(value)}
        />
        <PeriodValue
          label={labels?.previous}
          value={prevValue}
          gran={gran}
          barColor="#b9b9b9"
          percentage={filled(prevValue)}
        />
      </TrivonaView>
    </TrivonaView>
  );
});
