/*
 * Checks what the browser keeps for a signed-in member: over a restart, on the next day, with a
 * database that gives no answer, and between two open pages. Before each journey the service is
 * reset and a member signs in. `programIsSaved` then has to pass, because the journeys go on to
 * restart, reload or delete the database. `restart` returns a new page on the same profile.
 */
import { expect, type Page } from '@playwright/test';
import {
  chooseLanguage,
  doubleTapIsOver,
  LANGUAGES,
  programIsSaved,
  resetService,
  signIn,
  signOut,
} from './app';
import { test } from './onDisk';

const [, english] = LANGUAGES;
const { say } = english;
const DAY = 24 * 60 * 60 * 1000;

test.use({ locale: english.locale });
test.beforeEach(async ({ page, request }) => {
  await resetService(request);
  await chooseLanguage(page, english);
  await signIn(page, english);
  await programIsSaved(page);
});

test('a member finds the water again after the browser has ended, and the program on the next day', async ({
  page,
  restart,
}) => {
  const expectHome = async (on: Page, water: RegExp) => {
    await expect(on.getByTestId('todayWorkout')).toHaveText(/.+/);
    await expect(on.getByText(water)).toBeVisible();
  };
  await page.getByRole('button', { name: say('water.banner.add.btn') }).tap();
  await doubleTapIsOver(page);
  await page.getByRole('button', { name: say('water.logging.modal.add') }).tap();
  await expect(page.getByText(/^250 of 2,000/)).toBeVisible();
  const measured = () => page.evaluate(() => localStorage.getItem('METRICS_STORAGE'));
  // The screen counts 250 while the storage holds 0.25. The poll makes sure that the value is
  // stored before the browser is ended.
  await expect.poll(measured).toContain('"consumedWater":{"value":0.25');

  const evening = await restart();
  await evening.goto('/');
  await expectHome(evening, /^250 of 2,000/);

  const nextDay = await restart();
  // Set before the app loads, so that it starts a day later. The water must then be back at 0,
  // while the program is still shown.
  await nextDay.clock.install({ time: Date.now() + DAY });
  await nextDay.goto('/');
  await expectHome(nextDay, /^0 of 2,000/);
});

test('a database of the browser that never answers keeps no member from the program', async ({ page }) => {
  // Takes effect with the reload below, ahead of the page's own scripts; the page that is already
  // open keeps its database.
  await page.addInitScript(() => {
    // An empty text in local storage means that the record is in the database.
    localStorage.setItem('root', '');
    // The returned object fires neither success nor error, so code that waits for one of them
    // would wait forever.
    IDBFactory.prototype.open = () => new EventTarget() as IDBOpenDBRequest;
  });
  await page.reload();
  // The longer limit gives the app time to go on without the database.
  await expect(page.getByTestId('todayWorkout')).toHaveText(/.+/, { timeout: 20_000 });
  await expect(page.getByText(/Sara/)).toBeVisible();
});

test('whoever signs out or in does so on every open page, and none keeps a newer one from the database', async ({
  page,
}) => {
  const other = await page.context().newPage();
  await other.goto('/');
  await expect(other.getByText(/Sara/)).toBeVisible();
  const isChanged = other.evaluate(
    () =>
      new Promise((resolve) => {
        const deletion = indexedDB.deleteDatabase('trivona');
        // A deletion asks the open connections to close, as a newer version of the database does.
        // It is blocked if one stays open, so `true` means that both pages have let go.
        deletion.onsuccess = () => resolve(true);
        deletion.onblocked = () => resolve(false);
      }),
  );
  expect(await isChanged).toBe(true);

  await signOut(other, english);
  await expect(page.getByRole('button', { name: say('Intro.buttons.haveAccount') })).toBeVisible();
  await expect(page.getByText(/Sara/)).toBeHidden();
  // Signs in on the first page, and the other one has to follow without being touched.
  await signIn(page, english, 'lite');
  await expect(other.getByTestId('todayWorkout')).toHaveText(/.+/);
  // The reload below must find the program of the new member already saved.
  await programIsSaved(page);
  await other.reload();
  await expect(other.getByTestId('todayWorkout')).toHaveText(/.+/);
});
