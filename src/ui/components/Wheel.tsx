import { memo, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  type ScrollView,
  StyleSheet,
} from 'react-native';
import { TrivonaScrollView } from '../wrappers/TrivonaScrollView';
import { TrivonaText } from '../wrappers/TrivonaText';
import { letters } from './letters';

export const ROW = 40;
/** Above and below the chosen row. */
const ROWS_BESIDE = 2;
export const WHEEL_HEIGHT = ROW * (2 * ROWS_BESIDE + 1);

const OPACITY = [1, 0.45, 0.2];

const styles = StyleSheet.create({
  wheel: { height: WHEEL_HEIGHT, flexGrow: 0, overscrollBehavior: 'contain' } as object,
  rows: { paddingVertical: ROW * ROWS_BESIDE },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 6 },
  text: { ...letters('SemiBold', 18, 'black'), textAlign: 'center' },
});

interface RowProps {
  label: string;
  /** From the row in the middle. */
  distance: number;
  color: string;
  onPress: () => void;
}

const Row = memo(
  ({ label, distance, color, onPress }: RowProps) => (
    <Pressable focusable={false} accessible={false} style={styles.row} onPress={onPress}>
      <TrivonaText numberOfLines={1} style={[styles.text, { color, opacity: OPACITY[distance] }]}>
        {label}
      </TrivonaText>
    </Pressable>
  ),
  (a, b) => a.label === b.label && a.distance === b.distance && a.color === b.color,
);

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface WheelProps {
  labels: readonly string[];
  index: number;
  color: string;
  /** Called when the wheel comes to rest on another row. */
  onChoose: (index: number) => void;
}

/** One column of a picker: the row that comes to rest in the middle is the chosen one. */
export function Wheel({ labels, index, color, onChoose }: WheelProps) {
  const scroller = useRef<ScrollView>(null);
  const [middle, setMiddle] = useState(index);
  // A phone scrolls there again whenever it changes.
  const [start] = useState({ x: 0, y: index * ROW });
  const latest = useRef({ index, onChoose });
  latest.current = { index, onChoose };

  const rowAt = ({ nativeEvent }: ScrollEvent) =>
    Math.min(Math.max(Math.round(nativeEvent.contentOffset.y / ROW), 0), labels.length - 1);
  const show = (row: number, animated: boolean) => scroller.current?.scrollTo({ y: row * ROW, animated });
  const choose = (row: number) => row !== latest.current.index && latest.current.onChoose(row);

  const isShown = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another length moves the chosen row as well
  useEffect(() => {
    setMiddle(index);
    if (isShown.current) show(index, true);
    isShown.current = true;
  }, [index, labels.length]);

  return (
    <TrivonaScrollView
      ref={scroller}
      nestedScrollEnabled
      snapToInterval={ROW}
      decelerationRate="fast"
      scrollEventThrottle={16}
      contentOffset={start}
      onContentSizeChange={() => show(latest.current.index, false)}
      onScroll={(event) => setMiddle(rowAt(event))}
      onMomentumScrollEnd={(event) => choose(rowAt(event))}
      onScrollEndDrag={(event) => {
        // Let go right on a row: nothing is left to roll.
        if (Math.abs(event.nativeEvent.contentOffset.y - rowAt(event) * ROW) < 1) choose(rowAt(event));
      }}
      style={styles.wheel}
      contentContainerStyle={styles.rows}
    >
      {labels.map((label, row) => (
        <Row
          key={label}
          label={label}
          color={color}
          distance={Math.min(Math.abs(row - middle), ROWS_BESIDE)}
          onPress={() => choose(row)}
        />
      ))}
    </TrivonaScrollView>
  );
}
