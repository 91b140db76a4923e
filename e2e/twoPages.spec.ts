import { expect } from '@playwright/test';
import type { LoggedRequest } from '../service/types';
import { control, doubleTapIsOver, LANGUAGES, resetService, serviceAddress, startSignedIn } from './app';
import { test } from './onDisk';

const [, english] = LANGUAGES;
const { say } = english;

test.use({ locale: english.locale });

/** Requests whose values the service adds up, so that sending one twice would count twice. */
const SUMS = ['/metric/metric', '/api/useraction/log_actions'];

test('a glass that is still on its way from one page is not sent by another one, too', async ({
  page,
  context,
  request,
}) => {
  const token = await resetService(request);
  await startSignedIn(page, english, token);
  const held: (() => void)[] = [];
  await page.route(serviceAddress, async (route) => {
    if (SUMS.includes(new URL(route.request().url()).pathname))
      await new Promise<void>((go) => held.push(go));
    await route.continue();
  });
  await page.getByRole('button', { name: say('water.banner.add.btn') }).tap();
  await doubleTapIsOver(page);
  await page.getByRole('button', { name: say('water.logging.modal.add') }).tap();
  // The glass of water, and two actions that earn points.
  await expect.poll(() => held.length).toBe(3);

  const other = await context.newPage();
  await other.goto('/');
  await expect(other.getByText(/^250 of 2,000/)).toBeVisible({ timeout: 30_000 });
  // By now, the other page would have sent them again.
  await other.waitForTimeout(2000);
  for (const go of held) go();
  const sent = async () => {
    const log: LoggedRequest[] = await (await control(request, 'log', {}, 'GET')).json();
    return log.filter(({ path }) => SUMS.includes(path)).length;
  };
  await expect.poll(sent).toBe(3);
  await other.reload();
  await expect(other.getByText(/^250 of 2,000/)).toBeVisible({ timeout: 30_000 });
  await other.waitForTimeout(1000);
  expect(await sent()).toBe(3);
});
