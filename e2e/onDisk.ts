import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type BrowserContext, test as base, mergeTests, type Page } from '@playwright/test';
import { test as accessible } from './accessible';

interface Browser {
  /** Closes the browser if it runs, and starts it again with the same profile. */
  start(): Promise<BrowserContext>;
}

/**
 * The browser stores its data on disk, as those of real users do. The other journeys run in private windows, which
 * don't.
 */
const onDisk = base.extend<{ ownBrowser: Browser; restart: () => Promise<Page> }>({
  ownBrowser: async (
    { playwright, browserName, baseURL, viewport, locale, timezoneId, hasTouch, isMobile },
    use,
  ) => {
    const profile = await mkdtemp(join(tmpdir(), 'profile-'));
    const options = { baseURL, viewport, locale, timezoneId, hasTouch, isMobile };
    let running: BrowserContext | undefined;
    await use({
      async start() {
        await running?.close();
        running = await playwright[browserName].launchPersistentContext(profile, options);
        return running;
      },
    });
    await running?.close();
    await rm(profile, { recursive: true, force: true });
  },
  context: async ({ ownBrowser }, use) => use(await ownBrowser.start()),
  restart: async ({ ownBrowser }, use) => use(async () => (await ownBrowser.start()).newPage()),
});

/** For journeys that reload the page or restart the browser. */
export const test = mergeTests(accessible, onDisk);
