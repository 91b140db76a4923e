import type { Browser, BrowserContext } from '@playwright/test';
import { chooseLanguage, LANGUAGES, signIn } from '../../e2e/app';
import type { Bench } from './measure';
import { onReleaseWithService, PAGE } from './release';

const VISITS = 10;
const [, english] = LANGUAGES;

const openPhone = (browser: Browser): Promise<BrowserContext> =>
  browser.newContext({
    baseURL: PAGE,
    viewport: { width: 390, height: 844 },
    locale: english.locale,
    isMobile: true,
    hasTouch: true,
  });

/**
 * Milliseconds from opening the page until the element shows. Checked inside the page at each frame, because
 * Playwright's own checks soon run only twice a second.
 */
async function timeOfStart(phone: BrowserContext, selector: string): Promise<number> {
  const page = await phone.newPage();
  await page.goto(PAGE, { waitUntil: 'commit' });
  const shown = await page.waitForFunction(
    (wanted) => document.querySelector(wanted)?.checkVisibility() && performance.now(),
    selector,
  );
  const time = Number(await shown.jsonValue());
  await page.close();
  return time;
}

/**
 * Start times of a member whose state is stored in the browser, until today's workout shows, and of a new user, until
 * the first page shows.
 */
async function visits(browser: Browser): Promise<{ member: number[]; stranger: number[] }> {
  const member = await openPhone(browser);
  const first = await member.newPage();
  await chooseLanguage(first, english);
  await signIn(first, english);
  // Waits until everything is saved.
  await first.waitForTimeout(3000);
  await first.close();
  const stranger = await openPhone(browser);
  const firstPage = '[role=radio]';
  // Puts the code into the browser's cache.
  await timeOfStart(stranger, firstPage);

  const times = { member: [] as number[], stranger: [] as number[] };
  // They alternate, so that other load on the machine affects both.
  for (let visit = 0; visit < VISITS; visit++) {
    times.member.push(await timeOfStart(member, '[data-testid=todayWorkout]'));
    times.stranger.push(await timeOfStart(stranger, firstPage));
  }
  return times;
}

/** A returning member sees the home without waiting for anything but the app itself. */
export const returning: Bench = async () => {
  const { member, stranger } = await onReleaseWithService(visits);
  // The fastest visits, because other load on the machine can only slow one down.
  return [
    { what: 'seconds until a returning member sees the home', value: Math.min(...member) / 1000, limit: 1 },
    {
      what: 'times as long as a start without any state',
      value: Math.min(...member) / Math.min(...stranger),
      // 1.5 times the 1.75 that the simpler home before this one took.
      limit: 2.6,
    },
  ];
};
