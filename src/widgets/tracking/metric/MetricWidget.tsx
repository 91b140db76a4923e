/*
 * Draws a metric's card for the day: header, current figure, progress bar with a cup, and the goal
 * in words. `MetricWidget` makes the card pressable and splits its props: the reading goes to
 * `DayProgress`, the rest to the container, which draws the header and leaves the reading out when
 * minimized.
 */
import { memo } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { roundIfNeeded } from '../../../helpers/numbers';
import { type Unit, withUnit } from '../../../helpers/withUnit';
import { translate } from '../../../i18n';
import { windowSize } from '../../../platform/window';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets';
import { ProgressBar } from '../../gauges';
import { Figure } from '../Figure';
import type { SharedInputs } from '../inject';
import type { MetricHeaderProps } from './MetricHeader';
import { MetricWidgetContainer } from './MetricWidgetContainer';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  content: { gap: rh(4), paddingBottom: rh(4) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  bar: { flexShrink: 1 },
  goal: { ...letters('Regular', 13, AppColors.dimGray), textAlign: 'left' },
});

interface Reading {
  value?: number | string;
  goal?: number;
  /** The unit. */
  gran?: Unit;
}

/**
 * `MetricWidget` passes no `themeColor` here: the container sets it on its children. The defaults
 * make a missing reading show as 0 of 0.
 */
function DayProgress({ value = 0, goal = 0, gran, themeColor }: Reading & SharedInputs) {
  // The value may be a text, but the bar and the comparison need a number.
  const amount = Number(value);
  // The first condition is for a goal of 0 or none, where 0 >= 0 would colour the cup before
  // anything is done. With such a goal, any amount above 0 counts as reached.
  const isReached = amount > 0 && amount >= goal;
  return (
    <TrivonaView style={styles.content}>
      <Figure value={roundIfNeeded(value)} gran={gran} />
      <TrivonaView style={styles.row}>
        <ProgressBar
          value={amount}
          goal={goal}
          color={themeColor}
          width={windowSize().width - rw(64) - rw(16)}
          style={styles.bar}
        />
        <SVG.MetricWidgetCup width={rw(20)} height={rw(20)} fill={isReached ? themeColor : '#ccc'} />
      </TrivonaView>
      <TrivonaText style={styles.goal}>
        {`${translate('GoalTracking.common.theGoal')}: ${withUnit(roundIfNeeded(goal), gran)}`}
      </TrivonaText>
    </TrivonaView>
  );
}

/**
 * The header's other props, such as `isDataNotAvailable` and `arrowColor`, can't be set through
 * this card.
 */
type HeaderInputs = Pick<
  MetricHeaderProps,
  'title' | 'widgetId' | 'themeColor' | 'onPress' | 'ProgressStarted' | 'activateWidgetText'
>;

/**
 * `memo` compares these props one by one, so an `onPress` created anew at each render makes the
 * card be drawn again each time.
 */
interface MetricWidgetProps extends Reading, HeaderInputs {
  isMinimized?: boolean;
}

/** Today's value of a metric against its goal. */
export const MetricWidget = memo(({ value, goal, gran, onPress, ...card }: MetricWidgetProps) => (
  // The whole card is one button. The header gets no `onPress`, because buttons can't be nested.
  <TouchableOpacity
    accessibilityRole={onPress && 'button'}
    disabled={!onPress}
    activeOpacity={0.8}
    onPress={onPress}
  >
    <MetricWidgetContainer {...card}>
      <DayProgress value={value} goal={goal} gran={gran} />
    </MetricWidgetContainer>
  </TouchableOpacity>
));
