/*
 * Connects the kinds of question in the chat script with the components that ask them. The `model`
 * number of a step is looked up in `INPUTS`, and the component found there gets the step among its
 * props. Several models share a component, for instance `NumberInput` for height and squats, which
 * can tell from `step` what is being asked.
 */
import type { ComponentType } from 'react';
import { CHAT_MODELS as ASKS } from '../models';
import { AgeInput } from './AgeInput';
import { ChoicesInput } from './ChoicesInput';
import { WeekDaysInput, WorkoutDaysInput } from './dayInputs';
import { FatInput } from './FatInput';
import { IngredientsInput } from './IngredientsInput';
import { LevelInput, NutrationActivityLevel } from './levelInputs';
import { MealProgramInput } from './MealProgramInput';
import {
  NutrationFoodType,
  NutritionMealsOptions,
  NutritionMealsRate,
  NutritionMealsType,
} from './mealChoices';
import { NameInput } from './NameInput';
import { NumberInput } from './NumberInput';
import { NutrationExcludeItems } from './NutrationExcludeItems';
import { NutrationMealsCount } from './NutrationMealsCount';
import { ToolsInput } from './ToolsInput';
import type { InputProps } from './types';

/**
 * Partial, because not every model has an input: `ASKS.Info`, a line of the trainer, has no entry,
 * so a lookup gives undefined and the caller has to handle that. The keys are the numbers behind
 * the names. If two names had the same number, they would share one entry and the later line would
 * win.
 */
export const INPUTS: Partial<Record<number, ComponentType<InputProps>>> = {
  [ASKS.Name]: NameInput,

  [ASKS.Height]: NumberInput,
  [ASKS.Weight]: NumberInput,
  [ASKS.weight_goal]: NumberInput,
  [ASKS.Fat]: FatInput,
  [ASKS.Age]: AgeInput,

  [ASKS.ContinuesPractice]: NumberInput,
  [ASKS.PullUp]: NumberInput,
  [ASKS.Dips]: NumberInput,
  [ASKS.Pushups]: NumberInput,
  [ASKS.Squat]: NumberInput,
  [ASKS.Stairs]: NumberInput,
  [ASKS.Tools]: ToolsInput,
  [ASKS.Level]: LevelInput,
  [ASKS.WorkoutDays]: WorkoutDaysInput,
  [ASKS.WeekDays]: WeekDaysInput,

  [ASKS.Choice]: ChoicesInput,
  [ASKS.Special]: ChoicesInput,
  [ASKS.LastPractice]: ChoicesInput,
  [ASKS.MuscleUp]: ChoicesInput,
  [ASKS.TrainingTarget]: ChoicesInput,
  [ASKS.PorogressSpeed]: ChoicesInput,
  [ASKS.NutOptions]: ChoicesInput,
  [ASKS.TrainingMode]: ChoicesInput,

  [ASKS.NutritionLevel]: NutrationActivityLevel,
  [ASKS.mealProgramType]: MealProgramInput,
  [ASKS.FoodType]: NutrationFoodType,
  [ASKS.ExcludeItems]: NutrationExcludeItems,
  [ASKS.MealsType]: NutritionMealsType,
  [ASKS.MealsCount]: NutrationMealsCount,
  [ASKS.MealOptions]: NutritionMealsOptions,
  [ASKS.MealsRate]: NutritionMealsRate,
  [ASKS.breakfastIngredients]: IngredientsInput,
  [ASKS.launchIngredients]: IngredientsInput,
  [ASKS.dinnerIngredients]: IngredientsInput,
};
