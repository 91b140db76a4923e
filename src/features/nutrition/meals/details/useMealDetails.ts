/*
 * Holds the state and the actions of the page of one meal, which also serves to preview an
 * alternative before it is swapped in. Everything about the meal comes from the route's
 * parameters, while whether it is eaten is asked of `State` at each render and again at each
 * press. Finishing and swapping both leave the page through `leaveOnce`, so only the first of them
 * takes effect. Picking an alternative opens another page, where `replace` confirms the swap.
 */
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import type { MealElement } from '../../../../api/records';
import { getParam } from '../../../../helpers/routeParams';
import type { ScreenProps } from '../../../../runtime/routes';
import { services } from '../../../../runtime/services';
import { getConfigValue } from '../../../../store/ExperimentFlags';
import { State } from '../../../../store/state';
import type { RootState } from '../../../../store/types';
import { goBack } from '../../../../widgets/screen';
import { useCalendarDay } from '../../../../widgets/useCalendarDay';
import { isToday } from '../../plan/days';
import { energy } from '../../plan/figures';
import { replacementParams } from '../alternatives';
import { finishMeal } from '../finishMeal';
import { dishesOf } from '../meal';
import { swapMeal, useIsLeaving } from '../swapMeal';

export function useMealDetails(props: ScreenProps<'MealDetails'>) {
  const { navigation } = props;
  const { event } = services.FacebookManager;
  // Read once, so the buttons don't change while the page is open.
  const [hasFloatingButtons] = useState(() =>
    getConfigValue('app_config', 'nut_config', 'newchangebtn', true),
  );
  // Read only once: after midnight the open meal belongs to yesterday.
  const [day] = useState(() => State.getActiveDay('Nutration'));
  // This call and the next are there for the redraw alone: `isEaten` and `isFinishable` read the
  // date and `State` directly, which wouldn't update the page.
  useCalendarDay();
  useSelector(({ appState }: RootState) => appState.markedMeals);
  const [isChanging, setChanging] = useState(false);
  // A ref, because a second press can come before a new state would be rendered.
  const isLeaving = useRef(false);

  const meals = getParam(props, 'meals', {});
  const id = getParam(props, 'id');
  const title = getParam(props, 'title');
  const isNextWeek = getParam(props, 'isNextWeek', false);
  const isReplacing = getParam(props, 'replacementMode', false);
  const dish = dishesOf(meals)[0];
  const recipe: MealElement = dish?.element ?? {};
  const isLeavingPlan = useIsLeaving(recipe);
  // Functions, so that a press checks the present moment and not the last render.
  const isEaten = () => isToday(day, isNextWeek) && State.isMealEaten(id);
  const isFinishable = () => isToday(day, isNextWeek) && !isReplacing && energy(recipe) > 0;

  /** Presses while the screen is closing are ignored. */
  const leaveOnce = (leave: () => void) => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    leave();
  };

  const finish = () => {
    if (!isFinishable() || isEaten() || !State.checkForNetwork()) return;
    leaveOnce(() => {
      const onClickCheck = getParam(props, 'onClickCheck');
      if (onClickCheck) onClickCheck();
      else finishMeal({ element: { id: id ?? 0, name: title }, ...meals });
      // The first page of the tab asks how the meal was, so it must be in front.
      navigation.navigate('Nutrations', { screen: 'Nutrations' });
    });
  };

  /** For `FloatingControls`. `MealCheckerButton` records its presses itself. */
  const recordAndFinish = () => {
    // `finish` would refuse as well, but by then the event would be recorded a second time.
    if (isLeaving.current || isEaten()) return;
    event('finishmeal', { type: 'mealview' });
    finish();
  };

  const openAlternatives = () => {
    if (!State.checkForNetwork()) return;
    event('initiatemealchange');
    setChanging(true);
  };
  const pick = (alternative: MealElement) => {
    setChanging(false);
    // The id stays that of the meal in the plan, not of the alternative.
    navigation.navigate('MealDetails', { ...replacementParams(recipe, alternative, title), id, isNextWeek });
  };

  const replace = () =>
    leaveOnce(() => {
      event('verifiedmealchange');
      const [from, to] = [getParam(props, 'currentMeal')?.id, getParam(props, 'alternativeMeal')?.id];
      // Compared with undefined, so that an id of 0 counts. The page closes without waiting for
      // the answer.
      if (from !== undefined && to !== undefined) void swapMeal(from, to);
      goBack(navigation);
    });

  return {
    id,
    title,
    recipe,
    alternatives: (!isLeavingPlan && !isEaten() && dish?.replaces) || [],
    hasFloatingButtons,
    isFinishable: isFinishable(),
    isFinished: isEaten(),
    isReplacing,
    isChanging,
    stopChanging: () => setChanging(false),
    finish,
    recordAndFinish,
    openAlternatives,
    pick,
    replace,
  };
}
