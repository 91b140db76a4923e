/*
 * Draws the top row of a metric's card: icon and title at the start, and at the end a call to
 * start or a note that data is missing, followed by a chevron. The widget's id picks the icon
 * through `ICONS`, whose keys are also the type of the ids.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { translate } from '../../../i18n';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { type IconKey, SVG } from '../../../ui/assets';
import { Pressing } from '../../../ui/components/Pressing';
import { RowChevron } from './RowChevron';

const { rh, rw } = Responsive;

/**
 * `satisfies` checks each name against the known icons but keeps the literal keys, from which
 * `WidgetId` is made. A new widget therefore begins with an entry here.
 */
const ICONS = {
  bodyWeightWidget: 'PerformaceWeightSVG',
  bodyFatWidget: 'PerformaceBodyFatSVG',
  workoutsWidget: 'OverViewWorkoutsSVG',
  nutrationWidget: 'OverViewNutrationSVG',
  stepsWidget: 'OverViewStepsSVG',
  waterWidget: 'OverViewWaterSVG',
  armMeasureWidget: 'PerformaceArmMeasureSVG',
  waistMeasureWidget: 'PerformaceWaistMeasureSVG',
  thighMeasureWidget: 'PerformaceThighMeasureSVG',
  weightLogging: 'DumbellIcon',
} as const satisfies Record<string, IconKey>;

export type WidgetId = keyof typeof ICONS;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(8),
    minHeight: 44,
  },
  side: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  title: { ...letters('Bold', 15, AppColors.semiBlack), textAlign: 'left' },
  pill: {
    flexShrink: 1,
    paddingVertical: rh(2),
    paddingHorizontal: rw(10),
    borderRadius: rw(12),
    backgroundColor: '#ff6d381a',
  },
  pillText: { ...letters('Bold', 12, AppColors.pumpkinOrange), textAlign: 'center' },
  missing: letters('Regular', 13, AppColors.dimGray),
});

export interface MetricHeaderProps {
  widgetId: WidgetId;
  title?: string;
  /** The colour of the icon. */
  themeColor?: string;
  /**
   * Without it the row is a plain view, for use inside a card that is itself a button.
   */
  onPress?: () => void;
  /** If false, `activateWidgetText` asks the user to start. */
  ProgressStarted?: boolean;
  /**
   * An empty text shows no pill.
   */
  activateWidgetText?: string;
  /**
   * Shows the "no info" text, and takes precedence over the pill.
   */
  isDataNotAvailable?: boolean;
  ProgressContainerStyle?: StyleProp<ViewStyle>;
  /**
   * If omitted, the chevron keeps its own default grey.
   */
  arrowColor?: string;
}

export function MetricHeader(props: MetricHeaderProps) {
  const { widgetId, themeColor, onPress, activateWidgetText, isDataNotAvailable } = props;
  const Icon = SVG[ICONS[widgetId]];
  const Row = onPress ? Pressing : TrivonaView;
  // An omitted `ProgressStarted` counts as not started, so `activateWidgetText` alone is enough to
  // show the pill. `Boolean` keeps an empty text from becoming the result itself, which would then
  // be rendered straight into a view, where React Native allows no bare text.
  const hasPill = !props.ProgressStarted && !isDataNotAvailable && Boolean(activateWidgetText);
  return (
    <Row style={styles.row} onPress={onPress}>
      <TrivonaView style={styles.side}>
        <Icon width={rw(24)} height={rw(24)} fill={themeColor} />
        <TrivonaText style={styles.title}>{props.title}</TrivonaText>
      </TrivonaView>
      <TrivonaView style={styles.side}>
        {hasPill && (
          <TrivonaView style={[styles.pill, props.ProgressContainerStyle]}>
            <TrivonaText style={styles.pillText}>{activateWidgetText}</TrivonaText>
          </TrivonaView>
        )}
        {isDataNotAvailable && (
          <TrivonaText style={styles.missing}>{translate('GoalTracking.common.noInfo')}</TrivonaText>
        )}
        <RowChevron color={props.arrowColor} />
      </TrivonaView>
    </Row>
  );
}
