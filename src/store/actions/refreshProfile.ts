import type { Deferred } from '../types';
import { UserMe } from './userRefresh';

/** Has the profile show what the service has. */
export const refreshProfile = (): Deferred<Promise<boolean>> => UserMe(false, false);
