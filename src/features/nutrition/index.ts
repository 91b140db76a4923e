// Exports for other features. Screens aren't among them: the navigator loads each from its own file.

export { recipeOf } from './meals/meal';
export { areNotes, mealsOfToday, sectionsOfToday } from './meals/mealsOfToday';
export { planDay, shownDay } from './plan/days';
export { caloriesSchema, goalIndex, goalsData, type NutritionGoal } from './questionnaires/goals';
