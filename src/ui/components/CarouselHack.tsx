import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { scwidth } from '../Responsive';
import { TrivonaView } from '../wrappers/plain';
import { PageDots } from './PageDots';
import { SnapCarousel, type SnapCarouselProps } from './SnapCarousel';

const WIDTH = scwidth - 32;

const styles = StyleSheet.create({
  root: { alignItems: 'center' },
});

type DrawItem<Item> = (info: { item: Item; index: number }) => ReactNode;

interface CarouselHackProps<Item> {
  data: readonly Item[];
  carouselItem: DrawItem<Item>;
  /** Draws the items of a second carousel, which moves along with the first. */
  carouselItem2?: DrawItem<Item>;
  containerStyle?: StyleProp<ViewStyle>;
  carouselProps?: Partial<SnapCarouselProps<Item>>;
}

/** One list in one or two carousels, with a dot for each item. It starts at the last item. */
export function CarouselHack<Item>(props: CarouselHackProps<Item>) {
  const { data, carouselItem, carouselItem2, containerStyle, carouselProps } = props;
  const [start] = useState(data.length - 1);
  const [active, setActive] = useState(start);
  const shared = { data, width: WIDTH, onSettle: setActive };
  return (
    <TrivonaView style={[styles.root, containerStyle]}>
      <SnapCarousel
        {...shared}
        itemWidth={WIDTH - 90}
        index={start}
        renderItem={carouselItem}
        {...carouselProps}
      />
      {carouselItem2 && (
        <SnapCarousel {...shared} itemWidth={WIDTH} index={active} renderItem={carouselItem2} />
      )}
      <PageDots count={data.length} active={active} />
    </TrivonaView>
  );
}
