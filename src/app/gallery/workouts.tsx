/*
 * Draws sample workout widgets for the gallery, most of them straight from constants. WorkoutsPart
 * keeps two pieces of state: the name of the open popup and whether the tour runs. A press on a
 * button stores a name, the name picks a function out of POPUPS, and that function gets a callback
 * which clears the name again. The tour also goes through the store: its start resets the
 * tooltips, its end marks them as dismissed.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ExerciseElement } from '../../api/records';
import { FeedbackModal } from '../../features/workouts/done/FeedbackModal';
import { ScheduleWorkout } from '../../features/workouts/done/ScheduleWorkout';
import { iconOfUserLevel } from '../../helpers/statusIcons';
import { blockLabel, WORKOUT_MODES } from '../../helpers/trainingModes';
import { Dict, outOf } from '../../i18n';
import { resetOnBoardingTooltips, setIsWorkoutTooltipsDismissed } from '../../store/globalActions';
import { root } from '../../store/root';
import { NewResponsive, PopupContainer, TrivonaText, TrivonaView, Window } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { FWCelebrationModal } from '../../widgets/celebration/FWCelebrationModal';
import { getTooltipsCount, getWorkoutOverViewScreenTooltips } from '../../widgets/tour/steps';
import { TooltipContext } from '../../widgets/tour/TooltipProvider';
import { WorkoutOnBoardingTooltip } from '../../widgets/tour/WorkoutOnBoardingTooltip';
import { WorkoutOnboardingStarter } from '../../widgets/tour/WorkoutOnboardingStarter';
import { DaysProgressCircle } from '../../widgets/workouts/DaysProgressCircle';
import { Element } from '../../widgets/workouts/Element';
import { Gran } from '../../widgets/workouts/Gran';
import { KnowMorePopup } from '../../widgets/workouts/KnowMorePopup';
import { ModeChip } from '../../widgets/workouts/ModeChip';
import { VideoPanel } from '../../widgets/workouts/VideoPanel';
import { ModeInfo, WorkoutInfoCarousel } from '../../widgets/workouts/WorkoutInfo';
import { WorkoutMetric } from '../../widgets/workouts/WorkoutMetric';
import { WorkoutPreview } from '../../widgets/workouts/WorkoutPreview';
import { WorkoutReplacesPopup } from '../../widgets/workouts/WorkoutReplacesPopup';
import { WorkoutsCard, type WorkoutsCardProps } from '../../widgets/workouts/WorkoutsCard';
import { Row, Section, Show } from './Section';
import { sample } from './sample';

const { rh, rw } = NewResponsive;

/**
 * The sizes are worked out once, when the module loads, so they don't follow a later change of the
 * window. Panels in a pair share the width through flex and therefore need a height of their own.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: rw(12) },
  panel: { flex: 1, height: rh(160) },
  viewer: { height: rh(560) },
  wide: { height: rh(210) },
  note: { alignSelf: 'flex-start', padding: rw(8), color: '#fff' },
});

/**
 * The same paths that elementOf builds for id 73, so the bare panels and the popups show one
 * exercise.
 */
const CLIP = 'e/73.mp4';
const PICTURE = 'e/73.jpg';

const TRAINER = { id: 9, info: { profile_pic: 'trainers/9.jpg' } };

/**
 * The id alone decides the media: 74 gives e/74.jpg, e/74f.jpg, e/74.mp4, e/74_v.mp4 and
 * e/74f_v.mp4. A new id therefore needs files under these names. The note has a line with ##, one
 * with .. and a plain one, so that a widget gets all three kinds.
 */
const elementOf = (id: number, name: string): ExerciseElement => ({
  id,
  name,
  desc: sample('للرجلين والمؤخرة', 'For legs and glutes'),
  note: sample(
    '##الرجلين بعرض الكتف\n..ننزل ببطء والظهر مفرود\nنطلع والنفس خارج',
    '##Feet shoulder-width apart\n..Go down slowly, back straight\nBreathe out on the way up',
  ),
  pmg: ['Quadriceps'],
  smg: ['Glutes', 'Hamstrings'],
  image: `e/${id}.jpg`,
  image_female: `e/${id}f.jpg`,
  video: `e/${id}.mp4`,
  video_male_v: `e/${id}_v.mp4`,
  video_female_v: `e/${id}f_v.mp4`,
});

/**
 * The replacements differ on purpose in how much they hold: one has a very long name, and one has
 * just pictures, without video, texts or muscles. None has replacements of its own.
 */
const ELEMENT: ExerciseElement = {
  ...elementOf(73, sample('سكوات', 'squat')),
  replaces: [
    elementOf(74, sample('لانجز', 'lunge')),
    elementOf(
      80,
      sample('سكوات بالدمبل لحد الكرسي وطلوع سريع', 'dumbbell squat down to a chair, then fast up'),
    ),
    { id: 1, name: sample('صورة بس', 'picture only'), image: PICTURE, image_female: PICTURE },
    elementOf(89, sample('جسر المؤخرة', 'glute bridge')),
  ],
};

/** As in the player: a touch pauses and covers the screen. */
function PausedByTouch() {
  // The state lives here and not in the panel: the panel gets both the value and its setter, so
  // what it sets comes back to it with the next render.
  const [isCovered, cover] = useState(false);
  return (
    <VideoPanel
      video={CLIP}
      auto_play
      withGradient
      resizeMode="contain"
      displayPauseOverView={isCovered}
      setDisplayPauseOverView={cover}
      style={styles.wide}
    >
      <TrivonaText style={styles.note}>00:30</TrivonaText>
    </VideoPanel>
  );
}

/**
 * A key is at once the label of a button and the way to its popup, so a new entry brings its own
 * button, in the order written here. The values are functions, so no popup is created before it is
 * opened.
 */
const POPUPS: Record<string, (close: () => void) => ReactNode> = {
  // Both choices just close the popup; ELEMENT stays as it is.
  replaces: (close) => (
    <WorkoutReplacesPopup
      replaces={ELEMENT.replaces}
      onChangeWorkoutBtnClick={close}
      onWorkoutReplaceClicked={close}
    />
  ),
  'how to': (close) => <KnowMorePopup visible element={ELEMENT} togglePopup={close} />,
  // The back key, which Window takes, and the preview's own button end in the same close.
  // Replacing does nothing here.
  preview: (close) => (
    <Window isUnderBars motion="none" label="Preview" onBackKey={close}>
      <WorkoutPreview
        item={{ element: ELEMENT, gran: '3x12' }}
        trainer={TRAINER}
        isAllowedDay
        replaceWorkout={() => undefined}
        onPressClose={close}
      />
    </Window>
  ),
  // The params are handed over directly instead of coming from navigation. The payload is kept
  // small: one section with one block of 3 sets, which holds a single empty item.
  viewer: (close) => (
    <PopupContainer show disabledScrollView label="Viewer" togglePopup={close}>
      <TrivonaView style={styles.viewer}>
        <Element
          params={{
            item: { element: ELEMENT, gran: '1.5min', notes: sample('خد نفسك براحتك', 'Take your time') },
            payload: { day: 2, week: 3, sections: [{ items: [{ sets: 3, items: [{}] }] }] },
            sub: { program: { trainer: TRAINER } },
          }}
        />
      </TrivonaView>
    </PopupContainer>
  ),
  // Going on and closing are the same here, since no program follows in the gallery.
  celebration: (close) => (
    <FWCelebrationModal
      fwTitle={sample('خلصت أسبوعك التعريفي!', 'You finished your intro week!')}
      fwSubtitle={sample('برنامجك الخاص بيبدأ دلوقتي', 'Your own program starts now')}
      rightGranName={sample('المدة', 'Duration')}
      rightValue={sample('٧ أيام', '7 days')}
      leftGranName={sample('الشدة', 'Intensity')}
      leftValue={sample('مبتدئ', 'Beginner')}
      onCloseCelebrationPopup={close}
      continue={close}
    />
  ),
  'next workout': (close) => <ScheduleWorkout onPress={close} />,
  // The flag can stay true: the modal is mounted only while its name is open, and closing unmounts
  // it.
  feedback: (close) => <FeedbackModal show onClose={close} />,
  mode: (close) => (
    <PopupContainer show withCorner maxHeight="85%" label="EMOM" togglePopup={close}>
      <ModeInfo mode="emom" />
    </PopupContainer>
  ),
  // The keys come from WORKOUT_MODES itself, so a mode added there turns up here without a change.
  modes: (close) => (
    <PopupContainer show withCorner maxHeight="90%" label="Modes" togglePopup={close}>
      <WorkoutInfoCarousel workoutModesKeys={Object.keys(WORKOUT_MODES)} />
    </PopupContainer>
  ),
};

/** The tour of the workout overview. Guests, as in the gallery, never see it in the app. */
function TourPart({ onEnd }: { onEnd: () => void }) {
  // Starts at 0 for each tour, since this part is unmounted when a tour ends.
  const [index, setIndex] = useState(0);
  const steps = getWorkoutOverViewScreenTooltips();
  // Past the last step there is no entry, and the tour ends. With three steps, index 2 looks for
  // steps[3], finds nothing and calls onEnd.
  const next = () => (steps[index + 1] ? setIndex(index + 1) : onEnd());
  // The count carries on from a longer tour: index 0 is given as step 4, index 1 as step 5, out of
  // the number for the whole tour.
  const stepsText = outOf(index + 4, getTooltipsCount());
  // All steps are mounted together, each with its own key; the context tells them which one is
  // current. Closing and dismissing both end the tour.
  return (
    <TooltipContext
      value={{ currentTooltip: steps[index], stepsText, next, onClose: onEnd, onDismiss: onEnd }}
    >
      {steps.map(({ key }) => (
        <WorkoutOnBoardingTooltip key={key} withCloseBtn tooltipKey={key} placement="bottom">
          <TrivonaText>{key}</TrivonaText>
        </WorkoutOnBoardingTooltip>
      ))}
    </TooltipContext>
  );
}

const CARD: WorkoutsCardProps = {
  image: Dict.Image('cards/squat_f.jpg'),
  title: sample('السكوات', 'Squats'),
  desc: sample('أرجل قوية في شهر', 'Strong legs in a month'),
  SVGIcon: SVG.ChallangesSVG,
  totalValue: 30,
  noun: 'day',
};

/**
 * Keys after the spread win over those of CARD. That is how the fourth card loses its picture and
 * is left with an icon.
 */
const CARDS: WorkoutsCardProps[] = [
  { ...CARD, tag: 'new', isLocked: true },
  { ...CARD, tag: 'new', freeTag: true },
  { ...CARD, hasProgress: true, userValue: 7, goal: 30 },
  { ...CARD, itemType: 'noequipment', image: undefined, SVGIcon: SVG.ClockOutlineSVG },
  { ...CARD, currentChallenges: true, hasProgress: true, userValue: 7, goal: 30 },
];

export function WorkoutsPart() {
  // Undefined means that no popup is open. As there is one name, opening a second popup would
  // replace the first.
  const [open, setOpen] = useState<string>();
  const [isTouring, setTouring] = useState(false);
  // The reset has to come before the tour is shown, because the end of an earlier tour has left
  // its dismissal in the store.
  const startTour = () => {
    root.dispatch(resetOnBoardingTooltips());
    setTouring(true);
  };
  // Reached by three ways: the step after the last one, the close button and a dismissal.
  const endTour = () => {
    setTouring(false);
    root.dispatch(setIsWorkoutTooltipsDismissed(true));
  };
  // The entry of POPUPS is called as a plain function, not rendered as a component, so it must not
  // use hooks itself: they would count as hooks of this component and come and go with the popup.
  // The four small panels cover video with picture, picture alone, video alone and neither.
  return (
    <>
      <Row>
        {Object.keys(POPUPS).map((name) => (
          <Show key={name} name={name} onPress={() => setOpen(name)} />
        ))}
        <Show name="tour" onPress={startTour} />
      </Row>
      {open && POPUPS[open](() => setOpen(undefined))}
      {isTouring && (
        <Section title="Tour">
          <TourPart onEnd={endTour} />
        </Section>
      )}
      <WorkoutOnboardingStarter />
      <Section title="VideoPanel">
        <PausedByTouch />
        <TrivonaView style={styles.pair}>
          <VideoPanel
            video={CLIP}
            thumb={PICTURE}
            init_state={1}
            borderRadius={rw(16)}
            style={styles.panel}
          />
          <VideoPanel thumb={PICTURE} borderRadius={rw(16)} style={styles.panel} />
        </TrivonaView>
        <TrivonaView style={styles.pair}>
          <VideoPanel
            video="e/73_v.mp4"
            auto_play
            resizeMode="cover"
            borderRadius={rw(16)}
            style={styles.panel}
          />
          <VideoPanel borderRadius={rw(16)} style={styles.panel} />
        </TrivonaView>
      </Section>
      <Section title="WorkoutsCard">
        {CARDS.map((card, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
          <WorkoutsCard key={place} {...card} />
        ))}
      </Section>
      <Section title="Gran">
        {['3x12', '15', '100 gm', '1 pill', '0:45'].map((value) => (
          <Gran key={value} value={value} />
        ))}
      </Section>
      <Section title="WorkoutMetric, DaysProgressCircle">
        <Row>
          <WorkoutMetric SVGIcon={SVG.ClockOutlineSVG} text="12:30" />
          <WorkoutMetric Img={iconOfUserLevel(2)} text={sample('متوسط', 'Average')} />
          <DaysProgressCircle progress={2} numberOfDays={4} size={44} thickness={3} />
        </Row>
      </Section>
      <Section title="ModeChip, blockLabel">
        {(['superset', 'emom', 'tabata', 'circuit'] as const).map((mode) => (
          <Row key={mode}>
            <TrivonaText>{blockLabel({ mode, sets: 3, rep: 2, duration: '10:00' })}</TrivonaText>
            <ModeChip mode={mode} />
          </Row>
        ))}
      </Section>
    </>
  );
}
