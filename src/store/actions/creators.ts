import type { loadSubs } from './programLoad';

/**
 * The creators that would import their callers in a circle: a program load fetches the server's events, and an
 * event starts a program load. Their own files fill them in.
 */
export const creators = {} as { loadSubs: typeof loadSubs };
