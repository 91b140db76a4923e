import { services } from '../../../runtime/services';
import { setIsNutritionIndicatorHidden } from '../../../store/globalActions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { NutritionProps } from './useNutrition';

export function openSettings(navigation: NutritionProps['navigation']): void {
  services.FacebookManager.event('Initiatenutisettingschange', { type: 'paid' });
  navigation.navigate('QuestionsListSystem', { from: 'Nutrition' });
  // The dot on the settings button is for users with a fixed plan, who have now seen what it points at.
  if (!State.isMealProgramNotFixed()) root.dispatch(setIsNutritionIndicatorHidden(true));
}
