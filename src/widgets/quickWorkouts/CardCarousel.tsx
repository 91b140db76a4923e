import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { FastWorkoutCard } from '../../api/records';
import { device } from '../../platform/device';
import { direction } from '../../platform/direction';
import { Responsive, SnapCarousel, TrivonaView } from '../../ui';
import type { IconComponent } from '../../ui/assets';
import { CardsPager } from '../basics/CardsPager';
import { CARD_WIDTH, FeedCard } from './FeedCard';

const { rh, rw, scwidth } = Responsive;
const BESIDE = 45;

const styles = StyleSheet.create({
  list: { alignItems: 'center', gap: rh(12), paddingHorizontal: rw(16) },
  snapping: { width: '100%' },
});

/** The challenges that the user has begun are marked: their cards show how far he is. */
export type CarouselCard = FastWorkoutCard & { progress?: boolean };

interface CardCarouselProps {
  data: CarouselCard[];
  onPress: (card: FastWorkoutCard) => void;
  SVGIcon?: IconComponent;
  /** The category of the cards. */
  type?: string;
  /** One under the other. */
  vertical?: boolean;
  /** Side by side, one page each; wins over `vertical`. */
  scrollViewCarousel?: boolean;
  /** The form for challenges that were begun. */
  currentChallenges?: boolean;
  /** With it, every card shows how far the user is. */
  progress?: unknown;
}

// On Android a row from right to left begins at its last card.
const firstIndex = (count: number): number =>
  device.platform === 'android' && direction.isRightToLeft() ? Math.max(count - 1, 0) : 0;

function Snapping({
  data,
  render,
}: {
  data: CarouselCard[];
  render: (card: CarouselCard) => React.ReactNode;
}) {
  const [index, setIndex] = useState(() => firstIndex(data.length));
  return (
    <SnapCarousel
      data={data}
      width={scwidth}
      itemWidth={scwidth - BESIDE}
      inactiveScale={0.9666666}
      index={Math.min(index, Math.max(data.length - 1, 0))}
      onSettle={setIndex}
      renderItem={({ item }) => render(item)}
    />
  );
}

/** Cards of the quick-workout feed, with the locks and marks that the user's membership brings. */
export const CardCarousel = memo((props: CardCarouselProps) => {
  const { data, type, SVGIcon, currentChallenges, onPress } = props;
  const isSnapping = !props.scrollViewCarousel && !props.vertical;
  // Cards of two categories share their ids: only the place names a card.
  const render = (card: CarouselCard, position?: number) => (
    <FeedCard
      key={position}
      card={card}
      type={type}
      SVGIcon={SVGIcon}
      currentChallenges={currentChallenges}
      hasProgress={Boolean(props.progress || card.progress)}
      style={isSnapping && styles.snapping}
      onPress={onPress}
    />
  );
  if (isSnapping) return <Snapping data={data} render={render} />;
  const cards = data.map(render);
  return props.scrollViewCarousel ? (
    <CardsPager cardWidth={CARD_WIDTH}>{cards}</CardsPager>
  ) : (
    <TrivonaView style={styles.list}>{cards}</TrivonaView>
  );
});
