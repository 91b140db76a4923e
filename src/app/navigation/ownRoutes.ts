import type { Program } from '../../api/records';
import type { PageOf, TabName } from '../../runtime/routes';
import type { FeedsPage } from './FeedsNavigator';
import type { WorkoutsPage } from './WorkoutsNavigator';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** The splash, not the home tab: that is `Landing`. */
      Home: undefined;
      /** `goTo` opens that tab, once. */
      Tabbed:
        | ({ goTo?: TabName; program?: Program; flow?: string } & Partial<PageOf<'Nutrations'>>)
        | undefined;
      Landing: undefined;
      WorkoutsNavigator: PageOf<WorkoutsPage> | undefined;
      More: undefined;
      FeedsNavigator: PageOf<FeedsPage> | undefined;
    }
  }
}
