/*
 * Draws the body as an SVG and turns a touch into the choice of a muscle. The outer view becomes
 * the responder, notes where the finger went down and, on release, divides the position by the
 * scale and looks up the shape with `muscleAt`. Colours, scale and selection come from the picker,
 * and a choice goes back through `onSelectMuscle`. A disabled figure is just the drawing.
 */
import { memo, useMemo, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { translate } from '../../i18n';
import { TrivonaPressable, TrivonaView } from '../../ui';
import { boxOf, muscleAt } from './muscleAt';
import { muscleText } from './muscles';
import type { BodyMapGradient, BodyMapPath } from './types';
import type { useMusclesPickerHooks } from './useMusclesPickerHooks';

/**
 * The space in which the outlines are written, and so the `viewBox`. On screen it is multiplied by
 * the scale: at 0.5 the figure takes 133.5 by 250 points.
 */
const [WIDTH, HEIGHT] = [267, 500];
/** In screen points: how far beside a muscle a touch still counts, and how far a finger may move during it. */
const REACH = 14;

/**
 * As the children let touches through, the outer view is the target, and `locationX` and
 * `locationY` count from the corner of the figure.
 */
const styles = StyleSheet.create({
  // Buttons for screen readers only. Touches are matched with the outlines, see `muscleAt`.
  group: { position: 'absolute', pointerEvents: 'none' },
  drawing: { pointerEvents: 'none' },
});

// Memoized: a new selection only redraws the shapes whose outline changes.
const Shape = memo(Path);

type GradientProps = BodyMapGradient & { from: string; to: string };

/**
 * With `userSpaceOnUse` the ends of the line are coordinates of the drawing, not fractions of the
 * filled shape.
 */
const Gradient = memo(({ from, to, ...line }: GradientProps) => (
  <LinearGradient gradientUnits="userSpaceOnUse" {...line}>
    <Stop offset="0" stopColor={from} />
    <Stop offset="1" stopColor={to} />
  </LinearGradient>
));

/** The largest shape of each muscle, with its size. */
function groupsOf(shapes: readonly BodyMapPath[]) {
  const groups = new Map<string, { shape: BodyMapPath; box: ReturnType<typeof boxOf> }>();
  for (const shape of shapes) {
    // Shapes without a muscle, such as the head, get no button.
    if (shape.muscle_id === null) continue;
    const box = boxOf(shape);
    const known = groups.get(shape.id)?.box;
    // Compares areas: after a box of 20 by 30, one of 25 by 20 changes nothing, as 500 is below
    // 600. With equal areas the first shape stays.
    if (!known || box.width * box.height > known.width * known.height) groups.set(shape.id, { shape, box });
  }
  return [...groups.values()];
}

type Picker = ReturnType<typeof useMusclesPickerHooks>;

function Drawing({ picker }: { picker: Picker }) {
  const { scale, musclesInfo } = picker;
  return (
    <Svg
      width={WIDTH * scale}
      height={HEIGHT * scale}
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
      style={styles.drawing}
    >
      <Defs>
        {musclesInfo.colors.map((line) => (
          <Gradient
            key={line.id}
            {...line}
            id={picker.gradientId(line.id)}
            from={picker.stopColor(line.id)}
            to={picker.endColor(line.id)}
          />
        ))}
      </Defs>
      {musclesInfo.paths.map((shape) => (
        <Shape
          key={shape.fill}
          d={shape.path}
          fill={picker.muscleColor(shape)}
          stroke={picker.strokeColor(shape)}
          strokeWidth={1}
        />
      ))}
    </Svg>
  );
}

/** The drawn body. A touch selects the muscle under it, or one close by. */
export function BodyFigure({ picker, disabled }: { picker: Picker; disabled?: boolean }) {
  const { scale, musclesInfo, selectedMuscles, onSelectMuscle } = picker;
  // A ref, because a new start point must not cause a redraw.
  const start = useRef([0, 0]);
  // Stays above the return for `disabled`, because hooks have to run in the same order on each
  // render.
  const groups = useMemo(() => groupsOf(musclesInfo.paths), [musclesInfo.paths]);
  const size = { width: WIDTH * scale, height: HEIGHT * scale };
  if (disabled) {
    return (
      <TrivonaView style={size}>
        <Drawing picker={picker} />
      </TrivonaView>
    );
  }
  const placeOf = ({ nativeEvent }: GestureResponderEvent) => [nativeEvent.locationX, nativeEvent.locationY];
  const release = (event: GestureResponderEvent) => {
    const [x, y] = placeOf(event);
    // Measured in screen points before the scale is applied, so a slide means the same at any
    // zoom. A finger that moved 40 points picks nothing.
    if (Math.hypot(x - start.current[0], y - start.current[1]) > REACH) return;
    // Position and reach both go into units of the drawing. At scale 0.5 a touch at 58, 62 is
    // looked up at 116, 124 with a reach of 28, which is still 14 points on screen.
    const shape = muscleAt(musclesInfo.paths, x / scale, y / scale, REACH / scale);
    if (shape) onSelectMuscle(shape);
  };
  return (
    <TrivonaView
      testID="bodyFigure"
      accessibilityRole="radiogroup"
      accessibilityLabel={translate('muscle.picker.note', true)}
      style={size}
      onStartShouldSetResponder={() => true}
      onResponderGrant={(event) => {
        start.current = placeOf(event);
      }}
      onResponderRelease={release}
    >
      <Drawing picker={picker} />
      {groups.map(({ shape, box }) => (
        <TrivonaPressable
          key={shape.id}
          accessibilityRole="radio"
          accessibilityLabel={muscleText(shape.id)}
          aria-checked={shape.id === selectedMuscles?.id}
          style={[
            styles.group,
            {
              start: box.left * scale,
              top: box.top * scale,
              width: box.width * scale,
              height: box.height * scale,
            },
          ]}
          onPress={() => onSelectMuscle(shape)}
        />
      ))}
    </TrivonaView>
  );
}
