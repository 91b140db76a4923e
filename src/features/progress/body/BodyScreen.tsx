/*
 * Builds the weight and the body fat screen from one component, told apart by the metric's id.
 * Texts, limits and colours come from `METRIC_CONFIGS`, values and actions from `useBodyScreen`,
 * and the component joins the two. Buttons open a popup by name through `screen.open`; the popup
 * hands the picked number to `changeValue` or `changeGoal`, and `isSaving` marks it as busy. Until
 * `figures` exist, a waiting card stands in place of the daily comparison and the chart.
 */
import { METRIC_IDS, type ProfileMeasure } from '../../../api/metricIds';
import { roundToFraction } from '../../../helpers/numbers';
import type { Period } from '../../../helpers/periods';
import { withUnit } from '../../../helpers/withUnit';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { METRIC_CONFIGS } from '../../../services/metrics/catalogue';
import { SVG } from '../../../ui/assets';
import { BodyValuePopup } from '../../../widgets/body';
import type { ScreenNavigation } from '../../../widgets/screen';
import { DailyComparison, GoalChangePopup, MetricTargetCard, Widget } from '../../../widgets/tracking';
import { MetricComparison } from '../expanded/MetricComparison';
import { ProgressExpandedContainer } from '../expanded/ProgressExpandedContainer';
import { ShowInOverview } from '../expanded/ShowInOverview';
import { WaitingCard } from '../expanded/WaitingCard';
import { BodyChart } from './BodyChart';
import { useBodyScreen } from './useBodyScreen';

const PERIODS: readonly Period[] = ['weekly', 'monthly'];

interface BodyScreenProps {
  id: ProfileMeasure;
  navigation: ScreenNavigation;
}

/** The screen for weight or body fat: a comparison with the previous period, a chart, and the goal. */
function BodyScreen({ id, navigation }: BodyScreenProps) {
  // `texts` keeps what isn't picked out here, including the key that differs between the two
  // metrics.
  const { themeColor, SVGIcon, min, max, screenId, ...texts } = METRIC_CONFIGS[id];
  // Decides the kind of comparison, whether the goal is rounded to one decimal (body fat is), and
  // which unit follows the current value in the goal popup.
  const isWeight = id === METRIC_IDS.WEIGHT;
  // `popup` holds one name at a time, so the value popup and the goal popup can't be open
  // together.
  const screen = useBodyScreen(id);
  // `value` is passed apart from `figures` and laid over them for the comparison, so that both
  // cards show the same number. A goal of 0 counts as none in the goal popup, which then starts
  // from `value`.
  const { figures, title, gran, value, goal } = screen;
  const granShort = translate(texts.granShort);
  // The configuration has its text for the current value under one of two keys; `in` finds out
  // which and narrows the type.
  const known = 'yourCurrentWeight' in texts ? texts.yourCurrentWeight : texts.yourCurrentBodyFat;
  // Shared by the update button and the plus icon.
  const logValue = () => screen.open('value');
  return (
    <>
      <ProgressExpandedContainer
        {...screen.frame}
        showUpdateButton
        navigation={navigation}
        periods={PERIODS}
        onUpdateButtonPress={logValue}
      >
        <MetricComparison
          {...screen.metric}
          isLowerBetter
          kind={isWeight ? 'weight' : 'fat'}
          gran={granShort}
          figures={figures && { ...figures, value }}
          goal={goal}
        />
        {figures ? (
          <Widget>
            <DailyComparison
              withSmallFont
              withAddButton
              currentIntervalText={title}
              CurrentProgress={value}
              targetIntervalText={translate(texts.goalText)}
              goal={goal}
              gran={granShort}
              onPressPlusIcon={logValue}
            />
            <BodyChart hasFailed={screen.metric.hasFailed} label={title} chart={figures.chart} />
          </Widget>
        ) : (
          <WaitingCard lines={5} />
        )}
        <MetricTargetCard
          title={translate(texts.goalText)}
          value={isWeight ? goal : roundToFraction(goal, 1)}
          gran={granShort}
          onPress={() => screen.open('goal')}
        />
        <ShowInOverview id={screenId} label={texts.showInPerformance} onSwitch={screen.flipSuccess} />
      </ProgressExpandedContainer>
      <BodyValuePopup
        id={id}
        isOpen={screen.popup === 'value'}
        isBusy={screen.isSaving}
        onClose={screen.close}
        onSelect={screen.changeValue}
      />
      <GoalChangePopup
        isFractional
        goalChangeVisible={screen.popup === 'goal'}
        isBusy={screen.isSaving}
        toggleGoalChange={screen.close}
        SVGIcon={SVG[SVGIcon]}
        themeColor={themeColor}
        metricTargetText={translate(texts.updateGoalText)}
        metricTargetSubText={`${translate(known)} ${withUnit(value.toFixed(1), isWeight ? gran : granShort)}`}
        userValue={goal || value}
        min={min}
        max={max}
        fractionStep={0.1}
        gran={gran}
        buttonText={translate(texts.updateGoal)}
        onSelect={screen.changeGoal}
      />
    </>
  );
}

export const PerformanceWeight = ({ navigation }: ScreenProps<'PerformanceWeight'>) => (
  <BodyScreen id={METRIC_IDS.WEIGHT} navigation={navigation} />
);

export const PerformanceBodyfat = ({ navigation }: ScreenProps<'PerformanceBodyfat'>) => (
  <BodyScreen id={METRIC_IDS.FAT} navigation={navigation} />
);
