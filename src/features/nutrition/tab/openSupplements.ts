import type { NutritionDay } from '../../../api/records';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import type { SubRecord } from '../../../store/state/program';
import type { NutritionProps } from './useNutrition';

/** The page lies in the stack of the tab, also when the meals lie over the tabs. */
export function openSupplements(
  { navigation, route }: NutritionProps,
  sub: SubRecord,
  payload: NutritionDay,
): void {
  services.FacebookManager.event('CheckSupplement', { type: 'banner' });
  const entry = State.getSchdEntry(State.getDefaultSub(), payload.day, payload.week, 'Supplement');
  const params = { entry, payload, is_demo: false, sub, showPreview: false, programType: 'Nutration' };
  if (route.name === 'Nutrations') navigation.navigate('Supplement', params);
  // Not as the stack's first page: the tab would have lost its meals.
  else
    navigation.navigate('Tabbed', {
      screen: 'Nutrations',
      params: { screen: 'Supplement', initial: false, params },
    });
}
