import type { Browser } from '@playwright/test';
import { chooseLanguage, LANGUAGES, signIn } from '../../e2e/app';
import type { Bench } from './measure';
import { onReleaseWithService, PAGE } from './release';

const VISITS = 10;

/** The milliseconds from opening the page to today's workout, for somebody whose program lies in the browser. */
async function visits(browser: Browser): Promise<number[]> {
  const [, english] = LANGUAGES;
  const context = await browser.newContext({
    baseURL: PAGE,
    viewport: { width: 390, height: 844 },
    locale: english.locale,
    isMobile: true,
    hasTouch: true,
  });
  const first = await context.newPage();
  await chooseLanguage(first, english);
  await signIn(first, english);
  // Until everything is saved.
  await first.waitForTimeout(3000);
  await first.close();

  const times: number[] = [];
  for (let visit = 0; visit < VISITS; visit++) {
    const page = await context.newPage();
    await page.goto(PAGE, { waitUntil: 'commit' });
    await page.getByTestId('todayWorkout').waitFor();
    times.push(await page.evaluate(() => performance.now()));
    await page.close();
  }
  return times;
}

/** A member who comes back waits for nothing but the app itself. */
export const returning: Bench = async () => {
  const times = await onReleaseWithService(visits);
  // The quickest: whatever else the machine does only adds to it.
  return [
    { what: 'seconds until a returning member sees the home', value: Math.min(...times) / 1000, limit: 1 },
  ];
};
