import type { Actions } from './index';

/**
 * All creators, for the few that would import each other in a circle: a program load fetches the server's
 * events, and an event starts a program load. `index.ts` fills it.
 */
export const creators = {} as typeof Actions;
