import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { API } from '../../../api/API';
import { METRIC_IDS } from '../../../api/metricIds';
import { getHeatedMapMuscles } from '../../../api/metricsClient';
import { getPeriodData } from '../../../helpers/periods';
import { translate } from '../../../i18n';
import { timely } from '../../../platform/timely';
import { sendUnsentSets } from '../../../services/loggedSets';
import { getMetricRecords } from '../../../services/metrics';
import type { IconKey } from '../../../ui/assets';
import type { BodyMapPath, MuscleColorEntry } from '../../../widgets/bodyMap';
import { useCalendarDay } from '../../../widgets/useCalendarDay';
import { useNewest } from '../../../widgets/useNewest';
import { useSharedPeriod } from '../period/useSharedPeriod';
import { daysText, durationText, heatOf, sumMetricRecords } from './summary';

const PROGRAM_DAYS = 1;
/** Seconds for which the body map waits until unsent sets have been sent, so that it includes them. */
const PATIENCE = 2;
const NO_PERFORMANCE = '#ADBEDF';
const NONE: MuscleColorEntry[] = [];

/**
 * The figures of the chosen period. Each is loaded on its own, so that a failure doesn't affect the others. Figures of
 * another period are never shown.
 */
export function useWeightLoggingPerformanceHooks() {
  const navigation = useNavigation();
  const period = useSharedPeriod();
  const key = `${period} ${useCalendarDay()}`;
  const [isRefreshing, setRefreshing] = useState(false);

  const heat = useNewest(key, async () => {
    await timely(sendUnsentSets(), PATIENCE).catch(() => undefined);
    return heatOf(await getHeatedMapMuscles(getPeriodData(period)));
  });
  const time = useNewest(key, async () =>
    sumMetricRecords(await getMetricRecords(METRIC_IDS.WORKOUT_TIME, period)),
  );
  const days = useNewest(key, async () => {
    const { count } = await API.followCount({ type: PROGRAM_DAYS, ...getPeriodData(period) });
    return count ?? 0;
  });
  const loads = [heat, time, days];

  async function getScreenData(): Promise<void> {
    setRefreshing(true);
    await Promise.all(loads.map(({ reload }) => reload()));
    setRefreshing(false);
  }

  const muscles = heat.answer?.muscles ?? NONE;
  const minMaxColors = heat.answer?.minMaxColors;

  function goToMuscleDetails({ muscle_id, id, position }: BodyMapPath): void {
    if (muscle_id === null) return;
    const none = minMaxColors?.minColor || NO_PERFORMANCE;
    const colors = muscles.find((muscle) => muscle.muscle_id === muscle_id)?.colors;
    navigation.navigate('MuscleDetails', {
      muscleId: muscle_id,
      muscleName: id,
      muscleColor: colors ?? [none, none],
      musclePosition: position,
    });
  }

  const information: { id: number; Icon: IconKey; info: string; value: string }[] = [
    {
      id: 1,
      Icon: 'CalenderIcon',
      info: translate('weightLoggingEntryPoint.days.number'),
      value: daysText(days.answer),
    },
    {
      id: 2,
      Icon: 'ClockIcon',
      info: translate('weightLoggingEntryPoint.time'),
      value: durationText(time.answer),
    },
  ];

  return {
    loading: isRefreshing || loads.some(({ answer }) => answer === undefined),
    information,
    getScreenData,
    muscles,
    minMaxColors,
    goToMuscleDetails,
  };
}
