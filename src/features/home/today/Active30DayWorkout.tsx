import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { Responsive, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { CardsPager } from '../../../widgets/basics/CardsPager';
import { FAST_WORKOUTS_TYPES } from '../../../widgets/quickWorkouts/cardRules';
import { CARD_WIDTH, FeedCard } from '../../../widgets/quickWorkouts/FeedCard';
import { splitChallenges } from '../../../widgets/quickWorkouts/orderCards';
import { Section } from './Section';
import { openedChallenge } from './startedChallenges';

const { CHALLENGES } = FAST_WORKOUTS_TYPES;
const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  section: { paddingVertical: rh(16), gap: rh(12) },
  title: { paddingHorizontal: rw(16) },
});

/** The thirty-day challenges that a member has begun, as far as the catalogue has them. */
export function Active30DayWorkout() {
  const navigation = useNavigation();
  useSelector(({ fwsState }: RootState) => fwsState.currentChallenges);
  useSelector(({ fwsState }: RootState) => fwsState.workoutfeed);
  const { started } = splitChallenges(State.getFastWorkoutsByType(CHALLENGES).items ?? []);
  if (!started.length) return null;
  return (
    <TrivonaView style={styles.section}>
      <TrivonaView style={styles.title}>
        <Section embedded title={translate('challenges.compeleteWorkout')} />
      </TrivonaView>
      <CardsPager cardWidth={CARD_WIDTH}>
        {started.map((card) => (
          <FeedCard
            key={card.id}
            currentChallenges
            hasProgress
            card={card}
            type={CHALLENGES}
            SVGIcon={SVG.ChallangesSVG}
            onPress={() => navigation.navigate('Singleworkouts', openedChallenge(card))}
          />
        ))}
      </CardsPager>
    </TrivonaView>
  );
}
