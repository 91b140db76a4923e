import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { METRIC_IDS, SCREEN_IDS } from '../../api/metricIds';
import { translate } from '../../i18n';
import { METRIC_CONFIGS } from '../../services/metrics/catalogue';
import { NewResponsive, TrivonaText, TrivonaView } from '../../ui';
import { IMAGES, SVG } from '../../ui/assets';
import {
  LabeldSwitch,
  MetricRecord,
  MetricTargetCard,
  MetricWidget,
  MetricWidgetContainer,
  NumericStepper,
  type NumericStepperProps,
  PeriodicComparison,
  type PeriodicComparisonProps,
  ProgressComment,
  ProgressOverviewWidget,
  TipText,
  WaterProgressBar,
  Widget,
} from '../../widgets/tracking';
import { Section } from './Section';
import { sample } from './sample';

const { rw } = NewResponsive;

const styles = StyleSheet.create({
  page: { gap: rw(24), margin: -rw(16), padding: rw(16), backgroundColor: '#f3f3f3' },
});

const WORDS = sample(
  {
    message: 'تمارينك أكتر من الفترة اللي فاتت. عاش!',
    long: 'خمس دقايق حركة أحسن من مفيش، وكل خطوة بتقربك من هدفك حتى لو كانت صغيرة',
    day: 'النهارده',
  },
  {
    message: 'More workouts than last time. Well done!',
    long: 'Five minutes of movement beat none, and each step brings you closer to your goal, however small',
    day: 'Today',
  },
);

const Messages = () => (
  <Section title="Messages">
    <ProgressOverviewWidget>
      <TrivonaText>{WORDS.long}</TrivonaText>
    </ProgressOverviewWidget>
    <Widget>
      <ProgressComment title={WORDS.message} icon={IMAGES.smartMessages[79]} />
      <ProgressComment
        title={WORDS.long}
        subtitle={WORDS.day}
        icon={IMAGES.smartMessages[20]}
        withChevronLeft
      />
    </Widget>
  </Section>
);

function Stepper({ value: start, ...others }: NumericStepperProps) {
  const [value, setValue] = useState(start);
  return (
    <Widget>
      <NumericStepper {...others} value={value} onChange={setValue} />
    </Widget>
  );
}

const weight = METRIC_CONFIGS[METRIC_IDS.WEIGHT];
const steps = METRIC_CONFIGS[METRIC_IDS.STEP_COUNT];
const water = METRIC_CONFIGS[SCREEN_IDS.WATER];
const workouts = METRIC_CONFIGS[SCREEN_IDS.WORKOUTS];

const Steppers = () => (
  <Section title="NumericStepper">
    <Stepper value={70.5} isFractional min={30} max={300} gran={translate(weight.gran)} />
    <Stepper value={9500} step={500} gran={steps.gran} period={WORDS.day} />
    <Stepper />
  </Section>
);

const StepsComparison = (props: Partial<PeriodicComparisonProps>) => (
  <Widget themeColor={steps.themeColor} periodicUnit="daily">
    <PeriodicComparison
      title={translate(steps.periodicComparisonTitle)}
      SVGIcon={SVG[steps.SVGIcon]}
      comment={WORDS.message}
      commentIcon={IMAGES.smartMessages[79]}
      gran={steps.gran}
      goal={8000}
      progressBarVisible
      {...props}
    />
  </Widget>
);

const Comparisons = () => (
  <Section title="PeriodicComparison">
    <StepsComparison value={6420} prevValue={3120} />
    <StepsComparison value={0} prevValue={123_456_789} comment={undefined} />
    <StepsComparison />
    <Widget themeColor={weight.themeColor} periodicUnit="monthly">
      <PeriodicComparison
        SVGIcon={SVG[weight.SVGIcon]}
        comment={WORDS.long}
        commentIcon={IMAGES.smartMessages[20]}
        value={80.25}
        prevValue={84}
        goal={70}
        gran={translate(weight.granShort)}
        isDropPositive
        progressBarVisible
      />
    </Widget>
  </Section>
);

function Rows() {
  const [isOn, setOn] = useState(true);
  return (
    <Section title="Rows">
      <Widget>
        {[0, 4, 8, 12].map((value) => (
          <WaterProgressBar key={value} value={value} goal={8} />
        ))}
      </Widget>
      <Widget>
        <MetricRecord value={72} gran={translate(weight.gran)} date="2026-03-05" />
        <MetricRecord gran={translate(weight.gran)} />
      </Widget>
      <MetricTargetCard title={translate(weight.goalText)} value={70} gran={translate(weight.granShort)} />
      <MetricTargetCard title={translate(steps.dailyGoalText)} value={0} gran={steps.gran} />
      <Widget>
        <LabeldSwitch label={translate(water.showInOverViewText)} value={isOn} onSwitch={setOn} />
      </Widget>
      {isOn && <TipText text={translate(water.willShowInOverViewText)} />}
    </Section>
  );
}

const cardOfSteps = () => ({
  title: translate(steps.title),
  widgetId: steps.widgetId,
  themeColor: steps.themeColor,
  gran: steps.gran,
});

const Metrics = () => (
  <Section title="MetricWidget">
    <MetricWidget {...cardOfSteps()} value={4321} goal={8000} />
    <MetricWidget {...cardOfSteps()} value={123_456_789} goal={8000} />
    <MetricWidget {...cardOfSteps()} />
    <MetricWidget
      title={translate(workouts.title)}
      widgetId={workouts.widgetId}
      themeColor={workouts.themeColor}
      gran={workouts.gran}
      goal={6}
      activateWidgetText={translate(workouts.activateWidgetText)}
    />
    <MetricWidget {...cardOfSteps()} isMinimized ProgressStarted />
    <MetricWidgetContainer
      widgetId="armMeasureWidget"
      title={translate(METRIC_CONFIGS[METRIC_IDS.ARM].title)}
      themeColor={METRIC_CONFIGS[METRIC_IDS.ARM].themeColor}
      isDataNotAvailable
    />
  </Section>
);

/** On the grey background that these cards have in the app. */
export const TrackingPart = () => (
  <TrivonaView style={styles.page}>
    <Messages />
    <Metrics />
    <Comparisons />
    <Steppers />
    <Rows />
  </TrivonaView>
);
