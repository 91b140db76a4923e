/*
 * Shows the walked steps or distance for a period and lets the user change the daily goal. The
 * unit in the store picks a configuration, which supplies the texts, colours and icon and is
 * handed to `useMetricScreen` for the figures. Pressing the target card opens the popup, whose
 * choice goes through `changeGoal` to the store. A saved goal and the overview switch both end in
 * `flipSuccess`, and the figures are loaded again when `showSuccess` turns true.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { METRIC_IDS, SCREEN_IDS } from '../../../api/metricIds';
import { PERIODIC_GOALS_UNITS } from '../../../helpers/periods';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { keepGoals } from '../../../services/metrics';
import { METRIC_CONFIGS } from '../../../services/metrics/catalogue';
import { updateGoalTrackingPrefs } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { SVG } from '../../../ui/assets';
import { GoalChangePopup, MetricTargetCard } from '../../../widgets/tracking';
import { DayAndGoal } from '../expanded/DayAndGoal';
import { MetricChart } from '../expanded/MetricChart';
import { MetricComparison } from '../expanded/MetricComparison';
import { ProgressExpandedContainer } from '../expanded/ProgressExpandedContainer';
import { ShowInOverview } from '../expanded/ShowInOverview';
import { useGoal } from '../expanded/useGoal';
import { useMetricScreen } from '../expanded/useMetricScreen';
import { UnitCard } from './UnitCard';

/** The steps or the distance walked in a period, and the daily goal. */
export function StepsExpanded({ navigation }: ScreenProps<'StepsExpanded'>) {
  // Read from the store, where `UnitCard` writes it, so a switch there renders the whole screen
  // with the other configuration and goal.
  const unit = useSelector(State.getStepsUnit);
  const config = METRIC_CONFIGS[unit];
  const screen = useMetricScreen(config.screenId, config);
  const { isDay, figures, gran, reload, flipSuccess } = screen;
  const { showSuccess } = screen.frame;
  const goal = useGoal(unit);
  const [isChanging, setChanging] = useState(false);
  // The fallback keeps the word "undefined" out of the title if there is no text for the daily
  // period.
  const goalTitle = translate(config.metricTargetText) + (PERIODIC_GOALS_UNITS().daily ?? '');

  // biome-ignore lint/correctness/useExhaustiveDependencies: after each change that was saved
  useEffect(() => {
    // Only the change to true loads again; the first render with false and the change back to
    // false do nothing.
    if (showSuccess) void reload();
  }, [showSuccess]);

  async function changeGoal(value: number): Promise<void> {
    // Each unit has a goal of its own, so the key must follow the unit that was shown when the
    // popup was answered.
    const key = unit === METRIC_IDS.STEP_DISTANCE ? 'update_distance_goal' : 'update_steps_goal';
    setChanging(false);
    services.FacebookManager.event('Adjustgoal', { adjustmentype: 'Steps' });
    // A value of 0 or less is never sent: the condition stops before the dispatch and `isSaved` is
    // false, so no success is shown either.
    const isSaved = value > 0 && (await root.dispatch(updateGoalTrackingPrefs(key, value)));
    // Runs whether or not the goal was saved, and before `flipSuccess` sets off the reload.
    keepGoals();
    if (isSaved) flipSuccess();
  }

  return (
    <>
      <ProgressExpandedContainer {...screen.frame} navigation={navigation}>
        <UnitCard unit={unit} />
        <MetricComparison
          {...screen.metric}
          kind="steps"
          title={translate(config.periodicComparisonTitle)}
          goal={goal}
        />
        <MetricChart {...screen.chart}>
          {isDay && (
            <DayAndGoal value={figures?.value ?? 0} goal={goal} goalText={config.dailyGoalText} gran={gran} />
          )}
        </MetricChart>
        {isDay && (
          <MetricTargetCard title={goalTitle} value={goal} gran={gran} onPress={() => setChanging(true)} />
        )}
        <ShowInOverview
          id={SCREEN_IDS.STEPS}
          label={config.showInOverViewText}
          tip={config.willShowInOverViewText}
          onSwitch={flipSuccess}
        />
      </ProgressExpandedContainer>
      <GoalChangePopup
        goalChangeVisible={isChanging}
        toggleGoalChange={() => setChanging(false)}
        SVGIcon={SVG[config.SVGIcon]}
        themeColor={config.themeColor}
        metricTargetText={goalTitle}
        metricTargetSubText={translate(config.metricTargetSubText)}
        userValue={goal}
        step={'step' in config ? config.step : undefined}
        gran={gran}
        buttonText={translate(config.changeGoalbuttonText)}
        onSelect={changeGoal}
      />
    </>
  );
}
