import type { Browser, Page } from '@playwright/test';
import { type Bench, median } from './measure';
import { onReleaseWithService, PAGE } from './release';

const STEPS = 40;
const SLOWER = 4;
const SECONDS = 5;

/** The milliseconds from a touch to the next picture, step by step. */
const stepTimes = (page: Page): Promise<number[]> =>
  page.evaluate(async (steps) => {
    const drawn = () =>
      new Promise<void>((resolve) => {
        requestAnimationFrame(() => {
          const { port1, port2 } = new MessageChannel();
          port1.onmessage = () => resolve();
          port2.postMessage(0);
        });
      });
    const times: number[] = [];
    for (let step = 0; step < steps; step++) {
      const start = performance.now();
      document.querySelector<HTMLElement>('[aria-label="Next exercise"]')?.click();
      await drawn();
      times.push(performance.now() - start);
      await new Promise((resolve) => setTimeout(resolve, 300));
    }
    return times;
  }, STEPS);

/** How many elements change each second while a countdown runs and nobody touches anything. */
const changesPerSecond = (page: Page): Promise<number> =>
  page.evaluate(async (seconds) => {
    const changed: Node[] = [];
    const observer = new MutationObserver((records) => changed.push(...records.map(({ target }) => target)));
    observer.observe(document.body, {
      subtree: true,
      childList: true,
      characterData: true,
      attributes: true,
    });
    await new Promise((resolve) => setTimeout(resolve, seconds * 1000));
    observer.disconnect();
    return changed.length / seconds;
  }, SECONDS);

async function play(browser: Browser) {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-GB' });
  await page.goto(`${PAGE}/?gallery=player`);
  const open = async (name: string) => {
    await page.getByRole('button', { name, exact: true }).last().click();
    await page.getByRole('button', { name: 'Next exercise' }).waitFor();
  };
  await open('circuit');
  await page.getByRole('button', { name: 'Got it' }).click();
  // Until the video plays.
  await page.waitForTimeout(2000);
  const changes = await changesPerSecond(page);
  const network = await page.context().newCDPSession(page);
  await network.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  return { changes, times: await stepTimes(page) };
}

/** Out of breath nobody waits for the next exercise, and a clock must not cost the battery more than itself. */
export const player: Bench = async () => {
  const { changes, times } = await onReleaseWithService(play);
  return [
    { what: 'ms until the next exercise shows, on a slow phone', value: median(times), limit: 50 },
    { what: 'texts that the running clocks change each second', value: changes, limit: 2.5 },
  ];
};
