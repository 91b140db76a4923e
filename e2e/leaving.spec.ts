/*
 * Checks that leaving the app, by signing out or by deleting the account, clears what it had
 * stored in the browser. Before each test a member signs in and the program is saved, so that
 * there is plenty to remove. `keptIn` then reads both stores, and the tests judge its length and
 * search it for traces of the member.
 */
import { expect, type Page } from '@playwright/test';
import {
  doubleTapIsOver,
  homeIsAtRest,
  LANGUAGES,
  openByLink,
  programIsSaved,
  resetService,
  signOut,
  startSignedIn,
} from './app';
import { test } from './onDisk';

const [, english] = LANGUAGES;
const { say } = english;

/** All that the app has stored in the browser. Long texts are in the database. */
const keptIn = (page: Page): Promise<Record<string, string>> =>
  page.evaluate(async () => {
    const answerOf = <Answer>(request: IDBRequest<Answer>) =>
      new Promise<Answer>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    const database = await answerOf(indexedDB.open('trivona'));
    const texts = database.transaction('texts').objectStore('texts');
    // Both lists come in the order of the keys, so equal places belong together. Both requests are
    // made before anything is awaited, as a transaction ends once it has nothing left to do.
    const [names, long] = await Promise.all([answerOf(texts.getAllKeys()), answerOf(texts.getAll())]);
    database.close();
    // The prefix keeps a text of the database from replacing one of the same name in
    // `localStorage`.
    return {
      ...localStorage,
      ...Object.fromEntries(names.map((name, place) => [`long ${name}`, long[place]])),
    };
  });

const lengthOf = (kept: object) => JSON.stringify(kept).length;

test.beforeEach(async ({ page, request }) => {
  await startSignedIn(page, english, await resetService(request));
  await homeIsAtRest(request);
  await programIsSaved(page);
  // If nothing had been stored, the tests below would pass without proving anything.
  expect(lengthOf(await keptIn(page))).toBeGreaterThan(300_000);
});

test('a sign-out leaves neither program nor token in the browser', async ({ page }) => {
  await signOut(page, english);
  await expect.poll(async () => lengthOf(await keptIn(page))).toBeLessThan(10_000);
  expect(JSON.stringify(await keptIn(page))).not.toMatch(/sara@|"ac"/);
});

test('a sign-out holds in a browser that stores nothing more', async ({ page }) => {
  await page.evaluate(() => {
    // From here on every write fails, until the reload brings the real method back. The sign-out
    // must hold without having written anything.
    Storage.prototype.setItem = () => {
      throw new DOMException('Full', 'QuotaExceededError');
    };
  });
  await signOut(page, english);
  await page.reload();
  await expect(page.getByRole('button', { name: say('Intro.buttons.haveAccount') })).toBeVisible();
});

test('a deleted account leaves nothing in the browser', async ({ page, request }) => {
  await openByLink(request, 'ProfileDeletion');
  await page.getByRole('link', { name: say('profile.deletion.button.positive.text') }).tap();
  await doubleTapIsOver(page);
  await page.getByRole('button', { name: say('profile.deletion.popup.btn.confirm'), exact: true }).tap();
  await expect(page.getByText(say('profile.deletion.confirmation.title.text'))).toBeVisible();
  // Read once and without polling: when the confirmation shows, the data must already be gone.
  const kept = await keptIn(page);
  expect(JSON.stringify(kept)).not.toMatch(/sara|@200|"ac"|ChartData/i);
  expect(lengthOf(kept)).toBeLessThan(10_000);
});
