import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Dict, translate } from '../../../i18n';
import type { RootState } from '../../../store/types';
import { Responsive, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { CardsPager } from '../../../widgets/basics/CardsPager';
import { TouchableRipple } from '../../../widgets/basics/TouchableRipple';
import { WorkoutsCard } from '../../../widgets/workouts/WorkoutsCard';
import { Section } from './Section';
import { openedChallenge, startedInFeed } from './startedChallenges';

const { rh, rw } = Responsive;
const WIDTH = rw(344);

const styles = StyleSheet.create({
  section: { paddingVertical: rh(16), gap: rh(12) },
  title: { paddingHorizontal: rw(16) },
  frame: { width: WIDTH },
  card: { minHeight: rh(162), height: rh(162) },
});

/** The thirty-day challenges that a member has begun. */
export function Active30DayWorkout() {
  const navigation = useNavigation();
  useSelector(({ fwsState }: RootState) => fwsState.currentChallenges);
  useSelector(({ fwsState }: RootState) => fwsState.workoutfeed);
  const started = startedInFeed();
  if (!started.length) return null;
  return (
    <TrivonaView style={styles.section}>
      <TrivonaView style={styles.title}>
        <Section embedded title={translate('challenges.compeleteWorkout')} />
      </TrivonaView>
      <CardsPager cardWidth={WIDTH}>
        {started.map((challenge) => {
          const { card, daysDone } = challenge;
          return (
            <TrivonaView key={card.id} style={styles.frame}>
              <TouchableRipple
                scale={0.2}
                onPress={() => navigation.navigate('Singleworkouts', openedChallenge(challenge))}
              >
                <WorkoutsCard
                  currentChallenges
                  hasProgress
                  image={card.cardImage && Dict.Image(card.cardImage)}
                  SVGIcon={SVG.ChallangesSVG}
                  title={card.title}
                  totalValue={card.totalValue}
                  gran={card.gran}
                  goal={card.totalValue}
                  userValue={daysDone}
                  contentContainerStyle={styles.card}
                />
              </TouchableRipple>
            </TrivonaView>
          );
        })}
      </CardsPager>
    </TrivonaView>
  );
}
