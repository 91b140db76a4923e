/*
 * Stacks the cards of today's progress: a message, then performance, nutrition, steps and water.
 * One hook supplies the day's figures, another says which cards are folded and what they open, and
 * this component hands both on. The performance card is the exception: it gets the navigation
 * alone and opens its screen itself.
 */
import { SCREEN_IDS } from '../../../api/metricIds';
import { translate } from '../../../i18n';
import { METRIC_CONFIGS } from '../../../services/metrics/catalogue';
import { DayMessage, MetricWidget, Widget } from '../../../widgets/tracking';
import type { TabProps } from '../tab/tabs';
import { NutritionCard } from './NutritionCard';
import { PerformanceCard } from './PerformanceCard';
import { StepsCard } from './StepsCard';
import { useCards } from './useCards';
import { useOverview } from './useOverview';

/**
 * Looked up once for the module. The title in it is a text key, which is translated while
 * rendering.
 */
const WATER = METRIC_CONFIGS[SCREEN_IDS.WATER];

/** Today's figures. Each card opens its own screen. */
export function ProgressOverView({ navigation }: Pick<TabProps, 'navigation'>) {
  // This call also registers the refetch, so the cards below depend on it for fresh figures as
  // well as for the current ones.
  const today = useOverview();
  const { isMinimized, open } = useCards(navigation);
  return (
    <>
      <Widget>
        <DayMessage />
      </Widget>
      <PerformanceCard navigation={navigation} />
      <NutritionCard
        value={today.caloriesIntake}
        goal={today.caloriesIntakeGoal}
        isMinimized={isMinimized(SCREEN_IDS.NUT)}
        onPress={open.nutrition}
        navigation={navigation}
      />
      <StepsCard today={today} isMinimized={isMinimized(SCREEN_IDS.STEPS)} onPress={open.steps} />
      <MetricWidget
        ProgressStarted
        title={translate(WATER.title)}
        gran={WATER.gran}
        widgetId={WATER.widgetId}
        themeColor={WATER.themeColor}
        value={today.consumedWater}
        goal={today.waterGoal}
        isMinimized={isMinimized(SCREEN_IDS.WATER)}
        onPress={open.water}
      />
    </>
  );
}
