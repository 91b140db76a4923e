import type { LiveClass } from '../../api/records';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** The video of a class. */
      SessionPlayer: { item: LiveClass } | undefined;
    }
  }
}
