import { restartApp } from './restart';

/** A page that was loaded so recently is the newest release. Reloading it would go on for ever. */
const YOUNG_MS = 10_000;

/**
 * Called when a part of the app repeatedly fails to load. After a new release, an open page asks for files that no
 * longer exist, and has to be reloaded. If the host doesn't answer, the connection is the reason, and the page stays.
 */
export async function takeNewRelease(): Promise<void> {
  if (performance.now() < YOUNG_MS) return;
  const host = await fetch('/', { method: 'HEAD', cache: 'no-store' }).catch(() => undefined);
  if (host?.ok) await restartApp();
}
