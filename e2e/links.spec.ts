/*
 * Opens pages the way a pushed message does and checks that they stand on their own. The first
 * test visits every page that a link may open, and looks for content, a way back, and the absence
 * of errors and of requests that change data. The second pushes web addresses and checks which
 * open inside the app, which in a tab of their own, and which not at all. Both need the home at
 * rest before the first link, as they tell by `todayWorkout` whether a page lies over it.
 */
import { expect, type Page, type Request } from '@playwright/test';
import { test } from './accessible';
import {
  control,
  homeIsAtRest,
  LANGUAGES,
  openByLink,
  resetService,
  skipMealTour,
  startSignedIn,
} from './app';
import { CLOSED, OPEN } from './linkedPages';
import { SERVICE_OF_PAGE } from './ports';

/** Requests with a body that don't change the user's data, or only count what was opened. */
const HARMLESS = /^\/(analytics|metric\/(get|muscles))\/|^\/api\/(sub\/followCount|program\/trainers)$/;

/** Collects errors and requests that change data, which opening a page must not cause, and the open requests. */
function watch(page: Page) {
  const faults: string[] = [];
  const loads = new Set<Request>();
  // Finished and failed requests both leave the set, so a size of 0 means that nothing is on its
  // way.
  page.on('request', (request) => loads.add(request));
  page.on('requestfinished', (request) => loads.delete(request));
  page.on('requestfailed', (request) => loads.delete(request));
  page.on('pageerror', ({ message }) => faults.push(message));
  page.on('console', (line) => line.type() === 'error' && faults.push(line.text()));
  page.on('request', (request) => {
    const { pathname } = new URL(request.url());
    // A POST to `/metric/get/` passes as reading, while a PATCH of `/api/user/info` is noted as a
    // fault.
    const isReading = ['GET', 'OPTIONS'].includes(request.method()) || HARMLESS.test(pathname);
    if (!isReading) faults.push(`${request.method()} ${pathname}`);
  });
  return { faults, loads };
}

// The languages share the pages between them, as opening each in every language would take longer.
// With two, the first takes the places 0, 2, 4 and the second 1, 3, 5.
for (const [half, language] of LANGUAGES.entries()) {
  const { dir, say } = language;
  test(`each page can be opened by its name alone, and left again (${dir})`, async ({ page, request }) => {
    const token = await resetService(request);
    await skipMealTour(request, token);
    // Otherwise a request for permission would cover the page.
    await control(request, 'health', { isPermitted: true }, 'PATCH');
    await startSignedIn(page, language, token);
    await homeIsAtRest(request);
    const home = page.getByTestId('todayWorkout');
    const wayBack = page
      .getByRole('button', {
        name: new RegExp(`^(${['screen.back', 'screen.close', 'levelEnd.continue'].map(say).join('|')})$`),
      })
      .filter({ visible: true });
    const content = page.locator('iframe').or(page.getByText(/\S/)).filter({ visible: true });
    // Starts only now, because signing in sends requests of its own that would count as faults.
    const { faults, loads } = watch(page);

    // If one of these opened, the first page below would not lead back to the home.
    for (const name of [...CLOSED, 'PageOfALaterVersion']) await openByLink(request, name);
    for (const name of OPEN.filter((_, place) => place % LANGUAGES.length === half)) {
      await test.step(name, async () => {
        await openByLink(request, name);
        await expect(home, `${name} opens`).toBeHidden();
        await expect(content.first(), `${name} shows something`).toBeVisible();
        // iPhones have no back key.
        await expect(wayBack.first(), `${name} has a way back`).toBeVisible();
        // Waits for all answers, because drawing them may fail as well.
        await expect.poll(() => loads.size, { intervals: [50] }).toBe(0);
        await page.keyboard.press('Escape');
        await expect(home, `${name} can be left`).toBeVisible();
        // `splice` empties the list while reading it, so the faults of one page are not blamed on
        // the next.
        expect(faults.splice(0), name).toEqual([]);
      });
    }
  });
}

test("a pushed page opens in the app only if it is the service's own", async ({ page, context, request }) => {
  const token = await resetService(request);
  await skipMealTour(request, token);
  await startSignedIn(page, LANGUAGES[1], token);
  await homeIsAtRest(request);
  const strangers = /^https?:..(old.localhost|localhost@evil.test)/;
  // The test answers for the strangers itself, so it needs no network.
  await context.route(strangers, (route) => route.fulfill({ body: 'Somebody else' }));
  const tabs: string[] = [];
  context.on('page', (tab) => tabs.push(tab.url()));
  const push = (link: string) =>
    control(request, 'push', { opened: true, data: { action: 'web_url', link, force_login: 'true' } });
  const site = `http://${SERVICE_OF_PAGE}`;

  await push(`${site}/faq?u=THEIRS`);
  // The token of the member replaces whatever the link has brought as `u`.
  await expect(page.locator('iframe')).toHaveAttribute('src', `${site}/faq?u=${token}`);
  await page.keyboard.press('Escape');
  // The first host only ends like the service's own. In the second, `localhost` is a user name,
  // and the host is what follows the @ sign.
  for (const stranger of [
    `${site.replace('localhost', 'old.localhost')}/faq`,
    'https://localhost@evil.test/',
  ]) {
    // Waits from before the push, so that a tab that opens quickly is not missed.
    const opened = context.waitForEvent('page');
    await push(stranger);
    const tab = await opened;
    await expect(tab.getByText('Somebody else')).toBeVisible();
    expect(tab.url()).not.toContain(token);
    await expect(page.locator('iframe')).toHaveCount(0);
    await tab.close();
    await page.keyboard.press('Escape');
    await expect(page.getByTestId('todayWorkout')).toBeVisible();
  }
  // Emptied in place, because the listener above goes on adding to this same list.
  tabs.length = 0;
  for (const nowhere of ['javascript:alert(1)', 'file:///etc/passwd', 'intent://x#Intent;end'])
    await push(nowhere);
  // That nothing opens can't be awaited, so a wrong tab gets a second to appear.
  await page.waitForTimeout(1000);
  await expect(page.getByTestId('todayWorkout')).toBeVisible();
  expect(tabs).toEqual([]);
});
