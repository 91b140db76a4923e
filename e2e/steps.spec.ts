import { expect } from '@playwright/test';
import { test } from './accessible';
import { chooseLanguage, control, LANGUAGES, resetService, signIn } from './app';

const [, english] = LANGUAGES;

test.use({ locale: english.locale });
test.beforeEach(({ request }) => resetService(request));

test('steps that the user permits reach the service while the app runs', async ({ page, request }) => {
  const walk = (steps: number, meters: number) => control(request, 'health', { steps, meters }, 'PATCH');
  const reported = async () => {
    const log = await (await control(request, 'log?path=/metric/metric', undefined, 'GET')).json();
    const reports: { body: { metric: string[]; value: number[] } }[] = log;
    return reports.filter(({ body }) => body.metric.includes('step_count')).map(({ body }) => body.value);
  };

  await page.clock.install();
  await chooseLanguage(page, english);
  await signIn(page, english);
  await walk(3000, 2100);
  await page.goto('/?gallery=health');
  await page.getByRole('button', { name: 'live' }).click();
  const walkthrough = page.getByRole('dialog', { name: english.say('GoalTracking.permessions.screenTitle') });
  await page.getByRole('button', { name: 'Allow' }).click();
  await expect(walkthrough).toHaveCount(0);

  await page.goto('/');
  await expect.poll(reported).toEqual([[3000, 2.1]]);

  // Twenty new steps are not worth a report yet.
  await walk(3020, 2114);
  await Promise.all([page.waitForResponse(/control\/health/), page.clock.runFor(30_000)]);
  await walk(3021, 2115);
  const nextReport = async () => {
    await page.clock.runFor(30_000);
    return reported();
  };
  await expect.poll(nextReport).toEqual([
    [3000, 2.1],
    [3021, 2.12],
  ]);
});
