/*
 * Shows the quick-workout feed as one carousel per section, and asks for a missing feed whenever
 * the screen gains focus. quickSections does the sorting and reads the store by itself;
 * QuickWorkouts decides when to work it out again and when to draw. Section then turns one result
 * into cards, with texts, icon and route chosen by its type.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useDeferredValue, useMemo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import type { FastWorkoutCard } from '../../../api/records';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { getMissingFeed } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { Responsive, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { CardCarousel } from '../../../widgets/quickWorkouts/CardCarousel';
import { FAST_WORKOUTS_TYPES } from '../../../widgets/quickWorkouts/cardRules';
import { WorkoutsCarouselContainer } from '../../../widgets/quickWorkouts/WorkoutsCarouselContainer';
import { type QuickSection, quickSections } from './quickSections';

const styles = StyleSheet.create({ sections: { gap: Responsive.rh(8) } });

function Section({ section: { category, cards } }: { section: QuickSection }) {
  const navigation = useNavigation();
  const { type, alias } = category;
  const isChallenges = type === FAST_WORKOUTS_TYPES.CHALLENGES;
  const open = (card: FastWorkoutCard) => {
    // Without a network the press ends here, so neither the event is sent nor the screen changed.
    if (!State.checkForNetwork()) return;
    // A card without a key is reported with an empty one.
    services.FacebookManager.event('Checkfastworkouts', { type: alias, key: card.key ?? '' });
    // Challenge cards and other cards open different routes but hand over the same parameters.
    navigation.navigate(isChallenges ? 'Singleworkouts' : 'WorkoutsGroup', { card, type });
  };
  return (
    <WorkoutsCarouselContainer
      title={translate(isChallenges ? 'More.workout.challenges.text' : 'Quick.workouts.text')}
      sideAction={translate('More.showAll.text')}
      onPressSeeAll={() => navigation.navigate('DetailedFastWorkouts', { item: category })}
    >
      <CardCarousel
        scrollViewCarousel
        type={type}
        SVGIcon={isChallenges ? SVG.ChallangesSVG : SVG.ClockOutlineSVG}
        data={cards}
        onPress={open}
      />
    </WorkoutsCarouselContainer>
  );
}

/**
 * Kept outside the component so that its identity is stable; an inline function would run again
 * after each render while focused. `void` keeps the result of the dispatch from being returned to
 * the effect as a cleanup.
 */
const loadMissing = () => void root.dispatch(getMissingFeed());

/** The quick workouts: thirty-day challenges, and workouts of ten minutes. */
export function QuickWorkouts({ style }: { style?: StyleProp<ViewStyle> }) {
  // These three values serve only as dependencies of the memo below, since quickSections takes no
  // arguments. If it comes to read another part of the store, that part must be selected here too,
  // or the sections go stale.
  const feed = useSelector(({ fwsState }: RootState) => fwsState.workoutfeed);
  const progress = useSelector(({ fwsState }: RootState) => fwsState.currentChallenges);
  const classes = useSelector(({ liveClassesState }: RootState) => liveClassesState.classes);
  // biome-ignore lint/correctness/useExhaustiveDependencies: they are read from the store
  const sections = useMemo(quickSections, [feed, progress, classes]);
  // Runs on the first focus and on each return, so a feed that failed to load gets another chance.
  useFocusEffect(loadMissing);
  // Rendered after the rest, because these cards are at the end of the screen.
  const isItsTurn = useDeferredValue(true, false);
  // The first render gives false for isItsTurn and draws nothing; a deferred render with true
  // follows. The hooks stand above this return to keep their order.
  if (!sections.length || !isItsTurn) return null;
  return (
    <TrivonaView style={[styles.sections, style]}>
      {sections.map((section) => (
        <Section key={section.category.type} section={section} />
      ))}
    </TrivonaView>
  );
}
