import { services } from '../../runtime/services';
import { root } from '../root';
import type { loadSubs } from './programLoad';

/** For those who may come before anybody has signed in: until then the code that loads a program isn't there. */
export const reloadProgram = (...how: Parameters<typeof loadSubs>): Promise<unknown> =>
  import('./programLoad').then(
    (programLoad) => root.dispatch(programLoad.loadSubs(...how)),
    services.SentryManager.logError,
  );
