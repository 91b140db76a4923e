/*
 * Puts the nutrients of a day above its progress in calories. The two parts may describe different
 * meals: the nutrients come from `entry`, the calories are looked up by `day`.
 */
import { StyleSheet } from 'react-native';
import type { NutritionDay } from '../../../../api/records';
import { translate } from '../../../../i18n';
import { letters, Responsive, TrivonaText, TrivonaView } from '../../../../ui';
import { NutritionFacts } from './NutritionFacts';
import { NutritionProgress } from './NutritionProgress';
import { useCalories } from './useCalories';

const { rh } = Responsive;

const styles = StyleSheet.create({
  card: { gap: rh(8), backgroundColor: 'white' },
  title: { ...letters('Bold', 18, '#383838'), textAlign: 'left' },
});

interface NutritionGoalProps {
  /**
   * Not always `entry.day`: if day 4 repeats day 3, this is 4 and the entry may be that of day 3.
   */
  day: number;
  /** What the day shows, perhaps the meals of another day. */
  entry: NutritionDay;
  isNextWeek: boolean;
}

export function NutritionGoal({ day, entry, isNextWeek }: NutritionGoalProps) {
  // The hook also reloads the figures on focus and rerenders this card when the metrics in the
  // store change.
  const [eaten, target] = useCalories(day, isNextWeek);
  return (
    <TrivonaView style={styles.card}>
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {translate('GoalTracking.progress.nutration.dailyTargetText')}
      </TrivonaText>
      <NutritionFacts entry={entry} />
      <NutritionProgress
        label={translate('nutrition.goal.calories.progress.label')}
        currentProgress={eaten}
        progressLimit={target}
      />
    </TrivonaView>
  );
}
