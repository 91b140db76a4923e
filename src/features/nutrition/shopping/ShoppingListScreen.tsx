/*
 * Reads the list from the stored plan of the week and hands it to `ShoppingList`, inside a screen
 * with header and scrolling. Without a plan the list is undefined, which ends in the empty state.
 */
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store';
import type { RootState } from '../../../store/types';
import { BusyScreen } from '../../../widgets/screen';
import { useWeekOfPlan } from '../plan/useWeekOfPlan';
import { shoppingListOf } from './lists';
import { ShoppingList } from './ShoppingList';

/** This week's list on a page of its own, for links and notifications. */
export function ShoppingListScreen({ navigation }: ScreenProps<'ShoppingList'>) {
  useWeekOfPlan();
  // The result isn't needed: the subscription renders the screen again when `subs` changes, and
  // the plan is then read anew.
  useSelector(({ subsState }: RootState) => subsState.subs);
  const list = shoppingListOf(State.getWeekNutrition());
  return (
    <BusyScreen
      navigation={navigation}
      title={translate('Nutrition.titles.ShoppingList')}
      fluidHeader
      disablePadding
    >
      <ShoppingList list={list} navigation={navigation} />
    </BusyScreen>
  );
}
