/*
 * Checks the popup in which sets of an exercise are logged, in each language. One test follows the
 * values from the fields to the service, through a lost upload and a reload, and compares them
 * with what kept reads back. The other puts an imitated keyboard over the page and measures
 * whether field and save button stay in reach. Both use popupOf, which finds the fields by their
 * translated labels.
 */
import { type APIRequestContext, expect, type Locator, type Page } from '@playwright/test';
import {
  chooseLanguage,
  control,
  inArabicDigits,
  LANGUAGES,
  type Language,
  resetService,
  SERVICE,
  signIn,
} from './app';
import { test } from './onDisk';

const UPLOAD = '/metric/save/user/set/metric';
const SQUAT = 80;

/** Repetitions and weight of each set that the service has for the exercise. */
async function kept(request: APIRequestContext, token: string): Promise<string[]> {
  const answer = await request.post(`${SERVICE}/metric/get/user/set?access_token=${token}`, {
    data: { element_id: [SQUAT] },
  });
  const { user_sets } = await answer.json();
  // An exercise without sets gives an empty list. A set of 12 repetitions at 42.5 becomes "12 ×
  // 42.5".
  return (user_sets[SQUAT] ?? []).map(
    (set: { set_count: string; set_weight: string }) => `${set.set_count} × ${set.set_weight}`,
  );
}

/**
 * Gathers the ways to reach the popup's parts. Locators are looked up at each use, so the same
 * ones serve after closing, reopening and reloading.
 */
function popupOf(page: Page, { say, dir }: Language) {
  const popup = page.getByRole('dialog');
  const field = (set: number, unit: string) => {
    // The label names set and unit together, which keeps the two fields of a row apart. Where the
    // text runs from right to left, the set's number is in Arabic digits.
    const name = `${say('workouts.logging.set')} ${set}${say('list.comma')} ${say(unit)}`;
    return popup.getByLabel(dir === 'rtl' ? inArabicDigits(name) : name, { exact: true });
  };
  return {
    popup,
    open: () => page.getByTestId(`exercise${SQUAT}`).getByRole('button').tap(),
    button: (key: string) => popup.getByRole('button', { name: say(key), exact: true }),
    reps: (set: number) => field(set, 'weight.unit.reps'),
    weight: (set: number) => field(set, 'weight.unit.kg'),
  };
}

/** Imitates a phone's keyboard: it covers the lower end of the page without changing the page's size. */
function letKeyboardCome(): void {
  // Kept before the property is replaced below, because afterwards the window gives only the
  // imitation.
  const real = window.visualViewport!;
  // An EventTarget, so that the app can listen for resize on it as on the real one.
  const seen = Object.assign(new EventTarget(), {
    scale: 1,
    offsetTop: 0,
    width: real.width,
    height: real.height,
  });
  Object.defineProperty(window, 'visualViewport', { value: seen });
  // Uses focusin because focus does not bubble up to the document.
  document.addEventListener('focusin', ({ target }) => {
    if (!(target instanceof HTMLInputElement)) return;
    // On a screen 640 high this leaves 340, the limit that the test below measures against.
    seen.height = real.height - 300;
    seen.dispatchEvent(new Event('resize'));
  });
}

for (const language of LANGUAGES) {
  // Typed in the digits of the language, though the service is expected to hold 12 and 42.5 in
  // both cases.
  const [twelve, weight] = language.dir === 'rtl' ? ['١٢', '٤٢٫٥'] : ['12', '42.5'];

  test.describe(language.name, () => {
    test.use({ locale: language.locale });

    test('sets are logged, found again after a lost upload, and corrected', async ({ page, request }) => {
      const token = await resetService(request);
      const { open, popup, button, reps, weight: load } = popupOf(page, language);
      await chooseLanguage(page, language);
      await signIn(page, language);
      await page.goto('/?gallery=records');

      await open();
      await expect(button('workouts.logging.log')).toBeDisabled();
      await reps(1).fill(twelve);
      await load(1).fill(weight);
      await button('workouts.logging.addSet.female').tap();
      // No weight is entered for the second set. It is expected to take over 42.5 from the first.
      await reps(2).fill('9');
      await button('workouts.logging.log').tap();
      await expect(popup).toHaveCount(0);
      await expect.poll(() => kept(request, token)).toEqual(['12 × 42.5', '9 × 42.5']);

      await control(request, 'faults', { path: UPLOAD, drop: true });
      await open();
      await reps(3).fill('10');
      await load(3).fill('45');
      await button('workouts.logging.log').tap();
      await expect(popup).toHaveCount(0);
      // The upload was dropped, so the 45 found after this reload can only come from the phone.
      await page.reload();
      await open();
      await expect(load(3)).toHaveValue('45');
      // Cleared before the correction, so that the next upload can arrive.
      await control(request, 'faults', {}, 'DELETE');
      await load(3).fill('50');
      await button('workouts.logging.edit').tap();
      // The third set appears once and with 50: the correction replaces the lost 45 instead of
      // adding a set.
      await expect.poll(() => kept(request, token)).toEqual(['12 × 42.5', '9 × 42.5', '10 × 50']);
    });

    test('the keyboard covers neither the field nor the button that saves', async ({ page }) => {
      // Has to be registered before the page is opened, so that the app finds the imitation from
      // its start.
      await page.addInitScript(letKeyboardCome);
      await page.setViewportSize({ width: 360, height: 640 });
      await page.goto('/?gallery=records');
      const { popup, button, reps } = popupOf(page, language);
      // This exercise has twelve sets, more than fit above the keyboard.
      await page.getByTestId('exercise78').getByRole('button').tap();
      await reps(5).tap();
      const edges = async (part: Locator) => {
        // An element that moves to another parent has no box for a moment.
        const { y, height } = (await part.boundingBox()) ?? { y: Number.NaN, height: 0 };
        // Comparisons with NaN are false, so a missing box makes the poll try again instead of
        // passing by chance.
        return { top: y, bottom: y + height };
      };
      const save = button('workouts.logging.edit');
      const expectInReach = async (row: Locator) => {
        await expect.poll(async () => (await edges(save)).bottom).toBeLessThanOrEqual(340);
        // A positive gap means that the row ends above the save button; the next check does the
        // same for the tabs over it.
        await expect.poll(async () => (await edges(save)).top - (await edges(row)).bottom).toBeGreaterThan(0);
        const tabs = popup.getByRole('tablist');
        await expect.poll(async () => (await edges(row)).top - (await edges(tabs)).bottom).toBeGreaterThan(0);
      };
      await expectInReach(reps(5));
      // Two more sets make 14, so the row tapped next is the last one, where the scrolling has the
      // least room.
      await button('workouts.logging.addSet.male').tap();
      await button('workouts.logging.addSet.male').tap();
      await reps(14).tap();
      await expectInReach(reps(14));
    });
  });
}
