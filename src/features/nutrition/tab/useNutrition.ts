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
 * The meals and their details read the day on view from the store: it is that of the copy in sight. Whoever comes back
 * to it sees it as it was, drawn anew only if somebody may have drawn or set another day meanwhile.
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

/** Which day and which of its two lists a copy of the screen shows. Next week is a copy of its own. */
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
    // Its eaten meals go with the day: whoever looks at today goes on with it at midnight.
    if (!isNextWeek && day === lastToday) selectDay(today);
  }
  // What the plan consists of is read from the store at each drawing: a reloaded plan shows at once.
  useSelector(({ subsState }: RootState) => subsState.subs);
  useSelector(({ appState }: RootState) => appState.nextWeekNutrition);
  useSelector(({ appState }: RootState) => repeatsOf(appState, isNextWeek));
  useSelector(({ appState }: RootState) => appState.markedMeals);

  useDayOnView(day);

  const askQuestions = useQuestionnaire(props.navigation, opened.goBack);
  const onFocus = useRef<() => void>(undefined);
  const visitedOn = useRef(dayOf());
  onFocus.current = () => {
    // The day that was left here yesterday isn't what somebody comes for.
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
    /** A later visit of the tab doesn't come from the challenge any more. */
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
