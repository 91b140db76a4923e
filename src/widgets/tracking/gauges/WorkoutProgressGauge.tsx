/*
 * Shows a row of three parts: calories, a middle part and minutes. The middle is a circular gauge
 * of done against planned workouts or, for a challenge, the lost weight drawn like the two side
 * figures. The same props object goes to the outer component and on to `Gauge`, each taking what
 * it needs.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { roundIfNeeded } from '../../../helpers/numbers';
import { getIndianNumber, nounAfter, shownNumber, translate } from '../../../i18n';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { type IconComponent, SVG } from '../../../ui/assets';
import { CircularGauge } from '../../gauges';

const { rh, rw } = Responsive;

const ORANGE = '#FF6904';
const ICON = rw(24);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    width: '100%',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingVertical: rh(8),
  },
  column: { flexShrink: 1, alignItems: 'center', gap: rh(2) },
  line: { flexDirection: 'row', alignItems: 'center', gap: rw(4) },
  figure: letters('Bold', 20, AppColors.primaryJetBlack),
  large: letters('Bold', 27, AppColors.primaryJetBlack),
  goal: letters('Bold', 20, AppColors.dimGray),
  label: { ...letters('SemiBold', 13, AppColors.dimGray), textAlign: 'center' },
});

export interface WorkoutProgressGaugeProps {
  /** Done workouts; `goal` is the number of planned ones. */
  value?: number;
  /**
   * Read by `Gauge` alone, as are `value`, `width`, `displayGoal` and `centerText`; for a
   * challenge they have no effect.
   */
  goal?: number;
  /** In reading direction, `calories` are shown before the gauge and `minutes` after it. */
  calories?: number | string;
  minutes?: number | string;
  /**
   * Replaces the label of the calories, as `leftText` does for the minutes.
   */
  rightText?: string;
  centerText?: string;
  leftText?: string;
  width?: number;
  displayGoal?: boolean;
  /** Shows the lost weight in place of the gauge. */
  isChallenges?: boolean;
  /**
   * A gain, given as a negative number, is shown as 0.
   */
  weightLostValue?: number;
}

interface SideFigureProps {
  Icon: IconComponent;
  value?: number | string;
  label: string;
}

/**
 * Takes finished labels, so that the caller can choose between its own text and a noun that fits
 * the number.
 */
const SideFigure = ({ Icon, value, label }: SideFigureProps) => (
  <TrivonaView style={styles.column}>
    <Icon width={ICON} height={ICON} fill={ORANGE} />
    <TrivonaText style={styles.figure}>{shownNumber(value ?? '')}</TrivonaText>
    <TrivonaText style={styles.label}>{label}</TrivonaText>
  </TrivonaView>
);

function Gauge({ value = 0, goal = 0, width, displayGoal = true, centerText }: WorkoutProgressGaugeProps) {
  // The noun has to fit the number it follows: the goal in "1 of 4", but the value where that
  // stands alone.
  const label = centerText ?? nounAfter(displayGoal ? goal : value, 'doneWorkout');
  // With nothing done the progress is 0 without dividing, which also covers 0 of 0. The printed
  // count stops at the goal while the progress handed on does not: 3 of 2 workouts print as 2 of 2
  // with a progress of 150. The label is passed to the gauge as well as printed inside it.
  return (
    <CircularGauge progress={value > 0 ? (100 * value) / goal : 0} value={value} width={width} label={label}>
      <SVG.WorkoutSVG width={ICON} height={ICON} fill={ORANGE} />
      <TrivonaView style={styles.line}>
        <TrivonaText style={styles.large}>{getIndianNumber(Math.min(value, goal))}</TrivonaText>
        {displayGoal && <TrivonaText style={styles.goal}>{translate('count.of')}</TrivonaText>}
        {displayGoal && <TrivonaText style={styles.goal}>{getIndianNumber(goal)}</TrivonaText>}
      </TrivonaView>
      <TrivonaText style={styles.label}>{label}</TrivonaText>
    </CircularGauge>
  );
}

/** Done workouts against the planned ones, between two side figures. */
export const WorkoutProgressGauge = memo((props: WorkoutProgressGaugeProps) => (
  <TrivonaView style={styles.row}>
    <SideFigure
      Icon={SVG.CalSVG}
      value={props.calories}
      label={props.rightText ?? translate('GoalTracking.progress.workout.caloriesGranText')}
    />
    {props.isChallenges ? (
      <SideFigure
        Icon={SVG.WeightLossSVG}
        value={roundIfNeeded(Math.max(props.weightLostValue ?? 0, 0))}
        label={translate('weight.loss.text')}
      />
    ) : (
      <Gauge {...props} />
    )}
    <SideFigure
      Icon={SVG.ClockOutlineSVG}
      value={props.minutes}
      label={props.leftText ?? nounAfter(Number(props.minutes ?? 0), 'minute')}
    />
  </TrivonaView>
));
