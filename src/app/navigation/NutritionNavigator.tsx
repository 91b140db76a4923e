import { createStack } from './createStack';
import { rootRoutes } from './routes';

/** The nutrition tab. */
export const NutritionNavigator = createStack({ Nutrations: rootRoutes.NutrationsScreen });
