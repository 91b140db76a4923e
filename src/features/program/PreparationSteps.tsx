import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../i18n';
import { letters, RealProgressCircle, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets';

const { rh, rw } = Responsive;

const TICK = 900;
const STRIDES = [4, 6, 7];
const LAST = 99;

/** Only keeps company: the program comes when it comes. */
function usePassingTime(): number {
  const [percentage, setPercentage] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => {
      const stride = STRIDES[Math.floor(Math.random() * STRIDES.length)];
      setPercentage((reached) => Math.min(LAST, reached + stride));
    }, TICK);
    return () => clearInterval(timer);
  }, []);
  return percentage;
}

const ANALYSIS: TextKey = 'Prepare.Program.Info.Analysis.InProgress';
const CALORIES: TextKey = 'Prepare.Program.Calories.InProgress';
const WORKOUTS: TextKey = 'Prepare.Program.Workouts.InProgress';
const NUTRITION: TextKey = 'Prepare.Program.Nutration.InProgress';
const MISSIONS: TextKey = 'Prepare.Program.Daily.Missions.InProgress';

function stepsFor(focus: unknown): TextKey[] {
  if (focus === 'workouts') return [ANALYSIS, WORKOUTS, MISSIONS];
  if (focus === 'nutrition') return [ANALYSIS, CALORIES, NUTRITION, MISSIONS];
  return [ANALYSIS, CALORIES, WORKOUTS, NUTRITION, MISSIONS];
}

const styles = StyleSheet.create({
  root: { alignItems: 'center', gap: rh(24) },
  percentage: letters('Bold', 44, '#1C1C1C'),
  title: { ...letters('Bold', 26, '#1C1C1C'), textAlign: 'center' },
  steps: { gap: rh(14) },
  step: { flexDirection: 'row', alignItems: 'center', gap: rw(10) },
  text: { ...letters('Bold', 14, '#848484'), textAlign: 'left' },
  done: { color: '#1C1C1C' },
});

const RING = {
  size: rw(170),
  thickness: rw(8),
  unfilledColor: '#eaeaea',
  textStyle: styles.percentage,
};

/** What goes into the program, ticked off one by one. */
export function PreparationSteps({ focus }: { focus: unknown }) {
  const percentage = usePassingTime();
  const steps = stepsFor(focus);
  const title = translate('Program.Prepare.loading.title');
  return (
    <TrivonaView style={styles.root}>
      <RealProgressCircle showsText label={title} percentage={percentage} style={RING} />
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {title}
      </TrivonaText>
      <TrivonaView style={styles.steps}>
        {steps.map((step, place) => {
          const isDone = percentage >= (place / steps.length) * 100;
          const Sign = isDone ? SVG.GreenCheckCircle : SVG.GreyCheckCircle;
          return (
            <TrivonaView key={step} style={styles.step}>
              <Sign width={rw(22)} height={rw(22)} />
              <TrivonaText style={[styles.text, isDone && styles.done]}>{translate(step)}</TrivonaText>
            </TrivonaView>
          );
        })}
      </TrivonaView>
    </TrivonaView>
  );
}
