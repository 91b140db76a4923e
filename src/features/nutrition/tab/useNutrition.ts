import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { getParam } from '../../../helpers/routeParams';
import { currentAppState, watchAppState } from '../../../platform/appState';
import { dayOf } from '../../../platform/dates';
import type { ScreenProps } from '../../../runtime/routes';
import { repeatsOf } from '../../../store/mealWeeks';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { goBack } from '../../../widgets/screen';
import { useWeekOfPlan } from '../plan/useWeekOfPlan';
import type { NutritionParams } from './routes';
import { useQuestionnaire } from './useQuestionnaire';

export type NutritionProps = ScreenProps<'Nutrations' | 'NutrationsScreen'>;
export type NutritionTab = 'Nutration' | 'ShoppingList';

const firstDay = (isNextWeek: boolean) => (isNextWeek ? 1 : State.getToday('Nutration'));

/**
 * The meals and their details read the active day from the store, so the copy of the screen that is in front has to set
 * it. On return, a copy is redrawn only if it was drawn in the background or another day was set meanwhile.
 */
function useDayOnView(day: number): void {
  const navigation = useNavigation();
  const [, redraw] = useState(0);
  const isDrawnAside = useRef(false);
  isDrawnAside.current = !navigation.isFocused();
  if (!isDrawnAside.current) {
    State.setActiveDay(day);
    State.setActiveWeek(State.getWeek());
  }
  useFocusEffect(
    useCallback(() => {
      const isOther = State.getActiveDay() !== day || State.getActiveWeek() !== State.getWeek();
      if (isDrawnAside.current || isOther) redraw((count) => count + 1);
    }, [day]),
  );
}

/** The day and the tab that a copy of the screen shows. Next week is opened as another copy. */
export function useNutrition(props: NutritionProps) {
  const [opened] = useState(() => ({
    subId: getParam(props, 'id'),
    isNextWeek: getParam(props, 'isNextWeek', false),
    goBack: getParam(props, 'goBack', false),
    onLeave: getParam(props, 'onFinishOnBoardingPremium'),
  }));
  const { isNextWeek, onLeave } = opened;
  const [day, selectDay] = useState(() => firstDay(isNextWeek));
  const [tab, selectTab] = useState<NutritionTab>('Nutration');
  useWeekOfPlan();
  const today = State.getToday('Nutration');
  const [lastToday, setLastToday] = useState(today);
  if (today !== lastToday) {
    setLastToday(today);
    // If the user is looking at today, the screen moves on to the new day at midnight: the meals eaten yesterday are no
    // longer marked.
    if (!isNextWeek && day === lastToday) selectDay(today);
  }
  // The plan is read from the store at each drawing. These redraw the screen when it has changed.
  useSelector(({ subsState }: RootState) => subsState.subs);
  useSelector(({ appState }: RootState) => appState.nextWeekNutrition);
  useSelector(({ appState }: RootState) => repeatsOf(appState, isNextWeek));
  useSelector(({ appState }: RootState) => appState.markedMeals);

  useDayOnView(day);

  const askQuestions = useQuestionnaire(props.navigation, opened.goBack);
  const onFocus = useRef<() => void>(undefined);
  const visitedOn = useRef(dayOf());
  onFocus.current = () => {
    // On a new day, the day that was selected yesterday is no longer of interest.
    if (!isNextWeek && visitedOn.current !== dayOf()) selectDay(State.getToday('Nutration'));
    visitedOn.current = dayOf();
    if (tab === 'Nutration') askQuestions();
  };
  useFocusEffect(useCallback(() => onFocus.current?.(), []));

  useEffect(
    () => watchAppState(currentAppState(), { onReturn: () => selectDay(State.getToday('Nutration')) }),
    [],
  );
  useEffect(() => () => onLeave?.(), [onLeave]);

  const isOverTabs = props.route.name === 'NutrationsScreen';
  const isFromChallenge = (props.route.params as NutritionParams | undefined)?.challengeBackButton === true;
  return {
    ...opened,
    isOverTabs,
    hasWayBack: isOverTabs || isNextWeek || isFromChallenge,
    /** The next visit of the tab doesn't come from the challenge. */
    leave() {
      if (isFromChallenge) props.navigation.setParams({ challengeBackButton: false });
      goBack(props.navigation);
    },
    day,
    selectDay,
    tab,
    selectTab,
    showToday() {
      selectDay(State.getToday('Nutration'));
      selectTab('Nutration');
    },
  };
}

export type NutritionView = ReturnType<typeof useNutrition>;
