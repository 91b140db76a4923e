/*
 * Draws today's part of a program as a picture with a title and a button, from a `ProgramCard`
 * that was worked out beforehand. `ProgramCardView` wraps the picture in a guard that can lead to
 * the questionnaire, and puts `Day` on it once the card has a kind. `Day` arranges the top row,
 * the title and either the button or the badge for a finished day. The code here keeps no state:
 * presses go out through the callbacks.
 */
import { StyleSheet } from 'react-native';
import { Dict, translate } from '../../../../i18n';
import { device } from '../../../../platform/device';
import { windowSize } from '../../../../platform/window';
import { ExperimentFlags } from '../../../../store/ExperimentFlags';
import {
  CardContainer,
  COLORS,
  ImageWithCaching,
  letters,
  NormalBtn,
  Responsive,
  Shade,
  TrivonaImage,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../../ui';
import { IMAGES } from '../../../../ui/assets/IMAGES';
import { SVG } from '../../../../ui/assets/SVG';
import { FadingButton } from '../../../../ui/wrappers/FadingButton';
import { GuardedView } from '../../../../widgets/GuardedView';
import type { ProgramCard } from './programCard';

const { rh, rw } = Responsive;
const { alignStart } = typography();
/**
 * The title shrinks from 24 to 18 only below this window width; a window of exactly 350 keeps the
 * large one.
 */
const NARROW = 350;
const DARK = COLORS.text.t900;

/**
 * `day` spreads its parts over the full height, and `top` has a fixed height so that the title
 * keeps its place when the top row is empty. The automatic start margins push `tag` and `details`
 * towards the end of the row, also when there is no heading before them.
 */
const styles = StyleSheet.create({
  frame: { height: rh(180), borderRadius: rw(16), backgroundColor: COLORS.gray.g100 },
  shade: { position: 'absolute', inset: 0 },
  day: { flex: 1, justifyContent: 'space-between', padding: rw(16), paddingTop: rh(8) },
  top: { height: rh(45), flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  heading: { flexShrink: 1, ...letters('SemiBold', 14, COLORS.primary.white), ...alignStart },
  tag: {
    marginStart: 'auto',
    paddingHorizontal: rw(10),
    paddingVertical: rh(3),
    borderRadius: rw(12),
    backgroundColor: COLORS.primary.white,
  },
  tagText: letters('SemiBold', 12, DARK),
  details: {
    marginStart: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: rh(30),
    paddingHorizontal: rw(14),
    borderRadius: rw(15),
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
  detailsText: letters('SemiBold', 12, COLORS.primary.white),
  information: { paddingHorizontal: rw(5), borderRadius: 100, backgroundColor: 'rgba(60, 60, 60, 0.6)' },
  title: { ...letters('Bold', 24, COLORS.primary.white), ...alignStart },
  narrowTitle: letters('Bold', 18, COLORS.primary.white),
  tabletGap: { height: rh(14) },
  action: { alignSelf: 'flex-start' },
  button: { paddingVertical: rh(8), paddingHorizontal: rw(16), borderRadius: rw(20) },
  white: { backgroundColor: COLORS.primary.white },
  dark: { color: DARK },
  done: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(8),
    paddingHorizontal: rw(16),
    paddingVertical: rh(8),
    borderRadius: rw(20),
    backgroundColor: '#00A344',
  },
  check: { width: rw(16), height: rw(16) },
  doneText: letters('Bold', 13, COLORS.primary.white),
});

/**
 * Any value of the flag other than 'text' gives the icon. The label for accessibility is set in
 * both cases, because the icon has no text to read out. `information` comes second in the array so
 * that it replaces the padding and the background of `details`.
 */
function DetailsButton({ onPress }: { onPress: () => void }) {
  const isText = ExperimentFlags.workoutDetailsIcon() === 'text';
  return (
    <FadingButton
      accessibilityLabel={translate('TodayWorkoutCard.details')}
      hitSlop={10}
      style={[styles.details, !isText && styles.information]}
      onPress={onPress}
    >
      {isText ? (
        <TrivonaText style={styles.detailsText}>{translate('TodayWorkoutCard.details')}</TrivonaText>
      ) : (
        <SVG.InfoWhite width={rw(20)} height={rw(20)} />
      )}
    </FadingButton>
  );
}

/**
 * Shown only for a free look. A workout gets a fixed heading, other kinds the day and week of the
 * program, with 0 passed on for a missing number.
 */
function FreeHeading({ kind, day, week }: ProgramCard) {
  const heading =
    kind === 'workout'
      ? translate('Landing.TodayPanel.todayWorkout')
      : `${Dict.TranslateDay(day ?? 0)} - ${Dict.TranslateWeek(week ?? 0)}`;
  return (
    <>
      <TrivonaText style={styles.heading}>{heading}</TrivonaText>
      <TrivonaView style={styles.tag}>
        <TrivonaText style={styles.tagText}>{translate('TodayWorkoutCard.freeUserTitle')}</TrivonaText>
      </TrivonaView>
    </>
  );
}

/**
 * Takes the place of the button once the day is done; only the wording differs between a rest day
 * and a training day.
 */
const Done = ({ isRest }: ProgramCard) => (
  <TrivonaView style={styles.done}>
    <TrivonaImage source={IMAGES.checkButton} style={styles.check} />
    <TrivonaText style={styles.doneText}>
      {translate(isRest ? 'Workouts.FollowBTN.buttons.dayDone' : 'Workouts.FollowBTN.buttons.workoutDone')}
    </TrivonaText>
  </TrivonaView>
);

/**
 * Used only if the card brings no title of its own. The end of the program is tested first, so it
 * wins over a rest day.
 */
function usualTitleOf({ isOver, isRest }: ProgramCard): string {
  if (isOver) return translate('workout.program.finished.title', true);
  return translate(isRest ? 'GoalTracking.common.todayIsRestDay' : 'Landing.TodayPanel.todayNutrPlan');
}

/**
 * `onOpen` is given to both the picture and the button. When the day is done the button is gone,
 * but a press on the picture still opens it.
 */
function Day({ card, onOpen, onDetails }: Omit<ProgramCardViewProps, 'onPrepare'>) {
  const { isFreeLook } = card;
  // Only a workout that is neither a rest day nor past the end of the program can be started; for
  // anything else the button offers to show it.
  const isTraining = card.kind === 'workout' && !card.isRest && !card.isOver;
  return (
    // The whole picture can be pressed, but screen readers and keyboards use the button on it.
    <TrivonaPressable accessible={false} focusable={false} style={styles.day} onPress={onOpen}>
      <TrivonaView style={styles.top}>
        {isFreeLook && <FreeHeading {...card} />}
        {card.hasDetails && <DetailsButton onPress={onDetails} />}
      </TrivonaView>
      <TrivonaText
        numberOfLines={2}
        style={[styles.title, windowSize().width < NARROW && styles.narrowTitle]}
      >
        {card.title || usualTitleOf(card)}
      </TrivonaText>
      {device.isTablet && <TrivonaView style={styles.tabletGap} />}
      {card.isDone ? (
        <Done {...card} />
      ) : (
        <NormalBtn
          text={translate(
            isTraining ? 'Landing.TodayPanel.buttons.startWorkout' : 'Landing.TodayPanel.buttons.showNow',
          )}
          btnStyle={styles.action}
          contentContainerStyle={[styles.button, isFreeLook && styles.white]}
          textStyle={isFreeLook && styles.dark}
          fill={isFreeLook ? DARK : undefined}
          onPress={onOpen}
        />
      )}
    </TrivonaPressable>
  );
}

/**
 * `onPrepare` goes to the guard alone, and the remaining callbacks are handed to `Day`, whose
 * props leave it out for that reason.
 */
interface ProgramCardViewProps {
  /**
   * Without a `kind` only the shaded picture is drawn, with no title and no button.
   */
  card: ProgramCard;
  onOpen: () => void;
  /**
   * Can be reached only if the card has `hasDetails`, since the details button is left out
   * otherwise.
   */
  onDetails: () => void;
  /** Opens the questionnaire. */
  onPrepare: () => void;
}

/** Today's part of a program, as a picture with a button. */
export const ProgramCardView = ({ card, onPrepare, ...presses }: ProgramCardViewProps) => (
  <GuardedView
    canUnlock
    guard={card.isGuarded}
    title={translate('TodayWorkoutCard.prepare.title')}
    subtitle={translate('TodayWorkoutCard.prepare.subtitle', true)}
    unlockText={translate('TodayWorkoutCard.prepare.start', true)}
    onUnlock={onPrepare}
  >
    <CardContainer landing={card.isInset} style={styles.frame}>
      <ImageWithCaching background withoutDefault resizeMode="cover" source={card.picture}>
        <Shade colors={['rgba(0, 0, 0, 0.2)', 'rgba(0, 0, 0, 0.7)']} style={styles.shade} />
        {card.kind && <Day card={card} {...presses} />}
      </ImageWithCaching>
    </CardContainer>
  </GuardedView>
);
