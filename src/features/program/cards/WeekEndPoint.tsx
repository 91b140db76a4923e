/*
 * Draws one week on a line of weeks as a checkbox: a circle with a label under it and, on request,
 * a segment towards the next point. The selection lives in the parent, which passes it in as flags
 * and hears of each press through onCheck. The component's own state is an animated value that
 * moves the circle sideways when a held week is pressed.
 */
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppColors, letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { useNativeDriver } from '../../../ui/windows/animations';

const { rh, rw } = Responsive;

const GREEN = '#00cc3f';
const GREY = '#e8e8e8';
const POINT = rw(15);
/**
 * Wider than the circle to make room for the label. The negative margin of half this width puts
 * the circle's centre, where the segment starts too, on the position the parent gives.
 */
const WIDTH = rw(80);
const SHAKE_MS = 500;

const styles = StyleSheet.create({
  point: { position: 'absolute', alignItems: 'center', width: WIDTH, marginStart: -WIDTH / 2 },
  pressed: { opacity: 0.7 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: POINT,
    height: POINT,
    borderRadius: POINT / 2,
    backgroundColor: GREY,
  },
  checked: { backgroundColor: GREEN },
  label: { ...letters('SemiBold', 10, AppColors.dimGray), textAlign: 'center' },
  checkedLabel: { color: GREEN },
  segment: {
    position: 'absolute',
    top: (POINT - rh(4)) / 2,
    start: WIDTH / 2,
    height: rh(4),
    backgroundColor: GREEN,
  },
});

interface WeekEndPointProps {
  index: number;
  weekText: string;
  /** Position of the point on the line. */
  style?: StyleProp<ViewStyle>;
  checked: boolean;
  /** The week can't be deselected, and shakes when the user tries to. */
  animatable: boolean;
  /** Draws a line to the next point, `lineLength` long. */
  showProgressLine: boolean;
  lineLength: number;
  onCheck: (index: number) => void;
}

export function WeekEndPoint(props: WeekEndPointProps) {
  const { index, weekText, checked, animatable } = props;
  // The initializer runs once, so every render works with the same animated value.
  const [shake] = useState(() => new Animated.Value(0));
  // Ends a shake that is still running when the point unmounts.
  useEffect(() => () => shake.stopAnimation(), [shake]);

  function press(): void {
    props.onCheck(index);
    // Both flags are needed: with weeks 0 and 2 checked, week 1 lies between them and counts as
    // held, yet it is unchecked and must not shake.
    if (!checked || !animatable) return;
    // Rewinds to the start, so a press during a shake plays it again from the beginning.
    shake.setValue(0);
    Animated.timing(shake, { toValue: 1, duration: SHAKE_MS, useNativeDriver }).start();
  }

  // Both ends map to 0, so the circle rests in place before and after. In between it swings 4 to
  // either side, one step per 100 ms.
  const translateX = shake.interpolate({
    inputRange: [0, 0.2, 0.4, 0.6, 0.8, 1],
    outputRange: [0, -4, 4, -4, 4, 0],
  });
  return (
    <TrivonaPressable
      accessibilityRole="checkbox"
      aria-checked={checked}
      accessibilityLabel={weekText}
      style={({ pressed }) => [styles.point, props.style, pressed && styles.pressed]}
      onPress={press}
    >
      {props.showProgressLine && <TrivonaView style={[styles.segment, { width: props.lineLength }]} />}
      <Animated.View style={[styles.circle, checked && styles.checked, { transform: [{ translateX }] }]}>
        {checked && <SVG.CheckMarkSVG width={rw(9)} height={rw(9)} />}
      </Animated.View>
      <TrivonaText style={[styles.label, checked && styles.checkedLabel]}>{weekText}</TrivonaText>
    </TrivonaPressable>
  );
}
