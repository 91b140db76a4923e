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
  /** The space at both ends of the row. By default the item at rest is centred. */
  margin?: number;
  /** The item at rest. A new value scrolls there. */
  index: number;
  /** Called when an item has come to rest in the middle. */
  onSettle: (index: number) => void;
  /** The scale of the other items. */
  inactiveScale?: number;
  /** Follows the scrolling, for animations of the caller: 1.5 is half-way from the second item to the third. */
  place?: Animated.Value;
}

/** A row that always comes to rest at an item. The other items are a little smaller. */
export function SnapCarousel<Item>(props: SnapCarouselProps<Item>) {
  const { data, renderItem, width, itemWidth, index, onSettle, ...rest } = props;
  const { inactiveScale = INACTIVE_SCALE, margin = (width - itemWidth) / 2, ...more } = rest;
  const { place: givenPlace, ...others } = more;
  const scroller = useRef<ScrollView>(null);
  const [place] = useState(() => givenPlace ?? new Animated.Value(index));
  /** The item at which the row rests, or to which it is scrolling. */
  const shown = useRef(index);
  const length = useRef(0);

  /** Only this item and its neighbours are rendered; the others are empty boxes. */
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
      // Lets the arrow keys scroll the row.
      tabIndex={0}
      decelerationRate="fast"
      {...others}
      ref={scroller}
      horizontal
      snapToInterval={itemWidth}
      scrollEventThrottle={16}
      onContentSizeChange={(newLength) => {
        // While the user scrolls, items are drawn that make the row higher. That mustn't throw it back.
        if (newLength !== length.current) show(shown.current, false);
        length.current = newLength;
      }}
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
          // biome-ignore lint/suspicious/noArrayIndexKey: items have no id, and keep their order
          <Animated.View key={position} style={{ flexGrow: 1, width: itemWidth, transform: [{ scale }] }}>
            {Math.abs(position - nearest) <= reach && renderItem({ item, index: position })}
          </Animated.View>
        );
      })}
    </TrivonaScrollView>
  );
}
