import { type APIRequestContext, expect, type Page } from '@playwright/test';
import type { LoggedRequest } from '../service/types';
import eg from '../src/i18n/built/eg.json';
import en from '../src/i18n/built/en.json';
import { signedIn } from '../tools/phone/signedIn';
import { ownService, SERVICE_OF_PAGE } from './ports';

/** The service of this journey, for requests that the test itself sends. */
export const SERVICE = `http://${ownService}`;

/** Matches the page's requests to the service. */
export const serviceAddress = `http://${SERVICE_OF_PAGE}/**`;

/** Tells the stand-in service what to do: see its README. */
export const control = (request: APIRequestContext, call: string, data: object = {}, method = 'POST') =>
  request.fetch(`${SERVICE}/control/${call}`, { method, data });

/** Resets the service, and sets the user's country to Egypt. Returns the access token of a sample account. */
export async function resetService(request: APIRequestContext, sample = 'member'): Promise<string> {
  const { token } = await (await control(request, 'reset', { sample })).json();
  await control(request, 'settings', { ipcountry: 'EG' }, 'PATCH');
  return token;
}

/** Marks the tour of the nutrition tab as seen. Otherwise it begins at the first visit. */
export const skipMealTour = (request: APIRequestContext, token: string) =>
  request.patch(`${SERVICE}/api/user/info?access_token=${token}`, {
    data: { info: { nut_tour_done: true } },
  });

const wordsOf =
  (texts: Record<string, string>) =>
  (key: string): string => {
    const text = texts[key] ?? texts[`${key}.male`];
    if (!text) throw new Error(`There is no text ${key}`);
    return text.trim();
  };

export const LANGUAGES = [
  { locale: 'ar-EG', name: 'عربي', dir: 'rtl', say: wordsOf(eg) },
  { locale: 'en-GB', name: 'English', dir: 'ltr', say: wordsOf(en) },
];
export type Language = (typeof LANGUAGES)[number];

/** A text with its numbers as Arabic readers write them. */
export const inArabicDigits = (text: string): string =>
  text.replace(/\d/g, (digit) => String.fromCharCode(0x660 + Number(digit)));

/** Opens the app for the first time and chooses the language, which leads to the intro. */
export async function chooseLanguage(page: Page, { name, say }: Language): Promise<void> {
  await page.goto('/');
  await expect(page.getByText('Choose App Language')).toBeVisible();
  await expect(page.getByRole('button')).toBeDisabled();
  await page.getByRole('radio', { name }).click();
  await page.getByRole('button', { name: say('QuestionSystem.continueBtn') }).click();
}

/** From the intro to the home. `name` is the part of a sample account's address before "@". */
export async function signIn(page: Page, { say }: Language, name = 'sara'): Promise<void> {
  await page.getByRole('button', { name: say('Intro.buttons.haveAccount') }).click();
  await page.getByRole('button', { name: say('Signin.mainButton.loginWithEmail') }).click();
  await page.getByRole('textbox', { name: say('AuthCommon.inputs.email') }).fill(`${name}@example.com`);
  await page.getByLabel(say('AuthCommon.inputs.password')).fill('trivona1');
  await page.getByRole('button', { name: say('Signin.mainButton.login'), exact: true }).click();
  await expect(page.getByTestId('todayWorkout')).toHaveText(/.+/);
}

/** From any tab to the settings. */
export async function openSettings(page: Page, { say }: Language): Promise<void> {
  await page.getByRole('tab', { name: say('trivona.tab.more') }).tap();
  await page.getByRole('button', { name: say('More.Settings.Button.title') }).tap();
}

/** Opens a setting by its title. The label of its row has the value, too. */
export const openRow = (page: Page, title: string) =>
  page
    .getByRole('button')
    .filter({ has: page.getByText(title, { exact: true }) })
    .tap();

/** From any tab to the intro. */
export async function signOut(page: Page, language: Language): Promise<void> {
  await openSettings(page, language);
  await page.getByRole('button', { name: language.say('Profile.Settings.buttons.logout') }).tap();
  await expect(page.getByRole('button', { name: language.say('Intro.buttons.haveAccount') })).toBeVisible();
}

/**
 * Starts at the home of the sample member, with her session already stored. Faster than signing in, for journeys that
 * test something behind it.
 */
export async function startSignedIn(page: Page, { dir }: Language, token: string): Promise<void> {
  const { root, session } = signedIn({ language: dir === 'rtl' ? 'eg' : 'en', token });
  await page.addInitScript(
    (entries) => {
      if (localStorage.getItem('root')) return;
      for (const [key, entry] of Object.entries(entries)) localStorage.setItem(key, JSON.stringify(entry));
    },
    { root, 'protected.session': session },
  );
  await page.goto('/');
  // Takes longer, because all of the code is loaded at once here, not screen by screen.
  await expect(page.getByTestId('todayWorkout')).toHaveText(/.+/, { timeout: 30_000 });
}

/**
 * After it has opened, the home saves a few fields of the profile, the last ones half a second later. Wait for that
 * before counting requests or making the next one fail.
 */
export const homeIsAtRest = (request: APIRequestContext) =>
  expect
    .poll(async () => {
      const log: LoggedRequest[] = await (await control(request, 'log', {}, 'GET')).json();
      const written = log.filter(({ path, status }) => path === '/api/user/info' && status);
      const noted = written.flatMap(({ body }) => Object.keys((body as { info?: object })?.info ?? {}));
      return ['launchCount', 'device_token', 'appTour'].filter((name) => !noted.includes(name));
    })
    .toEqual([]);

/** Opens a page of the app, as if the user had tapped a push message with a link to it. */
export const openByLink = (request: APIRequestContext, route: string) => {
  const link = `http://${SERVICE_OF_PAGE}/app?action=open&type=nav&link=${route}`;
  return control(request, 'push', { opened: true, data: { action: 'link', link } });
};

/**
 * Call this between two touches. A touch right after a window has opened counts as the second half of a double tap, and
 * does nothing. The window only opens once the page has been drawn again, which may take a while.
 */
export async function doubleTapIsOver(page: Page): Promise<void> {
  await page.evaluate(async () => {
    for (let frame = 0; frame < 2; frame++)
      await new Promise((drawn) => new ResizeObserver(drawn).observe(document.body));
  });
  await page.waitForTimeout(450);
}

/**
 * Waits until the program is stored in this browser. It is the last entry to be written. Because of its length it is in
 * the database, and local storage has an empty text.
 */
export const programIsSaved = (page: Page) =>
  expect
    .poll(() => page.evaluate(() => localStorage.getItem('SUBS_STORAGE')), 'long texts lie in the database')
    .toBe('');
