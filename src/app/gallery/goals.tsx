/*
 * Shows progress widgets with sample numbers, from an empty day to values far past their goals,
 * and the popups that change a period or a goal. The home card is the part that works on live
 * data: its buttons push sample days and extra steps through the app's own metric functions, so
 * the store changes with them. The gears, comparisons and gauges get their numbers directly as
 * props. The popups share one piece of state that names the open one, and their results stay in
 * this page.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { METRIC_IDS } from '../../api/metricIds';
import { PERIODIC_TABLE, type Period } from '../../helpers/periods';
import { showSteps, valueOfToday } from '../../services/metrics';
import { METRIC_CONFIGS } from '../../services/metrics/catalogue';
import { State, store } from '../../store';
import { updateMetricsValues } from '../../store/actions/metrics';
import { COLORS, NewResponsive, Responsive, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets';
import {
  ActivateSteps,
  DailyComparison,
  GoalChangePopup,
  ProgressGoalGear,
  TimeSpanPopup,
  Widget,
  WorkoutProgressGauge,
  WorkoutRestDay,
  WorkoutsLabel,
} from '../../widgets/tracking';
import { GoalTrackingWidget } from '../../widgets/tracking/home/GoalTrackingWidget';
import { Row, Section, Show } from './Section';
import { sample } from './sample';

const { rw } = Responsive;

/**
 * The negative margin cancels the page's own padding of the same size, so the grey reaches the
 * edges while equal padding keeps the content in place. All three must use NewResponsive.rw(16),
 * or the ground falls short or sticks out.
 */
const styles = StyleSheet.create({
  ground: {
    gap: rw(24),
    margin: -NewResponsive.rw(16),
    padding: NewResponsive.rw(16),
    backgroundColor: COLORS.gray.g100,
  },
  gears: { flexDirection: 'row', justifyContent: 'space-evenly' },
});

/**
 * The order of rings matters: it is read by index and has to match workouts, calories, steps in
 * the gears.
 */
const WORDS = sample(
  {
    now: 'وزنك الحالي',
    goal: 'الوزن المستهدف',
    kg: 'كجم',
    step: 'خطوة',
    today: 'النهارده',
    set: 'حفظ',
    hint: 'تقدر تحدّث وزنك مرة كل أسبوع',
    wrong: 'الوزن ده بعيد عن آخر وزن سجلته',
    rings: ['التمارين', 'التغذية', 'الخطوات'],
  },
  {
    now: 'Your current weight',
    goal: 'Target weight',
    kg: 'kg',
    step: 'steps',
    today: 'Today',
    set: 'Save',
    hint: 'You can update your weight once a week',
    wrong: 'That is far from the last weight that you logged',
    rings: ['Workouts', 'Nutrition', 'Steps'],
  },
);

const WEIGHT = METRIC_CONFIGS[METRIC_IDS.WEIGHT];
const STEPS = METRIC_CONFIGS[METRIC_IDS.STEP_COUNT];

/**
 * The keys serve as button labels as well as lookup names. Measured against the goals below, the
 * middle day has 1450.5 of 2000 calories, or 72.5 percent, and 3210 of 5000 steps, or 64.2
 * percent, while the last day is beyond every one of them.
 */
const DAYS = {
  'in the middle': { workoutsCount: 2, caloriesIntake: 1450.5, stepsValue: 3210, stepsDistance: 2.46 },
  'a new day': { workoutsCount: 0, caloriesIntake: 0, stepsValue: 0, stepsDistance: 0 },
  'all done': { workoutsCount: 14, caloriesIntake: 2600, stepsValue: 123_456, stepsDistance: 98.76 },
};
const GOALS = { caloriesIntakeGoal: 2000, stepsGoal: 5000, distanceGoal: 4 };

/**
 * Replaces today's numbers with one of the sample days, always together with the goals, so that
 * values and goals reach the store in one update.
 */
function live(day: keyof typeof DAYS): void {
  // Wraps each number in an object: workoutsCount: 2 becomes workoutsCount: { value: 2 }. The days
  // and the goals have no key in common, so neither overwrites the other in the merge.
  const values = Object.entries({ ...DAYS[day], ...GOALS }).map(([name, value]) => [name, { value }]);
  updateMetricsValues(Object.fromEntries(values));
}

/** The card of the home tab, with sample days to try. */
const Today = () => {
  const walk = () => {
    // Read when the button is pressed, not when the card renders, so the 730 steps are added to
    // the latest count.
    const steps = valueOfToday(METRIC_IDS.STEP_COUNT) + 730;
    // The distance comes from the whole count, not from the added steps: 3210 + 730 = 3940 steps
    // give 3940 * 0.0007 = 2.758.
    showSteps(steps, steps * 0.0007);
  };
  // Pressing the steps on the card flips the stored permission flag, which lets both states be
  // seen without the system's dialog. The flag is read at the press, so repeated presses
  // alternate.
  return (
    <Section title="GoalTrackingWidget">
      <GoalTrackingWidget
        onPressSteps={() => store.dispatch({ type: 'SET_STEPS_PERMITTED', data: !State.isStepsPermitted() })}
      />
      <Row>
        {(Object.keys(DAYS) as (keyof typeof DAYS)[]).map((day) => (
          <Show key={day} name={day} onPress={() => live(day)} />
        ))}
        <Show name="walk" onPress={walk} />
      </Row>
    </Section>
  );
};

/**
 * Each inner array is one row, and its positions line up with the ids, titles, colours and goals:
 * in the first row 2 of 2 workouts, 1450.5 of 2000 calories and 3210 of 5000 steps. The joined
 * values are the row's key, so two rows must not be equal. The last row covers a rest day, an
 * enabled gear without numbers, and a gear with numbers that is not enabled.
 */
const Gears = () => (
  <Section title="ProgressGoalGear">
    {(
      [
        [2, 1450.5, 3210],
        [0, 0, 0],
        [12, 123_456, 1_234_567.8],
      ] as const
    ).map((values) => (
      <Widget key={values.join()} style={styles.gears}>
        {(['workouts', 'calories', 'steps'] as const).map((counterId, index) => (
          <ProgressGoalGear
            key={counterId}
            isEnabled
            counterId={counterId}
            title={WORDS.rings[index]}
            themeColor={['#ff6d38', '#00c853', '#8668ff'][index]}
            value={values[index]}
            goal={[2, 2000, 5000][index]}
          />
        ))}
      </Widget>
    ))}
    <Widget style={styles.gears}>
      <ProgressGoalGear
        isEnabled
        isRestDay
        counterId="workouts"
        title={WORDS.rings[0]}
        themeColor="#ff6d38"
      />
      <ProgressGoalGear isEnabled counterId="calories" title={WORDS.rings[1]} themeColor="#00c853" />
      <ProgressGoalGear counterId="steps" title={WORDS.rings[2]} themeColor="#8668ff" value={9} goal={9} />
    </Widget>
  </Section>
);

const Comparisons = () => {
  // Counts presses of the plus icon. The title hides a zero, so a number appears there from the
  // first press on.
  const [pressed, press] = useState(0);
  // Spread first in each comparison, so a prop written after it wins; the steps row replaces kg
  // with its own unit this way.
  const texts = { currentIntervalText: WORDS.now, targetIntervalText: WORDS.goal, gran: WORDS.kg };
  return (
    <Section title={`DailyComparison ${pressed || ''}`}>
      <Widget themeColor={WEIGHT.themeColor}>
        <DailyComparison {...texts} CurrentProgress={80.25} goal={70.5} />
        <DailyComparison {...texts} />
        <DailyComparison
          {...texts}
          withSmallFont
          withAddButton
          CurrentProgress={80.25}
          goal={70}
          onPressPlusIcon={() => press(pressed + 1)}
        />
      </Widget>
      <Widget themeColor={STEPS.themeColor}>
        <DailyComparison {...texts} gran={WORDS.step} CurrentProgress={1_234_567} goal={10_000} />
      </Widget>
    </Section>
  );
};

/**
 * Covers a normal week, a zero week with the goal hidden and a set width, and the challenge form,
 * which gets a weight loss in place of value and goal. The labels go from zero to six digits to
 * show how long numbers fit.
 */
const Workouts = () => (
  <Section title="Workouts">
    <Widget>
      <WorkoutProgressGauge value={3} goal={5} calories={320} minutes={45} />
    </Widget>
    <Widget>
      <WorkoutProgressGauge
        value={0}
        goal={12}
        calories={0}
        minutes={0}
        displayGoal={false}
        width={rw(140)}
      />
    </Widget>
    <Widget>
      <WorkoutProgressGauge isChallenges weightLostValue={2.5} calories={12_480} minutes={1980} />
    </Widget>
    <Widget>
      <WorkoutsLabel caloriesCount={320} workoutCount={14} duration={45} />
      <WorkoutsLabel caloriesCount={0} workoutCount={0} duration={0} />
      <WorkoutsLabel caloriesCount={123_456} workoutCount={1234} duration={12_345} />
    </Widget>
    <Widget>
      <WorkoutRestDay />
    </Widget>
  </Section>
);

/**
 * Every period except the yearly one is offered in the popup.
 */
const SPANS = Object.values(PERIODIC_TABLE).filter((period) => period !== PERIODIC_TABLE.YEARLY);

const Popups = () => {
  // Holds the name of the open popup, or an empty string for none, so two of them cannot be open
  // together.
  const [shown, show] = useState('');
  const [period, setPeriod] = useState<Period>('weekly');
  const [weight, setWeight] = useState(80.5);
  const close = () => show('');
  // The steps popup closes on select and drops the number, so it opens with 5000 again. The weight
  // popup keeps its result, but its check measures from the fixed 80.5: it is true from 78.5 to
  // 82.5, whatever was saved before.
  return (
    <Section title={`Popups: ${period}, ${weight}`}>
      <Row>
        {['period', 'steps', 'weight'].map((name) => (
          <Show key={name} name={name} onPress={() => show(name)} />
        ))}
      </Row>
      <ActivateSteps onPressActivate={() => show('steps')} />
      <TimeSpanPopup
        periods={SPANS}
        selected={period}
        timeSpanVisible={shown === 'period'}
        toggleTimeSpan={close}
        onSelect={(chosen) => {
          setPeriod(chosen);
          close();
        }}
      />
      <GoalChangePopup
        goalChangeVisible={shown === 'steps'}
        toggleGoalChange={close}
        SVGIcon={SVG[STEPS.SVGIcon]}
        themeColor={STEPS.themeColor}
        metricTargetText={WORDS.today}
        userValue={5000}
        step={STEPS.step}
        gran={WORDS.step}
        buttonText={WORDS.set}
        onSelect={close}
      />
      <GoalChangePopup
        goalChangeVisible={shown === 'weight'}
        toggleGoalChange={close}
        SVGIcon={SVG[WEIGHT.SVGIcon]}
        themeColor={WEIGHT.themeColor}
        metricTargetText={WORDS.now}
        metricTargetSubText={`${weight} ${WORDS.kg}`}
        updateWeightHintText={WORDS.hint}
        userValue={weight}
        isFractional
        min={WEIGHT.min}
        max={WEIGHT.max}
        gran={WORDS.kg}
        checkValue_Fn={(value) => Math.abs(value - 80.5) <= 2}
        errorMessage={WORDS.wrong}
        buttonText={WORDS.set}
        onSelect={(value) => {
          // Rounds to one decimal, which also removes floating-point tails: 81.26 becomes 812.6,
          // then 813, then 81.3.
          setWeight(Math.round(value * 10) / 10);
          close();
        }}
      />
    </Section>
  );
};

/** Values against their goals, and the popups that change them. */
export const GoalsPart = () => (
  <TrivonaView style={styles.ground}>
    <Today />
    <Gears />
    <Comparisons />
    <Workouts />
    <Popups />
  </TrivonaView>
);
