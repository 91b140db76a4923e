import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type ScrollViewProps,
} from 'react-native';
import { direction } from '../../platform/direction';
import { offsetFromStart } from '../scrolling/metrics';
import { TrivonaScrollView } from '../wrappers/TrivonaScrollView';

const INACTIVE_SCALE = 0.9;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

export interface SnapCarouselProps<Item>
  extends Omit<ScrollViewProps, 'children' | 'horizontal' | 'onScroll' | 'onMomentumScrollEnd'> {
  data: readonly Item[];
  renderItem: (info: { item: Item; index: number }) => ReactNode;
  width: number;
  itemWidth: number;
  /** Beside the item at rest; the usual one leaves it in the middle. */
  margin?: number;
  /** The item at rest; a new value moves there. */
  index: number;
  /** Called when an item has come to rest in the middle. */
  onSettle: (index: number) => void;
  /** The size of the items beside the one in the middle. */
  inactiveScale?: number;
  /** For what moves along with the row: 1.5 is half-way from the second item to the third. */
  place?: Animated.Value;
}

/** A row that comes to rest with one item in its place; the others are a little smaller. */
export function SnapCarousel<Item>(props: SnapCarouselProps<Item>) {
  const { data, renderItem, width, itemWidth, index, onSettle, ...rest } = props;
  const { inactiveScale = INACTIVE_SCALE, margin = (width - itemWidth) / 2, ...more } = rest;
  const { place: givenPlace, ...others } = more;
  const scroller = useRef<ScrollView>(null);
  const [place] = useState(() => givenPlace ?? new Animated.Value(index));
  /** Where the row rests, or is on its way to. */
  const shown = useRef(index);

  /** The item whose neighbours are drawn; the others only keep their places. */
  const [nearest, setNearest] = useState(index);
  const reach = Math.ceil(width / itemWidth);

  const placeOf = ({ nativeEvent }: ScrollEvent) => offsetFromStart(nativeEvent) / itemWidth;
  function show(item: number, animated: boolean): void {
    const itemsBefore = direction.isRightToLeft() ? data.length - 1 - item : item;
    scroller.current?.scrollTo({ x: itemsBefore * itemWidth, animated });
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another item moves the row
  useEffect(() => {
    if (shown.current !== index) show(index, true);
    shown.current = index;
  }, [index]);

  function settle(event: ScrollEvent): void {
    const item = Math.min(Math.max(Math.round(placeOf(event)), 0), data.length - 1);
    shown.current = item;
    onSettle(item);
  }

  return (
    <TrivonaScrollView
      // By keyboard, the arrows turn it.
      tabIndex={0}
      decelerationRate="fast"
      {...others}
      ref={scroller}
      horizontal
      snapToInterval={itemWidth}
      scrollEventThrottle={16}
      onContentSizeChange={() => show(shown.current, false)}
      onScroll={(event) => {
        const current = placeOf(event);
        place.setValue(current);
        setNearest(Math.round(current));
      }}
      onMomentumScrollEnd={settle}
      style={[{ width, flexGrow: 0 }, others.style]}
      contentContainerStyle={{ paddingHorizontal: margin }}
    >
      {data.map((item, position) => {
        const scale = place.interpolate({
          inputRange: [position - 1, position, position + 1],
          outputRange: [inactiveScale, 1, inactiveScale],
          extrapolate: 'clamp',
        });
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: items have no name of their own, and stay in place
          <Animated.View key={position} style={{ flexGrow: 1, width: itemWidth, transform: [{ scale }] }}>
            {Math.abs(position - nearest) <= reach && renderItem({ item, index: position })}
          </Animated.View>
        );
      })}
    </TrivonaScrollView>
  );
}
