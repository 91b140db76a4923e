import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { State } from '../../../store/state';
import type { MarkedMeal } from '../../../store/types';
import type { Feeling } from '../../../widgets/popups/FacesPopup';
import { MealFeedbackPopup } from './MealFeedbackPopup';
import { rateMeal } from './rateMeal';

/** Time for the list to come to rest after the user has returned to it. */
const POPUP_DELAY_MS = 500;

/**
 * Asks how the last finished meal was as soon as the user visits the screen, wherever the meal was finished.
 * `showMeals` has to bring the meals into view. The caller has to render `popup`.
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
      // Read again, because the question is dropped at midnight.
      const unrated = State.getUnratedMeal();
      setMeal(unrated);
      setComing(unrated !== undefined);
    }, POPUP_DELAY_MS);
    // Users who leave without an answer are asked again at the next visit.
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
  /** While `isAsking` is true, nothing else should open. */
  return { isAsking: isComing, popup };
}
