import { createStack } from './createStack';
import { emptyPage } from './EmptyPage';

/** The nutrition tab. */
export const NutritionNavigator = createStack({ Nutrations: emptyPage('trivona.tab.nutrition') });
