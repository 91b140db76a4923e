/*
 * Shows the sets that `latestOf` picks from the stored log of one exercise, under a header with a
 * date. The hook selects the log, reduces it once, and derives both the rows and the date from
 * that same reduced list, so the two belong together. The component only lays out the result and
 * leaves the drawing of each set to `Records`.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getIndianNumber, translate } from '../../i18n';
import { date } from '../../platform/dates';
import { latestOf } from '../../store/setLists';
import { loggedOn } from '../../store/setSignature';
import type { RootState } from '../../store/types';
import { COLORS, letters, NewResponsive, ThemeContext, TrivonaText, TrivonaView } from '../../ui';
import { Records } from './Records';
import { readingsOf } from './readings';

const { rw } = NewResponsive;

/**
 * The header's negative margin and its equal padding cancel out: the grey background reaches
 * `rw(16)` further on both sides, while the text stays in line with the rows.
 */
const styles = StyleSheet.create({
  block: { backgroundColor: COLORS.primary.white },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: rw(12),
    marginBottom: rw(6),
    marginHorizontal: -rw(16),
    paddingHorizontal: rw(16),
    paddingVertical: rw(10),
    backgroundColor: COLORS.gray.g100,
  },
  title: letters('Bold', 15, COLORS.gray.g800),
  last: letters('Regular', 13, COLORS.gray.g600),
  date: letters('Bold', 13, COLORS.gray.g700),
});

export function useRecordsReadingsHooks(workoutID: number) {
  const { isRTL, typography } = use(ThemeContext);
  // The fallback to an empty list stays outside the selector. A new `[]` made inside it would
  // differ on each call and cause needless renders.
  const stored = useSelector(
    ({ workoutsRecordsState }: RootState) => workoutsRecordsState?.logs?.[workoutID],
  );
  const latest = latestOf(stored ?? []);
  const last = latest.at(-1);
  // Without sets `last` is undefined, and so is the date.
  const lastWorkoutDate = last && getIndianNumber(date(loggedOn(last)).format('DD / MM / YYYY'));
  return { weights: readingsOf(latest, isRTL), lastWorkoutDate, typography };
}

/** The exercise's sets of the last workout day. */
export function RecordsReadings({ workoutID }: { workoutID: number }) {
  const { weights, lastWorkoutDate, typography } = useRecordsReadingsHooks(workoutID);
  // With no sets the header is left out too, so no heading stands above nothing.
  if (!weights.length) return null;
  return (
    <TrivonaView style={styles.block}>
      <TrivonaView style={styles.header}>
        <TrivonaText accessibilityRole="header" style={[styles.title, typography.alignStart]}>
          {translate('workouts.logging.weights')}
        </TrivonaText>
        <TrivonaText style={[styles.last, typography.alignStart]}>
          {`${translate('workouts.logging.lastWorkout')} `}
          <TrivonaText style={styles.date}>{lastWorkoutDate}</TrivonaText>
        </TrivonaText>
      </TrivonaView>
      {weights.map((reading) => (
        <Records key={reading.id} data={reading} hideBorder />
      ))}
    </TrivonaView>
  );
}
