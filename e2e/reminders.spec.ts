/*
 * Checks that a planned workout's reminder appears on time and that pressing it is reported to the
 * service. The plan is stored first; then the clock and the notifications are replaced, which has
 * to happen before the app opens. After that the test moves the clock and counts the reports in
 * the service's log.
 */
import { expect } from '@playwright/test';
import { test } from './accessible';
import { chooseLanguage, control, LANGUAGES, SERVICE, signIn } from './app';

const [, english] = LANGUAGES;
const { locale } = english;

/** Replaces the browser's notifications: a browser without a window shows none that could be pressed. */
function replaceNotifications(): void {
  const shown: { title: string; onclick?: () => void }[] = [];
  class Notification {
    static permission = 'granted';
    constructor(readonly title: string) {
      shown.push(this);
    }
    close() {}
  }
  // Each notification is taken off the list when pressed, so repeated calls cannot report it
  // twice. With an empty list nothing happens.
  Object.assign(window, { Notification, pressNotification: () => shown.pop()?.onclick?.() });
}

test.use({ locale });

test('a reminder comes at its time, and pressing it is reported', async ({ page, request }) => {
  const { token } = await (await control(request, 'reset')).json();
  const next_workout = { schedule: '2040-01-31 18:00:00', schedule_type: 'date', title: 'Legs' };
  await request.patch(`${SERVICE}/api/user/info`, {
    headers: { Authorization: `Bearer ${token}` },
    data: { info: { notification_system: { next_workout } } },
  });

  await page.clock.install({ time: new Date('2040-01-31T15:00:00Z') });
  await page.addInitScript(replaceNotifications);
  await chooseLanguage(page, english);
  await signIn(page, english);

  // Presses before it counts, so it can be polled until both the reminder and its report have
  // come.
  const openings = async () => {
    await page.evaluate('pressNotification()');
    const log = await control(request, 'log?path=/analytics/analytics/track', undefined, 'GET');
    const reports: { body: { event: string } }[] = await log.json();
    return reports.filter(({ body }) => body.event === 'openworkoutreminder').length;
  };
  // Fifty minutes after the start nothing may have come; ten more complete the hour after which
  // the reminder is due.
  await page.clock.fastForward('50:00');
  expect(await openings()).toBe(0);
  await page.clock.fastForward('10:00');
  await expect.poll(openings).toBe(1);
});
