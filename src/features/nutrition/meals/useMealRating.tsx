import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { State } from '../../../store/state';
import type { MarkedMeal } from '../../../store/types';
import type { Feeling } from '../../../widgets/popups/FacesPopup';
import { MealFeedbackPopup } from './MealFeedbackPopup';
import { rateMeal } from './rateMeal';

/** The list that the user comes back to stands still by then. */
const POPUP_DELAY_MS = 500;

/**
 * Asks how the last meal was at the first visit after it was finished, from wherever that was. `showMeals` brings the
 * meals into view; the screen that uses it places `popup`.
 */
export function useMealRating(showMeals: () => void) {
  const [isComing, setComing] = useState(false);
  const [meal, setMeal] = useState<MarkedMeal>();

  const ask = useRef<() => (() => void) | undefined>(undefined);
  ask.current = () => {
    if (!State.getUnratedMeal()) return undefined;
    showMeals();
    setComing(true);
    const timer = setTimeout(() => {
      // After midnight it is nobody's question any more.
      const unrated = State.getUnratedMeal();
      setMeal(unrated);
      setComing(unrated !== undefined);
    }, POPUP_DELAY_MS);
    // Whoever is led away before the answer is asked again at the next visit.
    return () => {
      clearTimeout(timer);
      setMeal(undefined);
      setComing(false);
    };
  };
  useFocusEffect(useCallback(() => ask.current?.(), []));

  const getMealFeedback = (feeling: Feeling) => {
    setMeal(undefined);
    setComing(false);
    if (meal) rateMeal(feeling, meal);
  };
  const popup = meal?.question && (
    <MealFeedbackPopup points={meal.question.points} getMealFeedback={getMealFeedback} />
  );
  /** Whatever else wants to open waits for the answer. */
  return { isAsking: isComing, popup };
}
