import type { Browser, Page } from '@playwright/test';
import { type Bench, median } from './measure';
import { onReleaseWithService, PAGE } from './release';

const STEPS = 40;
const SLOWER = 4;
const SECONDS = 5;

// Functions that run in the page must not be `async`: the transform for tests would add calls of helpers that don't
// exist there.

/** Milliseconds from a press on "Next exercise" until the next frame is drawn. */
const timeOfStep = (page: Page): Promise<number> =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const start = performance.now();
        document.querySelector<HTMLElement>('[aria-label="Next exercise"]')?.click();
        requestAnimationFrame(() => {
          const { port1, port2 } = new MessageChannel();
          port1.onmessage = () => resolve(performance.now() - start);
          port2.postMessage(0);
        });
      }),
  );

/** Changes of the DOM per second while the clocks run and nobody touches anything. */
const changesPerSecond = (page: Page): Promise<number> =>
  page.evaluate(
    (seconds) =>
      new Promise<number>((resolve) => {
        let changes = 0;
        const observer = new MutationObserver((records) => {
          changes += records.length;
        });
        observer.observe(document.body, {
          subtree: true,
          childList: true,
          characterData: true,
          attributes: true,
        });
        setTimeout(() => {
          observer.disconnect();
          resolve(changes / seconds);
        }, seconds * 1000);
      }),
    SECONDS,
  );

async function play(browser: Browser) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-GB' });
  await page.goto(`${PAGE}/?gallery=player`);
  await page.getByRole('button', { name: 'circuit', exact: true }).click();
  for (const name of [/right side/, /left side/, /Got it/]) await page.getByRole('button', { name }).click();
  // Waits until the video plays.
  await page.waitForTimeout(2000);
  const changes = await changesPerSecond(page);
  const network = await page.context().newCDPSession(page);
  await network.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const times: number[] = [];
  for (let step = 0; step < STEPS; step++) {
    times.push(await timeOfStep(page));
    await page.waitForTimeout(300);
  }
  return { changes, times };
}

/**
 * Nobody wants to wait for the next exercise in the middle of a workout, and a running clock must only redraw itself,
 * to save the battery.
 */
export const player: Bench = async () => {
  const { changes, times } = await onReleaseWithService(play);
  return [
    { what: 'ms until the next exercise shows, on a slow phone', value: median(times), limit: 50 },
    { what: 'texts that the running clocks change each second', value: changes, limit: 2.5 },
  ];
};
