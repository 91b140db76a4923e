/*
 * Derives all it shows from the given percentage and keeps no state or timer of its own. The ring
 * shows the number, and each step compares its place in the list with it, so a falling percentage
 * takes ticks away again.
 */
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../i18n';
import { AppColors, letters, RealProgressCircle, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  root: { alignItems: 'center', gap: rh(24) },
  percentage: letters('Bold', 44, '#1C1C1C'),
  title: { ...letters('Bold', 26, '#1C1C1C'), textAlign: 'center' },
  steps: { gap: rh(14) },
  step: { flexDirection: 'row', alignItems: 'center', gap: rw(10) },
  text: { ...letters('Bold', 14, AppColors.dimGray), textAlign: 'left' },
  done: { color: '#1C1C1C' },
});

const RING = {
  size: rw(170),
  thickness: rw(8),
  unfilledColor: '#eaeaea',
  textStyle: styles.percentage,
};

interface StepsProgressProps {
  title: string;
  percentage: number;
  /**
   * No key may occur twice, as it also identifies the row for React.
   */
  steps: readonly TextKey[];
}

/** A wait with a list of what is being done. The steps are ticked off at even intervals. */
export const StepsProgress = ({ title, percentage, steps }: StepsProgressProps) => (
  <TrivonaView style={styles.root}>
    <RealProgressCircle showsText label={title} percentage={percentage} style={RING} />
    <TrivonaText accessibilityRole="header" style={styles.title}>
      {title}
    </TrivonaText>
    <TrivonaView style={styles.steps}>
      {steps.map((step, place) => {
        // A step is ticked when its part of the wait begins. With 4 steps the limits are 0, 25, 50
        // and 75: the first is ticked at once, and at 60 the first three are.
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
