/*
 * Builds the workouts tab from the stored catalogue of quick workouts and the live classes.
 * `useFeed` requests both, keeps a copy for display and reloads the classes when the calendar day
 * changes; `WorkoutsFeed` splits the challenges into those begun and the rest, and lays out what
 * there is. Until categories arrive it shows placeholders. A press on a challenge opens its page,
 * and `ClassRating` at the end waits for a class that was watched.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Suspense, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { FastWorkoutCard, FastWorkoutCategory, LiveClass } from '../../../api/records';
import { translate } from '../../../i18n';
import { allowRestarts } from '../../../platform/restart';
import { services } from '../../../runtime/services';
import { getLiveClasses, getWorkoutsFeedCategories } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { Responsive, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { LoadingLogo } from '../../../widgets/placeholders';
import {
  CardCarousel,
  FAST_WORKOUTS_TYPES,
  orderChallenges,
  splitChallenges,
  WorkoutsCarouselContainer,
} from '../../../widgets/quickWorkouts';
import { BusyScreen, HeaderButton, type ScreenNavigation } from '../../../widgets/screen';
import { useCalendarDay } from '../../../widgets/useCalendarDay';
import { LiveClasses } from '../../classes';
import { TodayWorkoutsFeed } from '../../home';
import { ClassRating } from './ClassRating';
import { PrepareWorkouts } from './PrepareWorkouts';

const { rh, rw } = Responsive;
const { CHALLENGES } = FAST_WORKOUTS_TYPES;

const styles = StyleSheet.create({
  screen: { backgroundColor: '#F6F6F6' },
  content: { gap: rh(16), paddingTop: rh(16), paddingBottom: rh(80) },
  program: { paddingHorizontal: rw(16) },
});

/**
 * What is on display, kept apart from the store so that the classes can be hidden while the stored
 * ones are still there.
 */
interface Feed {
  categories: FastWorkoutCategory[];
  sessions: LiveClass[];
}

/** The stored catalogue and classes. Empty until both are there. `sessions` is empty while classes are reloaded. */
function useFeed() {
  const categories = useSelector(({ fwsState }: RootState) => fwsState.workoutfeed);
  const classes = useSelector(({ liveClassesState }: RootState) => liveClassesState.classes);
  const [feed, setFeed] = useState<Feed>({ categories: [], sessions: [] });
  useEffect(() => {
    // Waits for both parts, so the feed doesn't appear piece by piece. If one is missing later,
    // the last feed stays. An empty list of sessions is enough, but an empty catalogue isn't.
    if (categories?.length && classes?.sessions) setFeed({ categories, sessions: classes.sessions });
  }, [categories, classes]);

  const reloadClasses = useCallback(() => {
    // Takes the old classes off the screen at once and leaves the categories. They return when the
    // effect above runs again, on a change of the stored classes or categories.
    setFeed((shown) => ({ ...shown, sessions: [] }));
    root.dispatch(getLiveClasses(true));
  }, []);
  const reload = () => {
    reloadClasses();
    root.dispatch(getWorkoutsFeedCategories(true));
  };
  useEffect(() => {
    root.dispatch(getWorkoutsFeedCategories());
    root.dispatch(getLiveClasses());
  }, []);

  const today = useCalendarDay();
  // Starts as the current day, so the first run of the effect below doesn't load the classes a
  // second time.
  const loadedOn = useRef(today);
  useEffect(() => {
    // When the date passes from the 13th to the 14th with the feed open, the values differ and the
    // classes are loaded anew. Storing the new day afterwards limits this to one reload per
    // change.
    if (loadedOn.current !== today) reloadClasses();
    loadedOn.current = today;
  }, [today, reloadClasses]);
  return { ...feed, reload, reloadClasses };
}

/** Live classes and challenges, below the card of the program. */
export function WorkoutsFeed({ navigation }: { navigation: ScreenNavigation }) {
  const { categories, sessions, reload, reloadClasses } = useFeed();
  // Users who haven't answered the questions get `PrepareWorkouts` as the guarded content.
  const isWithoutProgram = !useSelector(State.hasAnsweredForWorkouts);
  // Redraws when the user's progress changes, which the cards show.
  useSelector(({ fwsState }: RootState) => fwsState.currentChallenges);
  const [isReminded, setReminded] = useState(false);
  // Runs on every focus. The imported function is the same at each render, so it needs no
  // `useCallback`.
  useFocusEffect(allowRestarts);

  const challenges = categories.find(({ type }) => type === CHALLENGES);
  // Before the catalogue is loaded there is no such category, and both lists are empty.
  const { started, others } = splitChallenges(challenges?.items ?? []);
  // With neither classes nor started challenges above it, the list of challenges is laid out
  // vertically. This also holds while classes are being reloaded, if no challenge is started.
  const hasOnlyChallenges = !sessions.length && !started.length;
  // `type` goes into the event only: started challenges report the constant, the others the alias
  // of their category. The page opened gets the type for challenges in both cases.
  const openAs = (type: string) => (card: FastWorkoutCard) => {
    services.FacebookManager.event('Checkfastworkouts', { type, key: card.key ?? '' });
    navigation.navigate('Singleworkouts', { card, type: CHALLENGES });
  };

  return (
    <BusyScreen
      fluidHeader
      disablePadding
      withoutRightIcon
      navigation={navigation}
      title={translate('FastWorkouts.workoutsFeed.screen.title')}
      headerLeftSide={
        <HeaderButton
          icon="HelpIconSVG"
          label="workout.week.help"
          onPress={() =>
            navigation.navigate('Browser', { url: State.getStartUpProperty('faqurl') || undefined })
          }
        />
      }
      style={styles.screen}
      guardScreen={isWithoutProgram}
      gaurdedViewContent={
        <PrepareWorkouts onPrepare={() => navigation.navigate('Wizard', { flow: 'workouts' })} />
      }
      refreshEnabled
      onRefresh={reload}
      success={isReminded}
      messageText={translate('LiveClasses.reminedMe.success')}
      onSuccessFinish={() => setReminded(false)}
    >
      <TrivonaView style={styles.content}>
        {!categories.length && [1, 2, 3, 4].map((place) => <LoadingLogo key={place} type="workoutFeed" />)}
        {categories.length > 0 && (
          <Suspense>
            <TrivonaView style={styles.program}>
              <TodayWorkoutsFeed inLanding="feed" />
            </TrivonaView>
          </Suspense>
        )}
        {sessions.length > 0 && (
          <LiveClasses
            data={sessions}
            navigation={navigation}
            reloadClasses={reloadClasses}
            showSuccess={() => setReminded(true)}
          />
        )}
        {started.length > 0 && (
          <WorkoutsCarouselContainer
            currentChallenges
            title={translate('FastWorkouts.workoutsFeed.screen.currentChallenges')}
          >
            <CardCarousel
              currentChallenges
              progress
              type={CHALLENGES}
              SVGIcon={SVG.ChallangesSVG}
              data={started}
              onPress={openAs(CHALLENGES)}
            />
          </WorkoutsCarouselContainer>
        )}
        {challenges && others.length > 0 && (
          <WorkoutsCarouselContainer
            title={challenges.title}
            sideAction={translate('FastWorkouts.workoutsFeed.screen.seeAll')}
            onPressSeeAll={() => navigation.navigate('DetailedFastWorkouts', { item: challenges })}
          >
            <CardCarousel
              type={CHALLENGES}
              SVGIcon={SVG.ChallangesSVG}
              vertical={hasOnlyChallenges}
              data={orderChallenges(others, !hasOnlyChallenges)}
              onPress={openAs(challenges.alias)}
            />
          </WorkoutsCarouselContainer>
        )}
      </TrivonaView>
      <ClassRating />
    </BusyScreen>
  );
}
