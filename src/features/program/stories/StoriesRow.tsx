/*
 * Puts the stories for the current user into a carousel and leaves the look of a slide to the
 * caller. It keeps the list and the current position, so two rows on the same page move
 * independently.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Responsive, SnapCarousel, TrivonaText, TrivonaView } from '../../../ui';
import { parts } from '../page/parts';
import { inOrder } from './inOrder';
import { type Story, storiesForUser } from './stories';

const { rh, scwidth } = Responsive;

/**
 * The margin lies inside the item width of the carousel, which is why `slideWidth` has to include
 * it.
 */
const styles = StyleSheet.create({
  root: { gap: rh(12) },
  title: { paddingHorizontal: 16 },
  slide: { flex: 1, marginEnd: 8 },
});

interface StoriesRowProps {
  title: string;
  showTitle?: boolean;
  /** Width of a slide and the gap after it. */
  slideWidth: number;
  children: (story: Story) => ReactNode;
}

export function StoriesRow({ title, showTitle = true, slideWidth, children }: StoriesRowProps) {
  // Chosen once per mount, so `current` keeps pointing at the same person through later renders.
  const [stories] = useState(() => inOrder(storiesForUser()));
  const [current, setCurrent] = useState(0);
  return (
    <TrivonaView style={styles.root}>
      {showTitle && (
        <TrivonaText accessibilityRole="header" style={[parts.title, styles.title]}>
          {title}
        </TrivonaText>
      )}
      <SnapCarousel
        data={stories}
        width={scwidth}
        itemWidth={slideWidth}
        margin={16}
        inactiveScale={1}
        index={current}
        onSettle={setCurrent}
        renderItem={({ item }) => <TrivonaView style={styles.slide}>{children(item)}</TrivonaView>}
      />
    </TrivonaView>
  );
}
