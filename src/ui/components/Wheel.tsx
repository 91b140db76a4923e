import { memo, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  type ScrollView,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { getIndianNumber } from '../../i18n';
import { TrivonaScrollView } from '../wrappers/TrivonaScrollView';
import { TrivonaText } from '../wrappers/TrivonaText';
import { adjustable } from './adjustable';
import { letters } from './letters';
import { rollingWheels } from './rollingWheels';
import { useNewValue } from './useNewValue';

export const ROW = 40;
/** Rows above and below the chosen one. */
const ROWS_BESIDE = 2;
export const WHEEL_HEIGHT = ROW * (2 * ROWS_BESIDE + 1);

const OPACITY = [1, 0.45, 0.2];
/** Only the rows around the middle are rendered. When the wheel turns, they change in steps of this many. */
const CHUNK = 20;

const styles = StyleSheet.create({
  wheel: { flexGrow: 0, overscrollBehavior: 'contain' } as object,
  row: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 6 },
  text: { ...letters('SemiBold', 18, 'black'), textAlign: 'center' },
});

interface RowProps {
  label: string;
  /** In rows from the one in the middle. */
  distance: number;
  color: string;
  height: number;
  textStyle?: TextStyle;
  onPress: () => void;
}

const Row = memo(
  ({ label, distance, color, height, textStyle, onPress }: RowProps) => (
    <Pressable tabIndex={-1} accessible={false} style={[styles.row, { height }]} onPress={onPress}>
      <TrivonaText numberOfLines={1} style={[styles.text, textStyle, { color, opacity: OPACITY[distance] }]}>
        {getIndianNumber(label)}
      </TrivonaText>
    </Pressable>
  ),
  (a, b) => a.label === b.label && a.distance === b.distance && a.color === b.color,
);

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface WheelProps {
  labels: readonly string[];
  index: number;
  /** What is chosen here, for screen readers. */
  label: string;
  /** Read out after the value by screen readers. */
  unit?: string;
  color: string;
  rowHeight?: number;
  /** How many rows show above and below the chosen one. */
  rowsBeside?: number;
  textStyle?: TextStyle;
  /** Called when the wheel comes to rest on another row. */
  onChoose: (index: number) => void;
}

/** One column of a picker: the row that comes to rest in the middle is the chosen one. */
export function Wheel(props: WheelProps) {
  const {
    labels,
    index,
    label,
    unit = '',
    color,
    rowHeight = ROW,
    rowsBeside = ROWS_BESIDE,
    textStyle,
    onChoose,
  } = props;
  const text = `${labels[index]} ${unit}`.trim();
  const noteNew = useNewValue(text);
  const scroller = useRef<ScrollView>(null);
  const [middle, setMiddle] = useState(index);
  // Constant, since a phone scrolls to `contentOffset` again whenever it changes.
  const [start] = useState({ x: 0, y: index * rowHeight });
  const latest = useRef({ index, middle, onChoose });
  latest.current = { index, middle, onChoose };

  const rowAt = ({ nativeEvent }: ScrollEvent) =>
    Math.min(Math.max(Math.round(nativeEvent.contentOffset.y / rowHeight), 0), labels.length - 1);
  const show = (row: number, animated: boolean) =>
    scroller.current?.scrollTo({ y: row * rowHeight, animated });
  const choose = (row: number) => {
    rollingWheels.delete(settle);
    if (row === latest.current.index) return;
    noteNew();
    latest.current.onChoose(row);
  };
  const [settle] = useState(() => () => choose(latest.current.middle));
  useEffect(() => () => void rollingWheels.delete(settle), [settle]);

  const isShown = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another length moves the chosen row as well
  useEffect(() => {
    setMiddle(index);
    if (isShown.current) show(index, true);
    isShown.current = true;
  }, [index, labels.length]);

  const chunk = Math.floor(middle / CHUNK) * CHUNK;
  const first = Math.max(chunk - CHUNK, 0);
  const drawn = labels.slice(first, chunk + 2 * CHUNK);
  const below = labels.length - first - drawn.length;
  const moves = adjustable((steps) => choose(Math.min(Math.max(index + steps, 0), labels.length - 1)));

  return (
    <View
      {...moves}
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={labels.length - 1}
      aria-valuenow={index}
      aria-valuetext={text}
    >
      <TrivonaScrollView
        tabIndex={-1}
        ref={scroller}
        nestedScrollEnabled
        snapToInterval={rowHeight}
        decelerationRate="fast"
        scrollEventThrottle={16}
        contentOffset={start}
        onContentSizeChange={() => show(latest.current.index, false)}
        onScrollBeginDrag={() => rollingWheels.add(settle)}
        onScroll={(event) => setMiddle(rowAt(event))}
        onMomentumScrollEnd={(event) => choose(rowAt(event))}
        onScrollEndDrag={(event) => {
          // Released exactly on a row, so the wheel won't roll on.
          if (Math.abs(event.nativeEvent.contentOffset.y - rowAt(event) * rowHeight) < 1)
            choose(rowAt(event));
        }}
        style={[styles.wheel, { height: rowHeight * (2 * rowsBeside + 1) }]}
        contentContainerStyle={{ paddingVertical: rowHeight * rowsBeside }}
      >
        <View style={{ height: first * rowHeight }} />
        {drawn.map((label, place) => (
          <Row
            key={label}
            label={label}
            color={color}
            height={rowHeight}
            textStyle={textStyle}
            distance={Math.min(Math.abs(first + place - middle), OPACITY.length - 1)}
            onPress={() => choose(first + place)}
          />
        ))}
        <View style={{ height: below * rowHeight }} />
      </TrivonaScrollView>
    </View>
  );
}
