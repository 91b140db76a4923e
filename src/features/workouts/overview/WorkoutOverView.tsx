/*
 * Draws the screen of a running workout around the state of useWorkoutOverView. That hook gives
 * the day, the stopwatch ref and the pause and countdown flags; StopWatch fills the ref, and
 * EndWorkout gets the same one. A tapped exercise goes from SectionRows through Sections to
 * openExercise, which starts the player at that place. While the countdown runs, the tour and the
 * video hint wait; its end resets the stopwatch and lets it run.
 */
import { type ComponentProps, useDeferredValue } from 'react';
import { StyleSheet } from 'react-native';
import type { ScheduleEntry } from '../../../api/records';
import { sectionName } from '../../../helpers/plan/sectionName';
import { getSectionsItems } from '../../../helpers/plan/signatures';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { type ItemPlace, titleOf } from '../../../store/state/entries';
import {
  COLORS,
  letters,
  Responsive,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
  useBackKey,
} from '../../../ui';
import { StopWatch } from '../../../widgets/clocks';
import { TOOLTIPS_KEYS } from '../../../widgets/featureParts';
import { BusyScreen } from '../../../widgets/screen';
import { OnBoardingTooltip } from '../../../widgets/tooltips';
import { ScreenTour } from '../../../widgets/tour/ScreenTour';
import { WorkoutOnBoardingTooltip } from '../../../widgets/tour/WorkoutOnBoardingTooltip';
import { SectionRows } from '../list/ExerciseGroupRows';
import { useExercisePopups } from '../list/useExercisePopups';
import { useRedrawOnReturn } from '../list/useRedrawOnReturn';
import { EndWorkout } from './EndWorkout';
import { PauseButton } from './PauseButton';
import { Transition } from './Transition';
import { useVideoHint } from './useVideoHint';
import { useWorkoutOverView } from './useWorkoutOverView';

const { rh, rw } = Responsive;

/**
 * The clock's digits are tabular, all equally wide, so the centered time doesn't shift sideways as
 * it counts.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.primary.white },
  clock: { alignItems: 'center', paddingTop: rh(12), paddingBottom: rh(8), backgroundColor: '#fff' },
  label: letters('Regular', 13, COLORS.text.t500),
  time: { ...letters('Bold', 48, COLORS.text.t900), lineHeight: rh(64), fontVariant: ['tabular-nums'] },
  // Lets the last row be scrolled clear of the button.
  list: { paddingHorizontal: rw(16), paddingBottom: rh(112) },
  section: {
    ...letters('Bold', 14, COLORS.text.t700),
    alignSelf: 'flex-start',
    marginTop: rh(16),
    paddingVertical: rh(4),
    paddingHorizontal: rw(14),
    borderRadius: rh(18),
    overflow: 'hidden',
    backgroundColor: COLORS.gray.g100,
  },
});

/**
 * Leaves out the props that Sections works out for each section itself; the rest are passed on
 * unchanged to every SectionRows.
 */
type SectionsProps = Omit<
  ComponentProps<typeof SectionRows>,
  'part' | 'sectionId' | 'isTourAnchor' | 'onPress'
> & {
  entry: ScheduleEntry;
  isInTour: boolean;
  /**
   * The place must be one within entry, because the step for the player is looked up there.
   */
  openExercise: (place: ItemPlace) => void;
};

function Sections({ entry, isInTour, openExercise, ...row }: SectionsProps) {
  // Swaps in open-ended rounds are written into entry in place, so entry stays the same object and
  // gives React no reason of its own to draw the rows again.
  useRedrawOnReturn();
  // The parts must be the same objects as in entry.sections, since onPress finds a part's section
  // number with indexOf.
  const sections = getSectionsItems(entry);
  // Sections below the end of the screen are drawn a moment later.
  const count = useDeferredValue(sections.length, 1);
  // The first render takes one section and a deferred render the rest: of 4 sections, count is 1
  // and then 4. An empty day gives an empty slice. The tour's anchor is in section 0, so it is
  // there from the first render.
  return sections.slice(0, count).map((part, section) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a day may have a section twice
    <TrivonaView key={section}>
      <TrivonaText accessibilityRole="header" style={styles.section}>
        {sectionName(part)}
      </TrivonaText>
      <SectionRows
        {...row}
        part={part}
        isTourAnchor={isInTour && section === 0}
        onPress={(_, place) => openExercise({ section: entry.sections?.indexOf(part) ?? 0, ...place })}
      />
    </TrivonaView>
  ));
}

/** A running workout: the stopwatch, the exercises, and the ways into the player and out. */
export function WorkoutOverView({ navigation, route: { params } }: ScreenProps<'WorkoutOverView'>) {
  const { activeDay, activeWeek } = params;
  // Once mounted, the hook reaches the stopwatch through its ref, for instance to hold it during
  // the countdown. StopWatch therefore has to be in the first render: with an empty ref those
  // calls do nothing.
  const workout = useWorkoutOverView(params);
  const { entry } = workout;
  // The workout's own entry comes after the spread and so replaces params.entry. This matters
  // because keepSwaps collects the swaps from that same entry; it stores them only if trackWorkout
  // is set.
  const { popups, ...actions } = useExercisePopups({ ...params, entry, onSwap: workout.keepSwaps });
  const hint = useVideoHint();
  // The countdown's modal would cover the hint, so it waits for the end of the transition.
  const isHintShown = hint.isDue && !workout.isTransition;
  const noteTourEnd = () => {
    if (params.isDemoDay) services.FacebookManager.event('finishonboardingworkout');
  };
  // The user can only leave by the player or the close icon.
  useBackKey(() => {
    // On the back key, an open hint counts as seen and doesn't come up again.
    if (isHintShown) hint.finish();
    return true;
  });

  return (
    <BusyScreen
      withoutRightIcon
      disablePadding
      fluidHeader
      useScrollView={false}
      navigation={navigation}
      title={titleOf(entry) || translate('Workouts.title')}
      style={styles.screen}
      headerLeftSide={
        <EndWorkout
          navigation={navigation}
          params={params}
          stopWatch={workout.stopWatch}
          isPaused={workout.isPaused}
        />
      }
    >
      <ScreenTour part="overview" isHeld={workout.isTransition} onEnd={noteTourEnd}>
        <WorkoutOnBoardingTooltip
          withCloseBtn
          placement="bottom"
          tooltipKey={workout.isTransition ? '' : TOOLTIPS_KEYS.STOP_WATCH}
        >
          <TrivonaView style={styles.clock}>
            <TrivonaText style={styles.label}>{translate('workout.overview.duration')}</TrivonaText>
            <StopWatch ref={workout.stopWatch} isSaved={params.trackWorkout} textStyle={styles.time} />
          </TrivonaView>
        </WorkoutOnBoardingTooltip>
        <OnBoardingTooltip
          allowChildInteraction
          isVisible={isHintShown}
          isOnTarget
          placement="top"
          text={translate('workout.overview.seeVideo', true)}
          withCloseBtn={false}
          childrenWrapperStyle={{ flex: 1 }}
          closeOnBackgroundInteraction
          onClose={hint.finish}
          onPressBubble={() => {
            // Marked as seen before the player opens, so the hint is gone when the user comes
            // back.
            hint.finish();
            workout.openFirst();
          }}
        >
          <TrivonaScrollView contentContainerStyle={styles.list}>
            <Sections
              {...actions}
              entry={entry}
              active_day={activeDay}
              active_week={activeWeek}
              isInTour={!workout.isTransition}
              openExercise={workout.openExercise}
            />
          </TrivonaScrollView>
        </OnBoardingTooltip>
      </ScreenTour>
      <PauseButton
        isPaused={workout.isPaused}
        setPause={(isPaused) => {
          // The button lies over the list, where touches would end the hint.
          if (isHintShown) hint.finish();
          // Sets both the stopwatch and the isPaused state from which the button is drawn, so the
          // two stay in step.
          workout.setPause(isPaused);
        }}
      />
      {workout.isTransition && <Transition onComplete={workout.endTransition} />}
      {popups}
    </BusyScreen>
  );
}
