// For other features. The screens load by themselves, each from its own file.
export { caloriesSchema, goalIndex, goalsData, type NutritionGoal } from './questionnaires/goals';
