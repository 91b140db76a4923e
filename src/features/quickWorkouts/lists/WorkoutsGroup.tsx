/*
 * Shows the workouts of one quick-workout card and opens the one that is pressed. The card arrives
 * in the route's parameters; without it, a page with a way back takes its place. A member's press
 * stores the workout in state and moves on to `SingleWorkout`, while this screen stays mounted
 * beneath. When the end of the workout leads back here with `showCelebrationModal`,
 * `useQuickCelebration` takes the name from that stored workout and drives the modal. While the
 * app is busy, placeholders replace the summary and the list.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { FastWorkout, FastWorkoutCard } from '../../../api/records';
import '../../../helpers/promoteItems';
import { counted, Dict, translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { runtime } from '../../../runtime/values';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { Responsive, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { ShareCelebrationModal } from '../../../widgets/celebration/ShareCelebrationModal';
import { LoadingLogo } from '../../../widgets/placeholders';
import {
  FastWorkoutSummary,
  FastWorkoutsTemplate,
  openQuickWorkoutsInfo,
  SingleWorkoutItem,
} from '../../../widgets/quickWorkouts';
import { QUICK_MINUTES } from '../../../widgets/quickWorkouts/cardRules';
import { shownTitle } from '../../../widgets/quickWorkouts/groupTitles';
import { goBack } from '../../../widgets/screen';
import { tellMembersOnly } from '../../../widgets/tellMembersOnly';
import { MissingPage } from '../MissingPage';
import { useQuickCelebration } from './useQuickCelebration';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  loading: { alignItems: 'center', gap: rh(15) },
  // Room for the tags, which lie over the upper edges of the boxes.
  workouts: { gap: rh(24), paddingTop: rh(24), paddingHorizontal: rw(16) },
});

const Placeholders = () => (
  <TrivonaView style={styles.loading}>
    {[0, 1, 2, 3].map((place) => (
      <LoadingLogo key={place} type="workoutFeed" />
    ))}
  </TrivonaView>
);

/** A clock for times, a runner for repetitions. */
const iconOf = (gran = '') =>
  !/reps/i.test(gran) && gran.includes(':') ? SVG.BlackClock : SVG.SmallRunningMale;

/** The quick workouts of one card. */
export function WorkoutsGroup(props: ScreenProps<'WorkoutsGroup'>) {
  const card = props.route.params?.card;
  // The hooks live in `Group`, so they run only once there is a card and don't sit behind an early
  // return.
  return card ? <Group {...props} card={card} /> : <MissingPage navigation={props.navigation} />;
}

function Group({ card, ...props }: ScreenProps<'WorkoutsGroup'> & { card: Partial<FastWorkoutCard> }) {
  const { navigation, route } = props;
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.busy));
  // The selector ignores the state it is handed and asks `State` instead. `useSelector` still runs
  // it after each store update, and a changed result renders the screen again.
  const didOpeniLink = useSelector(() => State.getDidOpeniLink());
  // Stays undefined until a workout is pressed here. Until then the celebration falls back on
  // `runtime.currentFastWorkout`.
  const [chosen, choose] = useState<FastWorkout>();
  const celebration = useQuickCelebration(props, chosen);

  const open = (workout: FastWorkout) => {
    // Comes before `choose`, so a refused press changes neither the chosen workout nor the route.
    if (!State.isPremiumUser()) return tellMembersOnly();
    choose(workout);
    // Without an entry `SingleWorkout` could show nothing but its missing page, so the press ends
    // here.
    if (!workout.entry) return;
    // Keeps `useQuickCelebration` from taking this for the workout that was opened from the home tab.
    runtime.lastScreen = '';
    // `gran` is the duration that the next screen shows, the same for each workout of the card.
    // `category` decides there whether the workout counts as a day of a challenge.
    navigation.navigate('SingleWorkout', {
      entry: workout.entry,
      card,
      fastWorkoutType: route.params?.type,
      gran: counted(QUICK_MINUTES, 'minute'),
      category: workout.category,
    });
  };
  // The workout's own `gran` picks nothing but the icon: "0:30" has a colon and gets the clock,
  // "12 reps" gets the runner. A card without `items` leaves the list empty.
  return (
    <>
      <ShareCelebrationModal
        visible={celebration.isShown}
        celebrationType="fastworkout"
        workoutName={celebration.workoutName}
        seconds={celebration.seconds}
        workoutGran={celebration.workoutGran}
        earned={route.params?.earned}
        toggle={celebration.close}
      />
      <FastWorkoutsTemplate
        scrollEnabled={!isBusy}
        didLoadImage={!isBusy}
        stickyTitle={shownTitle(card.title)}
        coverImage={card.coverImage && Dict.Image(card.coverImage)}
        showCoverLock={!State.isPremiumUser()}
        onPressBack={() => goBack(navigation)}
      >
        {isBusy ? (
          <Placeholders />
        ) : (
          <>
            <FastWorkoutSummary
              title={shownTitle(card.title)}
              description={card.subtitle}
              value={card.totalValue}
              noun="workout"
              RightIcon={SVG.SmallRunningMale}
              didOpeniLink={didOpeniLink}
              onPressLeftIcon={() => openQuickWorkoutsInfo(navigation)}
            />
            <TrivonaView style={styles.workouts}>
              {card.items
                ?.promoteItems(({ tag }) => tag === 'new', true)
                .map((workout) => (
                  <SingleWorkoutItem
                    key={workout.id}
                    title={workout.name}
                    desc={workout.entry?.desc}
                    tag={workout.tag}
                    SVGIcon={iconOf(workout.gran)}
                    gran={counted(QUICK_MINUTES, 'minute')}
                    actionTitle={translate('show.workouts.text', true)}
                    onPress={() => open(workout)}
                  />
                ))}
            </TrivonaView>
          </>
        )}
      </FastWorkoutsTemplate>
    </>
  );
}
