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
 * The milliseconds from opening the page until the element shows. The page itself looks at each picture it draws:
 * from outside, Playwright soon looks only twice a second.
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

/** How long a member waits for today's workout, whose state lies in the browser, and somebody new for the first page. */
async function visits(browser: Browser): Promise<{ member: number[]; stranger: number[] }> {
  const member = await openPhone(browser);
  const first = await member.newPage();
  await chooseLanguage(first, english);
  await signIn(first, english);
  // Until everything is saved.
  await first.waitForTimeout(3000);
  await first.close();
  const stranger = await openPhone(browser);
  const firstPage = '[role=radio]';
  // So that the browser has the code.
  await timeOfStart(stranger, firstPage);

  const times = { member: [] as number[], stranger: [] as number[] };
  // They take turns, so that whatever else the machine does hits both.
  for (let visit = 0; visit < VISITS; visit++) {
    times.member.push(await timeOfStart(member, '[data-testid=todayWorkout]'));
    times.stranger.push(await timeOfStart(stranger, firstPage));
  }
  return times;
}

/** A member who comes back waits for nothing but the app itself. */
export const returning: Bench = async () => {
  const { member, stranger } = await onReleaseWithService(visits);
  // The quickest: whatever else the machine does only adds to it.
  return [
    { what: 'seconds until a returning member sees the home', value: Math.min(...member) / 1000, limit: 1 },
    {
      what: 'times as long as a start without any state',
      value: Math.min(...member) / Math.min(...stranger),
      // One and a half times the 1.75 that the plain page took which the home has replaced.
      limit: 2.6,
    },
  ];
};
