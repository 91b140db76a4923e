import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import type { FastWorkoutCard } from '../../api/records';
import { Dict, type Noun } from '../../i18n';
import { State } from '../../store/state';
import { Responsive, TrivonaView } from '../../ui';
import type { IconComponent } from '../../ui/assets';
import { TouchableRipple } from '../basics/TouchableRipple';
import { WorkoutsCard } from '../workouts/WorkoutsCard';
import { FAST_WORKOUTS_TYPES, hasFreeTag, isLocked } from './cardRules';
import { shownTitle } from './groupTitles';

const { rw } = Responsive;

export const CARD_WIDTH = rw(344);

const styles = StyleSheet.create({
  frame: { width: CARD_WIDTH, borderRadius: rw(8), backgroundColor: '#fff' },
  // Depends on the width: on a short phone, `rh` would cut off the head of the person in the picture.
  card: { height: rw(161) },
});

interface FeedCardProps {
  card: FastWorkoutCard;
  /** The card's category. */
  type?: string;
  SVGIcon?: IconComponent;
  hasProgress?: boolean;
  /** Uses the look of a challenge that the user has started. */
  currentChallenges?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: (card: FastWorkoutCard) => void;
}

interface Amount {
  total: number;
  noun: Noun;
  done?: number;
}

/** What a card contains: the days of a challenge, or a number of workouts. */
function amountOf({ id, totalValue }: FastWorkoutCard, type?: string): Amount {
  if (type !== FAST_WORKOUTS_TYPES.CHALLENGES) return { total: totalValue, noun: 'workout' };
  const { days, daysDone } = State.getChallengeProgress(id);
  return { total: days, noun: 'day', done: daysDone };
}

/** A card of the quick-workout feed. Locked cards can be opened too. */
export const FeedCard = memo((props: FeedCardProps) => {
  const { card, type, hasProgress = false } = props;
  const { total, noun, done } = useSelector(() => amountOf(card, type), shallowEqual);
  return (
    <TrivonaView style={[styles.frame, props.style]}>
      <TouchableRipple scale={0.2} onPress={() => props.onPress(card)}>
        <WorkoutsCard
          currentChallenges={props.currentChallenges}
          SVGIcon={props.SVGIcon}
          tag={card.tag}
          totalValue={total}
          noun={noun}
          title={shownTitle(card.title)}
          desc={card.desc}
          image={card.cardImage && Dict.Image(card.cardImage)}
          isLocked={isLocked(card, type)}
          freeTag={hasFreeTag(card, type)}
          itemType={type}
          hasProgress={hasProgress}
          goal={total}
          userValue={done}
          contentContainerStyle={styles.card}
        />
      </TouchableRipple>
    </TrivonaView>
  );
});
