/*
 * Loads one month of a user's records for a single workout and turns them into chart points, a
 * first and a last value, and the unit they share. The load function fetches and shapes the data,
 * and the hook keeps the result in state and adds theme, tooltip and FAQ values for the view.
 * Until the data arrives the view gets the same empty values as after a failure, and only the
 * loading flag tells the two apart.
 */
import { use, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getUserFirstAndLastRecordOfElement, getUserSetsRange } from '../../api/metricsClient';
import { getPeriodData, PERIODIC_TABLE } from '../../helpers/periods';
import { EMPTY_CHART } from '../../services/metrics/catalogue';
import { setIsWorkoutLoggingToolTipHidden } from '../../store/globalActions';
import { root } from '../../store/root';
import type { RootState } from '../../store/types';
import { ThemeContext } from '../../ui';
import { areInSeconds, chartUnitOf, classifyRecordAndGetData, valueOfRecord } from './performance';
import { FAQ } from './questions';

/**
 * The two requests run one after the other, and a failure in either rejects the whole load. A
 * reply without data counts as no records and leaves first and last undefined.
 */
async function load(workoutId: number) {
  const { fromDayNumber, toDayNumber, fromYear, toYear } = getPeriodData(PERIODIC_TABLE.MONTHLY);
  const range = await getUserSetsRange([workoutId], fromDayNumber, toDayNumber, fromYear, toYear);
  const records = range.data ?? [];
  const { first_record, last_record } = (await getUserFirstAndLastRecordOfElement(workoutId)).data ?? {};
  // One choice of unit covers the chart and both end values, so that they can be compared. The
  // first and last records take part because they may lie outside the month.
  const inSeconds = areInSeconds([first_record ?? {}, ...records, last_record ?? {}]);
  const points = records.map((record) => classifyRecordAndGetData(record, inSeconds));
  return {
    inSeconds,
    firstAndLastRecord: {
      first: first_record && valueOfRecord(first_record, inSeconds),
      last: last_record && valueOfRecord(last_record, inSeconds),
    },
    chartData: points.length
      ? { labels: points.map(({ label }) => label), values: points.map(({ value }) => value) }
      : EMPTY_CHART,
  };
}

type Loaded = Awaited<ReturnType<typeof load>>;

/**
 * Has the same shape as a loaded result, so the view needs no special case for missing data.
 */
const NOTHING: Loaded = {
  inSeconds: false,
  firstAndLastRecord: { first: undefined, last: undefined },
  chartData: EMPTY_CHART,
};

/** The data of the statistics tab, loaded again each time the tab is opened. */
export function useAnalyticsHook({ workoutId, type }: { workoutId: number; type?: string }) {
  const { isRTL, typography } = use(ThemeContext);
  const [loaded, setLoaded] = useState<Loaded>();
  // Keeps the id of the first render. A later change of the prop loads nothing until the component
  // is mounted again.
  const [openedFor] = useState(workoutId);
  const isWorkoutLoggingToolTipHidden = useSelector(({ globalState }: RootState) =>
    Boolean(globalState.isWorkoutLoggingToolTipHidden),
  );

  useEffect(() => {
    let isGone = false;
    // Drops a result that arrives after the cleanup has run.
    const show = (result: Loaded) => isGone || setLoaded(result);
    // If loading fails, the tab looks as if nothing had been logged yet.
    load(openedFor).then(show, () => show(NOTHING));
    return () => {
      isGone = true;
    };
  }, [openedFor]);

  return {
    ...(loaded ?? NOTHING),
    loading: !loaded,
    isWorkoutLoggingToolTipHidden,
    onDismissToolTip: () => void root.dispatch(setIsWorkoutLoggingToolTipHidden(true)),
    isRTL,
    typography,
    FAQ,
    unit: () => chartUnitOf(type, loaded?.inSeconds),
  };
}
