import { services } from '../../runtime/services';
import { root } from '../root';
import type { loadSubs } from './programLoad';

/** For code that may run before anybody has signed in: until then, `programLoad` isn't loaded. */
export const reloadProgram = (...how: Parameters<typeof loadSubs>): Promise<unknown> =>
  import('./programLoad').then(
    (programLoad) => root.dispatch(programLoad.loadSubs(...how)),
    services.SentryManager.logError,
  );
