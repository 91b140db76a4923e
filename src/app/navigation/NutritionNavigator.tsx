import { createStack } from './createStack';
import { lazyScreen } from './lazyScreen';
import { rootRoutes } from './routes';

export const NutritionNavigator = createStack({
  Nutrations: rootRoutes.NutrationsScreen,
  Supplement: lazyScreen(
    async () => (await import('../../features/nutrition/supplements/Supplement')).Supplement,
  ),
});
