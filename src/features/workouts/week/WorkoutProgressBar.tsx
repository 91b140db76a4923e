/*
 * Shows how far the user is in the current phase: its name, the week count, a filled bar with a
 * percentage badge and, at 100, a banner. `phaseProgress` turns the props into these values, and
 * the rest follows from them. The banner also depends on a flag in the store, which its close
 * button sets, so it stays closed when the bar is mounted again while the flag is set.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { fillIn, percent, shownNumber, translate } from '../../../i18n';
import { closeWorkoutProgressSuccessCelebrationBanner } from '../../../store/globalActions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { AppColors, COLORS, DirectedText, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { phaseProgress } from './phaseProgress';
import { SuccessCelebration } from './SuccessCelebration';

const { rh, rw } = Responsive;

/** Keeps the badge inside the bar when the phase is done. */
const BADGE_TRAVEL = 0.86;

/**
 * The badge is taller than the track, 22 against 8, and (22 - 8) / 2 = 7 is how far it has to
 * start above the track to be centred on it.
 */
const styles = StyleSheet.create({
  root: { gap: rh(10) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rw(12) },
  phase: { ...letters('SemiBold', 14, COLORS.text.t700), flexShrink: 1, textAlign: 'left' },
  phaseName: { color: AppColors.pumpkinOrange },
  weeks: letters('SemiBold', 13, COLORS.text.t500),
  track: { height: 8, borderRadius: 4, marginVertical: rh(8), backgroundColor: AppColors.offWhite },
  fill: { position: 'absolute', top: 0, bottom: 0, start: 0, borderRadius: 4 },
  badge: {
    position: 'absolute',
    top: -7,
    height: 22,
    minWidth: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    paddingHorizontal: 6,
  },
  badgeText: { ...letters('Bold', 12, COLORS.primary.white), lineHeight: 18 },
});

/**
 * Closing goes through the store and not through local state: the dispatch sets the flag, and the
 * selector then renders the bar without the banner.
 */
export function useWorkoutProgressBar() {
  const isWorkoutProgressSuccessBannerClosed = useSelector(
    ({ globalState }: RootState) => globalState.isWorkoutProgressSuccessBannerClosed,
  );
  return {
    closeSuccessBanner: () => void root.dispatch(closeWorkoutProgressSuccessCelebrationBanner(true)),
    isWorkoutProgressSuccessBannerClosed,
  };
}

/** How much of the current phase is done. */
export function WorkoutProgressBar(props: Parameters<typeof phaseProgress>[0]) {
  const { closeSuccessBanner, isWorkoutProgressSuccessBannerClosed } = useWorkoutProgressBar();
  const { phase, comingPhase, weeks, percentage } = phaseProgress(props);
  // Compares with exactly 100, so 99.9 would still be drawn as unfinished and bring no banner.
  const isComplete = percentage === 100;
  // A premium user in an ordinary last phase gets no banner, since there is no coming phase. A
  // free user gets it even then, with the text for free users. This matches the cases in the
  // banner's `description`, so its premium text is used only when there is a coming phase to name.
  const isOrientation = State.isOrientationPhase();
  // Not after the last phase: there the end of the program is celebrated.
  const isCelebrated = isComplete && (Boolean(comingPhase) || isOrientation || !State.isPremiumUser());
  const backgroundColor = isComplete ? COLORS.text.green : AppColors.pumpkinOrange;
  // The fill uses the plain percentage, but the badge starts at 0.86 of it: 50 puts it at 43%, and
  // 100 at 86%. The last 14% leave room for the badge itself, which on a bar 300 wide is 42, more
  // than its minimum of 34. The week count is left out when `phaseProgress` gives no weeks.
  return (
    <TrivonaView style={styles.root}>
      <TrivonaView style={styles.row}>
        <TrivonaText style={styles.phase}>
          {translate('workout.phases.text')} <TrivonaText style={styles.phaseName}>{phase}</TrivonaText>
        </TrivonaText>
        {weeks && (
          <TrivonaText style={styles.weeks}>
            {fillIn(
              fillIn(translate('workout.phases.week'), '###', shownNumber(weeks.current)),
              '***',
              shownNumber(weeks.all),
            )}
          </TrivonaText>
        )}
      </TrivonaView>
      <TrivonaView
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={`${translate('workout.phases.text')} ${phase}`}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percentage}
        style={styles.track}
      >
        <TrivonaView style={[styles.fill, { width: `${percentage}%`, backgroundColor }]} />
        <TrivonaView style={[styles.badge, { start: `${percentage * BADGE_TRAVEL}%`, backgroundColor }]}>
          <DirectedText style={styles.badgeText}>{percent(percentage)}</DirectedText>
        </TrivonaView>
      </TrivonaView>
      {isCelebrated && !isWorkoutProgressSuccessBannerClosed && (
        <SuccessCelebration
          currentPhase={phase}
          upComingPhase={comingPhase}
          isOrientationPhase={isOrientation}
          onClose={closeSuccessBanner}
        />
      )}
    </TrivonaView>
  );
}
