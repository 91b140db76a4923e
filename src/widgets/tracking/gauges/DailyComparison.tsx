/*
 * Draws a row with the present value, an arrow and the goal, optionally followed by a plus button.
 * Both sides are built by the same local helper, so that they differ only in their label and
 * figure. A goal that is not set is replaced by a text and loses its unit. The arrow takes its
 * `reverse` style from the theme context.
 */
import { type ReactNode, use } from 'react';
import { StyleSheet } from 'react-native';
import { roundIfNeeded } from '../../../helpers/numbers';
import type { Unit } from '../../../helpers/withUnit';
import { translate } from '../../../i18n';
import {
  AppColors,
  letters,
  Responsive,
  ThemeContext,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { IMAGES, SVG } from '../../../ui/assets';
import { Figure } from '../Figure';

const { rf, rh, rw } = Responsive;

const ARROW = rw(24);
const PLUS = rw(32);

/**
 * Without the button, `apart` puts margins around the columns. With it, `wide` stretches the row
 * and spaces them by a gap instead.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: rh(8) },
  wide: { width: '100%', justifyContent: 'space-between', gap: rw(8), paddingHorizontal: rw(8) },
  column: { flexShrink: 1 },
  apart: { marginHorizontal: rw(12) },
  label: { ...letters('SemiBold', 15, AppColors.dimGray), textAlign: 'left' },
  smallLabel: { fontSize: rf(13) },
  pressed: { opacity: 0.6 },
  plus: { width: PLUS, height: PLUS },
});

export interface DailyComparisonProps {
  currentIntervalText: string;
  /**
   * Rounded for display, whereas the goal is shown as it was passed.
   */
  CurrentProgress?: number;
  targetIntervalText: string;
  /** 0 counts as not set. */
  goal?: number | string;
  gran?: Unit;
  themeColor?: string;
  withSmallFont?: boolean;
  /** Adds the plus button and stretches the row. */
  withAddButton?: boolean;
  /**
   * Has an effect only together with `withAddButton`, since nothing else in the row can be
   * pressed.
   */
  onPressPlusIcon?: () => void;
}

/** The present value beside the goal. */
export function DailyComparison(props: DailyComparisonProps) {
  const { goal, gran, themeColor, withSmallFont = false, withAddButton = false } = props;
  const { reverse } = use(ThemeContext).common;
  const size = withSmallFont ? 20 : 32;
  // A plain function called during render, not a component: a component defined in here would be a
  // new type at each render, and React would mount its content anew.
  const columnOf = (label: string, figure: ReactNode) => (
    <TrivonaView style={[styles.column, !withAddButton && styles.apart]}>
      <TrivonaText style={[styles.label, withSmallFont && styles.smallLabel]}>{label}</TrivonaText>
      {figure}
    </TrivonaView>
  );
  // `goal ||` catches undefined, 0 and an empty string alike, and the unit is dropped by the same
  // test, so that the text never carries a "kg". The button holds nothing but an image, hence its
  // spoken label, and `hitSlop` widens the area that reacts to a touch.
  return (
    <TrivonaView style={[styles.row, withAddButton && styles.wide]}>
      {columnOf(
        props.currentIntervalText,
        <Figure value={roundIfNeeded(props.CurrentProgress)} gran={gran} size={size} />,
      )}
      <SVG.LongArrowLeft width={ARROW} height={ARROW} fill={AppColors.gray70} style={reverse} />
      {columnOf(
        props.targetIntervalText,
        <Figure
          value={goal || translate('GoalTracking.common.undefined')}
          gran={goal ? gran : undefined}
          size={size}
          granSize={withSmallFont ? 13 : 15}
          color={themeColor}
        />,
      )}
      {withAddButton && (
        <TrivonaPressable
          accessibilityRole="button"
          accessibilityLabel={translate('GoalTracking.common.add', true)}
          hitSlop={rw(8)}
          style={({ pressed }) => pressed && styles.pressed}
          onPress={props.onPressPlusIcon}
        >
          <TrivonaImage source={IMAGES.plusIcon as number} style={styles.plus} />
        </TrivonaPressable>
      )}
    </TrivonaView>
  );
}
