import type { NutritionDay } from '../../../api/records';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import type { SubRecord } from '../../../store/state/program';
import type { NutritionProps } from './useNutrition';

/** The page belongs to the navigator of the nutrition tab, even if the meals are shown on a page over the tabs. */
export function openSupplements(
  { navigation, route }: NutritionProps,
  sub: SubRecord,
  payload: NutritionDay,
): void {
  services.FacebookManager.event('CheckSupplement', { type: 'banner' });
  const entry = State.getSchdEntry(State.getDefaultSub(), payload.day, payload.week, 'Supplement');
  const params = { entry, payload, is_demo: false, sub, showPreview: false, programType: 'Nutration' };
  if (route.name === 'Nutrations') navigation.navigate('Supplement', params);
  // With `initial: false` the meals stay the first page of the tab.
  else
    navigation.navigate('Tabbed', {
      screen: 'Nutrations',
      params: { screen: 'Supplement', initial: false, params },
    });
}
