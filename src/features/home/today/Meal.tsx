/*
 * Reads the next meal of the day and shows it as a card. Once the plan is prepared, a press stores
 * the active day and then opens the page of that meal; before that, a press leads to `Nutrations`.
 * Without a next meal, nothing is drawn.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { MealTask, wordsOf } from './MealTask';
import { isPlanPrepared, nextMeal } from './mealOfDay';
import { useToday } from './useToday';

/**
 * Builds a new object on each call, so its fields are compared with `shallowEqual`.
 */
function readNext() {
  const next = nextMeal();
  return next && { ...wordsOf(next.meal), isDone: next.isDone };
}

/** Milliseconds to store the active day, which the page of the meal reads when it opens. */
const BEFORE_PAGE = 200;

/** The next meal of a member's day. */
export function Meal({ hideProgressBar }: { hideProgressBar?: boolean }) {
  const navigation = useNavigation();
  const next = useToday(readNext, shallowEqual);
  const isPrepared = useSelector(isPlanPrepared);
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(opening.current), []);
  if (!next) return null;

  const gotoMeal = () => {
    // Read again at the press, as the card holds only words and not the meal itself.
    const meal = nextMeal()?.meal;
    if (!meal) return;
    services.FacebookManager.event('viewmeal', { type: 'checklist' });
    State.setActiveDay(State.getToday('Nutration'));
    // A second press within the delay replaces the first timer, so the page opens once.
    clearTimeout(opening.current);
    opening.current = setTimeout(() => {
      const { id, name } = meal.element;
      if (navigation.isFocused()) navigation.navigate('MealDetails', { id, title: name, meals: meal });
    }, BEFORE_PAGE);
  };
  return (
    <MealTask
      meal={isPrepared ? next : undefined}
      isCompleted={next.isDone}
      hideProgressBar={hideProgressBar}
      onPress={isPrepared ? gotoMeal : () => navigation.navigate('Nutrations')}
    />
  );
}
