import type { Locator, Page } from '@playwright/test';

/** Sends real touch events, so that the browser scrolls as under a finger. */
export async function fingerOn(page: Page) {
  const browser = await page.context().newCDPSession(page);
  const tell = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints });
  return {
    /** Taps on the places one after the other, as fast as the browser allows. */
    tap: (...places: { x: number; y: number }[]) =>
      Promise.all(places.flatMap((place) => [tell('touchStart', place), tell('touchEnd')])),
    pull: async (from: Locator | number, way: number) => {
      const box = typeof from === 'number' ? undefined : await from.boundingBox();
      const [x, y] = box ? [box.x + box.width / 2, box.y + box.height / 2] : [200, Number(from)];
      await tell('touchStart', { x, y });
      for (let step = 1; step <= 8; step++) await tell('touchMove', { x, y: y + (way * step) / 8 });
      await tell('touchEnd');
    },
  };
}
