import { restartApp } from './restart';

/** A page this young has the newest release: loading it once more would only start over, again and again. */
const YOUNG_MS = 10_000;

/**
 * For when a part of the app can't be fetched again and again: after a new release an open page asks for files that
 * are gone, and only the new page knows the new ones. Without an answer from the host it's the line, and the page stays.
 */
export async function takeNewRelease(): Promise<void> {
  if (performance.now() < YOUNG_MS) return;
  const host = await fetch('/', { method: 'HEAD', cache: 'no-store' }).catch(() => undefined);
  if (host?.ok) await restartApp();
}
