import { services } from '../../../runtime/services';
import { setIsNutritionIndicatorHidden } from '../../../store/globalActions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { NutritionProps } from './useNutrition';

export function openSettings(navigation: NutritionProps['navigation']): void {
  services.FacebookManager.event('Initiatenutisettingschange', { type: 'paid' });
  navigation.navigate('QuestionsListSystem', { from: 'Nutrition' });
  // Who eats by a fixed plan has now seen what the dot points at.
  if (!State.isMealProgramNotFixed()) root.dispatch(setIsNutritionIndicatorHidden(true));
}
