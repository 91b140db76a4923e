import { expect, test } from '@playwright/test';
import { LANGUAGES, resetService } from './app';

const [arabic] = LANGUAGES;

test('a first visit stays small, over the line in kB', async ({ page, request, baseURL }, info) => {
  await resetService(request);
  const network = await page.context().newCDPSession(page);
  const own = new Map<string, string>();
  const loads: { path: string; kB: number }[] = [];
  network.on('Network.requestWillBeSent', ({ requestId, request: { url } }) => {
    if (baseURL && url.startsWith(baseURL)) own.set(requestId, url.slice(baseURL.length));
  });
  network.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    const path = own.get(requestId);
    if (path) loads.push({ path, kB: encodedDataLength / 1000 });
  });
  await network.send('Network.enable');
  const sum = async (place: string) => {
    await page.waitForLoadState('networkidle');
    await info.attach(place, { body: loads.map(({ path, kB }) => `${kB.toFixed(1)} ${path}`).join('\n') });
    return loads.reduce((total, { kB }) => total + kB, 0);
  };

  await page.goto('/');
  await page.getByText('Choose App Language').waitFor();
  expect.soft(await sum('language choice')).toBeLessThan(350);

  // Without idle callbacks, the app doesn't load the screen after the intro ahead, which would count here.
  await page.evaluate(() => Object.assign(window, { requestIdleCallback: () => 0 }));
  await page.getByRole('radio', { name: arabic.name }).click();
  await page.getByRole('button', { name: arabic.say('QuestionSystem.continueBtn') }).click();
  await page.getByRole('button', { name: arabic.say('Intro.buttons.notHavingAccount') }).waitFor();
  expect.soft(await sum('Arabic intro')).toBeLessThan(560);
});
