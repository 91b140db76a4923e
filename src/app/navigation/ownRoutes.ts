import type { Program } from '../../api/records';
import type { PageOf, TabName } from '../../runtime/routes';
import type { FeedsPage } from './FeedsNavigator';
import type { WorkoutsPage } from './WorkoutsNavigator';

/**
 * Without a screen of their own until their features exist. Who builds one moves its line to the feature's
 * `routes.ts` and enters the screen in the table of `routes.ts` here.
 */
export interface ComingRoutes {
  Invitation: undefined;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList extends ComingRoutes {
      /** The splash. */
      Home: undefined;
      /** `goTo` opens that tab, once. */
      Tabbed:
        | ({ goTo?: TabName; program?: Program; flow?: string } & Partial<PageOf<'Nutrations'>>)
        | undefined;
      /** In place of a page that isn't built yet. */
      ComingPage: undefined;
      Landing: undefined;
      WorkoutsNavigator: PageOf<WorkoutsPage> | undefined;
      More: undefined;
      FeedsNavigator: PageOf<FeedsPage> | undefined;
    }
  }
}
