/*
 * Shows the protein, fat and carbohydrates of a day in a row of three equal cells. The figures
 * come from `macrosOf`, which adds them up over the day's sections.
 */
import { StyleSheet } from 'react-native';
import type { NutritionDay } from '../../../../api/records';
import { shownNumber, type TextKey, translate } from '../../../../i18n';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../../ui';
import { type Macros, macrosOf } from './dayFigures';

const { rh } = Responsive;
const BORDER = COLORS.primary.elderWhite;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    paddingVertical: rh(12),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: BORDER,
  },
  cell: { flex: 1, alignItems: 'center' },
  divided: { borderStartWidth: 1, borderColor: BORDER },
  title: { ...letters('SemiBold', 14, COLORS.text.t500), textAlign: 'center' },
  value: { ...letters('Bold', 18, COLORS.text.t900), textAlign: 'center' },
});

/**
 * Sets the order of the cells. The names are keys of `Macros`, so the figure and its title can't
 * drift apart; each cell after the first draws the dividing line.
 */
const CELLS: [keyof Macros, TextKey][] = [
  ['Protein', 'Nutrition.MealsGrams.protein'],
  ['Fat', 'Nutrition.MealsGrams.fat'],
  ['Carbs', 'Nutrition.MealsGrams.carbs'],
];

export function NutritionFacts({ entry }: { entry: NutritionDay }) {
  // Rounded after adding up: 700 and 800 make 1500, shown as 2 grams.
  const macros = macrosOf(entry);
  // One missing nutrient hides the whole box, so no partial figures appear.
  if (!macros) return null;
  return (
    <TrivonaView style={styles.box}>
      {CELLS.map(([name, title], at) => (
        <TrivonaView key={name} accessible style={[styles.cell, at > 0 && styles.divided]}>
          <TrivonaText style={styles.title}>{translate(title)}</TrivonaText>
          <TrivonaText style={styles.value}>
            {`${shownNumber(macros[name])} ${translate('gram.initials')}`}
          </TrivonaText>
        </TrivonaView>
      ))}
    </TrivonaView>
  );
}
