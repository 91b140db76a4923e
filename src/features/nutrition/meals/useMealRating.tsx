import { useEffect, useRef, useState } from 'react';
import type { MealElement, MealSection } from '../../../api/records';
import type { Feeling } from '../../../widgets/popups/FacesPopup';
import { finishMeal } from './finishMeal';
import { MealFeedbackPopup } from './MealFeedbackPopup';
import { recipeOf } from './meal';
import { rateMeal } from './rateMeal';

/** The list that the user comes back to stands still by then. */
const POPUP_DELAY_MS = 500;

interface RatedMeal {
  element: MealSection['element'];
  recipe: MealElement;
}

/** Asks how a finished meal was. The screen that uses it places `popup`. */
export function useMealRating() {
  const [state, setState] = useState<'idle' | 'coming' | 'open'>('idle');
  /** What the question is about, until it is answered. */
  const asked = useRef<RatedMeal>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const getMeal = (element: MealSection['element'], recipe: MealElement) => {
    asked.current = { element, recipe };
  };
  const showMealFeedbackPopup = () => setState('open');

  /** Takes over a meal that was finished away from the nutrition tab. */
  const doFinishMeal = (section: MealSection) => {
    if (!finishMeal(section)) return;
    getMeal(section.element, recipeOf(section) ?? {});
    setState('coming');
    timer.current = setTimeout(showMealFeedbackPopup, POPUP_DELAY_MS);
  };

  const getMealFeedback = (feeling: Feeling) => {
    setState('idle');
    const meal = asked.current;
    asked.current = undefined;
    // A second tap, before the popup is away, answers nothing.
    if (meal) rateMeal(feeling, meal.element, meal.recipe);
  };

  const popup = <MealFeedbackPopup show={state === 'open'} getMealFeedback={getMealFeedback} />;
  /** Whatever else wants to open waits for the answer. */
  const isAsking = state !== 'idle';
  return { doFinishMeal, getMeal, showMealFeedbackPopup, isAsking, popup };
}
