/*
 * Shows today's nutrition in one of two forms. Users who have started, and those without premium,
 * get the widget with their own figures; a premium user who hasn't started gets a sample behind a
 * guard, whose button leads to the meals and marks the start.
 */
import { useSelector } from 'react-redux';
import { SCREEN_IDS } from '../../../api/metricIds';
import { translate } from '../../../i18n';
import { METRIC_CONFIGS } from '../../../services/metrics/catalogue';
import { updateGoalTrackingPrefs } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { GuardedView } from '../../../widgets/GuardedView';
import type { ScreenNavigation } from '../../../widgets/screen';
import { MetricWidget, MetricWidgetContainer } from '../../../widgets/tracking';

/**
 * Taken out once, when the module loads. `title` and `TEXTS` hold text keys, which are translated
 * on each render.
 */
const { title, gran, widgetId, themeColor, ...TEXTS } = METRIC_CONFIGS[SCREEN_IDS.NUT];

interface NutritionCardProps {
  value: number;
  goal: number;
  isMinimized: boolean;
  onPress: () => void;
  navigation: ScreenNavigation;
}

/** What was eaten today. A member who hasn't finished a meal yet is led to the meals. */
export function NutritionCard({ value, goal, navigation, onPress, isMinimized }: NutritionCardProps) {
  // The selector reads from `State` instead of its argument. It runs again when the store changes,
  // and the card renders anew if the flag flips.
  const hasStarted = useSelector(() => Boolean(State.getGoalTrackingPrefs().started_nutration));
  const card = { title: translate(title), widgetId, themeColor, isMinimized };
  if (hasStarted || !State.isPremiumUser())
    return (
      <MetricWidget
        {...card}
        gran={gran}
        activateWidgetText={translate(TEXTS.activateWidgetText, true)}
        ProgressStarted={hasStarted && value !== 0}
        value={value}
        goal={goal}
        onPress={onPress}
      />
    );
  // The 100 of 200 are sample figures, not the user's. `value` and `goal` aren't used in this
  // branch.
  return (
    <MetricWidgetContainer {...card}>
      <GuardedView
        guardGoalTracking
        subtitle={translate(TEXTS.guradedViewMainText, true)}
        unlockText={translate(TEXTS.guradedViewButtonText)}
        onPressGoalTrackingGuradedView={() => {
          navigation.navigate('Nutrations');
          // Pressing the button is what sets the flag, whether or not a meal follows. Once it is
          // set, `hasStarted` turns true and the card shows the real figures.
          void root.dispatch(updateGoalTrackingPrefs('started_nutration', true));
        }}
      >
        <MetricWidget ProgressStarted {...card} gran={gran} value={100} goal={200} />
      </GuardedView>
    </MetricWidgetContainer>
  );
}
