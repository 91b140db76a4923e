/*
 * Maps the ids of metrics and screens to their icons, colours, widgets, limits and text keys, and
 * holds small helpers for units, empty charts and comparisons. Most text keys are put together by
 * `textsOf` from a prefix and a list of fields, so configs with the same fields share a list.
 * `unitOf` then turns the `gran` of a config into a translated text or passes its noun on.
 */
import { METRIC_IDS, SCREEN_IDS } from '../../api/metricIds';
import type { ChartData } from '../../api/records';
import type { Unit } from '../../helpers/withUnit';
import { type Noun, type TextKey, translate } from '../../i18n';

/**
 * For example, `textsOf('a.b', 'title', 'gran')` gives `{ title: 'a.b.title', gran: 'a.b.gran' }`.
 * The literal types survive, so the results can be checked against `TextKey` where one is
 * required.
 */
const textsOf = <Prefix extends string, Field extends string>(
  prefix: Prefix,
  ...fields: Field[]
): { [Name in Field]: `${Prefix}.${Name}` } =>
  Object.fromEntries(fields.map((field) => [field, `${prefix}.${field}`])) as {
    /**
     * The cast is needed because `Object.fromEntries` forgets which keys it was given.
     */
    [Name in Field]: `${Prefix}.${Name}`;
  };

/** The key of a text that suits every number, or a noun, which has several forms. */
export type MetricUnit = TextKey | { noun: Noun };

/**
 * A field is both the property's name and the last part of the text key, so renaming one here
 * changes the key that is looked up.
 */
const MEASURE = ['title', 'gran', 'granShort', 'updateValueText'] as const;
const BODY = [
  ...MEASURE,
  'goalText',
  'successText',
  'updateGoalText',
  'updateGoal',
  'showInPerformance',
] as const;
const DAILY = ['title', 'successText', 'showInOverViewText', 'willShowInOverViewText'] as const;
const LOCKED = ['activateWidgetText', 'guradedViewMainText', 'guradedViewButtonText'] as const;

/**
 * Shared by step count and distance, which spread it first and then add or replace fields:
 * distance has its own `metricTargetSubText`. There is no `gran` here, so each must bring one.
 */
const steps = {
  SVGIcon: 'OverViewStepsSVG',
  themeColor: '#8668ff',
  widgetId: 'stepsWidget',
  ...textsOf(
    'GoalTracking.progress.steps',
    ...DAILY,
    'periodicComparisonTitle',
    'metricTargetText',
    'dailyGoalText',
    'changeGoalbuttonText',
    'metricTargetSubText',
    'activateSteps',
    'startStepsText',
    'activateNow',
  ),
} as const;

/**
 * How each metric and screen looks: icons by their name in `SVG`, texts by their keys. `sizeType` is the name of a
 * measure in analytics.
 */
export const METRIC_CONFIGS = {
  [METRIC_IDS.WEIGHT]: {
    SVGIcon: 'PerformaceWeightSVG',
    themeColor: '#a938f4',
    widgetId: 'bodyWeightWidget',
    min: 30,
    max: 300,
    screenId: SCREEN_IDS.WEIGHT,
    ...textsOf('GoalTracking.performance.weight', ...BODY, 'yourCurrentWeight'),
  },
  [METRIC_IDS.FAT]: {
    SVGIcon: 'PerformaceBodyFatSVG',
    themeColor: '#f4c10d',
    widgetId: 'bodyFatWidget',
    min: 7,
    max: 45,
    screenId: SCREEN_IDS.FAT,
    ...textsOf('GoalTracking.performance.fat', ...BODY, 'yourCurrentBodyFat'),
  },
  [METRIC_IDS.ARM]: {
    SVGIcon: 'PerformaceArmMeasureSVG',
    themeColor: '#ef9111',
    widgetId: 'armMeasureWidget',
    sizeType: 'Arms',
    ...textsOf('GoalTracking.performance.arm', ...MEASURE),
  },
  [METRIC_IDS.WAIST]: {
    SVGIcon: 'PerformaceWaistMeasureSVG',
    themeColor: '#09d8c6',
    widgetId: 'waistMeasureWidget',
    sizeType: 'Waist',
    ...textsOf('GoalTracking.performance.waist', ...MEASURE),
  },
  [METRIC_IDS.THIGH]: {
    SVGIcon: 'PerformaceThighMeasureSVG',
    themeColor: '#da29fe',
    widgetId: 'thighMeasureWidget',
    sizeType: 'Hips',
    ...textsOf('GoalTracking.performance.thigh', ...MEASURE),
  },
  [METRIC_IDS.STEP_COUNT]: { ...steps, gran: { noun: 'step' }, step: 500, screenId: SCREEN_IDS.STEPS },
  [METRIC_IDS.STEP_DISTANCE]: {
    ...steps,
    screenId: SCREEN_IDS.DISTANCE,
    gran: 'GoalTracking.progress.steps.distance.gran',
    metricTargetSubText: 'GoalTracking.progress.steps.distance.metricTargetSubText',
  },
  [SCREEN_IDS.NUT]: {
    SVGIcon: 'OverViewNutrationSVG',
    themeColor: '#00c853',
    widgetId: 'nutrationWidget',
    gran: { noun: 'calorie' },
    ...textsOf('GoalTracking.progress.nutration', ...DAILY, 'dailyTargetText', ...LOCKED),
  },
  [SCREEN_IDS.WATER]: {
    SVGIcon: 'OverViewWaterSVG',
    themeColor: '#28cbff',
    widgetId: 'waterWidget',
    gran: { noun: 'liter' },
    ...textsOf('GoalTracking.progress.water', ...DAILY, 'dailyTargetText'),
  },
  [SCREEN_IDS.WORKOUTS]: {
    SVGIcon: 'OverViewWorkoutsSVG',
    themeColor: '#ff6d38',
    widgetId: 'workoutsWidget',
    gran: { noun: 'exercise' },
    ...textsOf('GoalTracking.progress.workout', ...DAILY, ...LOCKED),
  },
  [SCREEN_IDS.METRIC_HISTORY]: textsOf(
    'GoalTracking.metricHistory',
    'successText',
    'updateInfo',
    'pressOnButton',
    'updateTheInfo',
    'toAddMoreMeasures',
  ),
} as const satisfies Record<string, Record<string, MetricUnit | string | number>>;

/** What stands behind the figures of a metric. */
export const unitOf = ({ gran }: { gran: MetricUnit }): Unit =>
  typeof gran === 'string' ? translate(gran) : gran;

/** An empty chart, a new one each time. */
export const dummyChartData = (): ChartData => ({ labels: [], values: [0] });

/**
 * One object for all who use it, unlike the result of `dummyChartData()`: a change to it would
 * show everywhere.
 */
export const EMPTY_CHART = dummyChartData();

/**
 * Whether the value has changed for the better since the previous period. With `isLowerBetter`, an unchanged value
 * counts as positive.
 */
export function comparisonResult(
  current: number,
  previous: number,
  isLowerBetter = false,
): 'positive' | 'negative' | 'neutral' {
  // The comparison `>` is evaluated before `!==`. From 78 to 80 gives true, which is positive by
  // default and negative with `isLowerBetter`. An unchanged 78 gives false, which differs from
  // `isLowerBetter` when that is true, so `neutral` is only reached when higher is better.
  if (current > previous !== isLowerBetter) return 'positive';
  return current === previous ? 'neutral' : 'negative';
}
