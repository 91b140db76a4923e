/*
 * Keeps the selected meal program until the user continues, then sends it with its translated
 * text.
 */
import { useState } from 'react';
import { translate } from '../../../i18n';
import { type MealProgram, MealsOptions } from '../../../widgets/inputs';
import type { InputProps } from './types';

export function MealProgramInput({ value, onAnswer }: InputProps) {
  const [program, setProgram] = useState(value as MealProgram | '');
  // Only 'fixed' gets the fixed text; any other value gets the diverse one.
  const text = translate(program === 'fixed' ? 'fixed.meal.text' : 'diverse.meal.text');
  return (
    <MealsOptions
      withToolTip
      selectedProgram={program}
      onSelectMealProgram={setProgram}
      onContinuePressed={() => onAnswer({ value: program, text })}
    />
  );
}
