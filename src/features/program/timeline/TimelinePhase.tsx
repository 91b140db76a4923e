/*
 * Draws one phase as a rail on the start side, with a bar and three dots, next to a `Stop` and up
 * to three lists of entries. The optional `progress` is split into `current` and `percent`, which
 * go to the helpers for the bar and the dots and are compared with `index` for the square, the
 * dimming and the ticks. Without it the bar is full but grey, the dots are grey, nothing is dimmed
 * and the ticks are orange.
 */
import { StyleSheet } from 'react-native';
import type { ProgramJourney } from '../../../api/records';
import { getIndianNumber, type TextKey, translate } from '../../../i18n';
import {
  AppColors,
  GranCapsule,
  letters,
  Responsive,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { AHEAD, calcDotColorBasedOnTarget, calcHeightBasedOnIndex, DONE } from './progress';
import { Stop } from './Stop';

const { rh, rw } = Responsive;
const text = typography();

/**
 * Percentages in two roles: how far down the rail a dot sits, and the progress at which it turns
 * green.
 */
const DOTS = [25, 50, 75] as const;
const BAR = rw(5);
const DOT = rw(14);
/**
 * The bar's percentage height is measured on the whole rail, not on what is left below this
 * offset, so a bar of 100% ends this far below the phase's bottom edge.
 */
const BAR_TOP = rh(20);

const styles = StyleSheet.create({
  // Room for the dots between two squares.
  phase: { minHeight: rh(160) },
  way: { position: 'absolute', top: 0, bottom: 0, start: 0, width: rw(32) },
  bar: { position: 'absolute', top: BAR_TOP, start: (rw(32) - BAR) / 2, width: BAR },
  dot: {
    position: 'absolute',
    start: (rw(32) - DOT) / 2,
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
  },
  period: { minWidth: rw(61), backgroundColor: '#f2f2f2' },
  periodText: letters('SemiBold', 10, '#6b6b6b'),
  list: { gap: rh(4), marginStart: rw(50), marginBottom: rh(24) },
  heading: { ...letters('Bold', 14, '#6d6d6d'), ...text.alignStart },
  entry: { flexDirection: 'row', alignItems: 'center', gap: rw(6) },
  entryText: { flex: 1, ...letters('Regular', 10, AppColors.dimGray), ...text.alignStart },
});

type Phase = NonNullable<ProgramJourney['phases']>[number];

const LISTS: { field: 'plan' | 'goals' | 'fitness'; heading: TextKey }[] = [
  { field: 'plan', heading: 'ProgramTimeline.plan' },
  { field: 'goals', heading: 'ProgramTimeline.goals' },
  { field: 'fitness', heading: 'ProgramTimeline.fitness' },
];

interface TimelinePhaseProps {
  phase: Phase;
  /**
   * Counted from 0, whereas `progress.phase` counts from 1, so the phase the user is in has `index
   * + 1 === progress.phase`.
   */
  index: number;
  /** The user's position. Undefined if it isn't shown. */
  progress?: { phase: number; percent: number };
}

/** A phase of the program and its contents. */
export function TimelinePhase({ phase, index, progress }: TimelinePhaseProps) {
  const current = progress?.phase ?? 0;
  const percent = progress?.percent ?? 0;
  // Ticks turn green later than the square: with `current` 2, index 0 gets green ticks, while
  // index 1, the phase under way, has a green square but still grey ticks.
  const tickColour = () => {
    if (!progress) return AppColors.pumpkinOrange;
    return current > index + 1 ? DONE : AHEAD;
  };
  return (
    <TrivonaView style={styles.phase}>
      <TrivonaView style={styles.way}>
        <TrivonaView
          style={[
            styles.bar,
            progress
              ? { backgroundColor: DONE, height: calcHeightBasedOnIndex(index, current, percent) }
              : { backgroundColor: AHEAD, height: '100%' },
          ]}
        />
        {DOTS.map((target) => (
          <TrivonaView
            key={target}
            style={[
              styles.dot,
              {
                top: `${target}%`,
                backgroundColor: calcDotColorBasedOnTarget(index, current, percent, target),
              },
            ]}
          />
        ))}
      </TrivonaView>
      <Stop
        sign={getIndianNumber(phase.num)}
        title={phase.title}
        isDone={current > index}
        isDimmed={progress !== undefined && current <= index}
      >
        {Boolean(phase.period) && (
          <GranCapsule
            text={getIndianNumber(phase.period)}
            containerStyle={styles.period}
            textStyle={styles.periodText}
          />
        )}
      </Stop>
      {LISTS.map(({ field, heading }) => {
        const entries = phase[field] ?? [];
        // A missing list and an empty one both leave out the heading too.
        if (!entries.length) return null;
        return (
          <TrivonaView key={field} style={styles.list}>
            <TrivonaText style={styles.heading}>{translate(heading)}</TrivonaText>
            {entries.map((entry) => (
              <TrivonaView key={entry} style={styles.entry}>
                <SVG.CheckMark width={rw(10)} height={rw(10)} fill={tickColour()} />
                <TrivonaText style={styles.entryText}>{entry}</TrivonaText>
              </TrivonaView>
            ))}
          </TrivonaView>
        );
      })}
    </TrivonaView>
  );
}
