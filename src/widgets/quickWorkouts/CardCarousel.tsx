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

/** `progress` marks the challenges that the user has started: their cards show how far the user is. */
export type CarouselCard = FastWorkoutCard & { progress?: boolean };

interface CardCarouselProps {
  data: CarouselCard[];
  onPress: (card: FastWorkoutCard) => void;
  SVGIcon?: IconComponent;
  /** The category of the cards. */
  type?: string;
  /** Shows the cards below each other. */
  vertical?: boolean;
  /** Shows the cards side by side, one on each page. Wins over `vertical`. */
  scrollViewCarousel?: boolean;
  /** Uses the look of challenges that the user has started. */
  currentChallenges?: boolean;
  /** If set, every card shows how far the user is. */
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

/** Cards of the quick-workout feed. Their locks and labels depend on the user's membership. */
export const CardCarousel = memo((props: CardCarouselProps) => {
  const { data, type, SVGIcon, currentChallenges, onPress } = props;
  const isSnapping = !props.scrollViewCarousel && !props.vertical;
  // Cards of different categories may have the same id, so the position is the key.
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
