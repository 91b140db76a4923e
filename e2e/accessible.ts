import { test as base, expect, type Page } from '@playwright/test';
import { type AxeResults, source } from 'axe-core';

declare const axe: { run(options: object): Promise<AxeResults> };

/** Controls that haven't been checked yet, for example on another screen or in a popup. */
const NEW =
  ':is(button,input,[role=button],[role=radio],[role=checkbox],[role=tab],[role=slider]):not([data-heard])';

/** Texts outside any `Text`: a browser shows them, a phone crashes. */
const findLooseTexts = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const loose: string[] = [];
    while (texts.nextNode()) {
      const { data, parentElement } = texts.currentNode as Text;
      // Only Views have this `display`.
      if (data.trim() && parentElement && getComputedStyle(parentElement).display === 'flex')
        loose.push(`Text outside a Text: ${parentElement.outerHTML.slice(0, 300)}`);
    }
    return loose;
  });

/**
 * Serious faults in what is shown now, for people who use a screen reader or the keyboard. Data may arrive during the
 * check, and the app adapts some elements to sizes that it only learns at the next layout: so a fault only counts if it
 * outlasts one.
 */
const findFaults = (page: Page): Promise<string[]> =>
  page.evaluate(async (fresh) => {
    for (const control of document.querySelectorAll(fresh)) control.setAttribute('data-heard', '');
    const look = async () => {
      await new Promise((drawn) => new ResizeObserver(drawn).observe(document.body));
      // The colours are given, so contrast isn't checked. "region" is slow, and never serious.
      const { violations } = await axe.run({
        resultTypes: ['violations'],
        rules: { 'color-contrast': { enabled: false }, region: { enabled: false } },
        preload: false,
        selectors: false,
      });
      return violations
        .filter(({ impact }) => impact === 'serious' || impact === 'critical')
        .flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`));
    };
    const faults = await look();
    if (!faults.length) return faults;
    const lasting = await look();
    return faults.filter((fault) => lasting.includes(fault));
  }, NEW);

/** A journey also fails if one of its screens can't be used by screen reader or keyboard, or would crash a phone. */
export const test = base.extend({
  page: async ({ page }, use) => {
    const faults = new Set<string>();
    const listen = async () => {
      for (const fault of [...(await findLooseTexts(page)), ...(await findFaults(page))]) faults.add(fault);
    };
    await page.addInitScript({ content: source });
    // Playwright calls `listen` before each step of the journey at which new controls show.
    await page.addLocatorHandler(page.locator(NEW).first(), listen, { noWaitAfter: true });
    await use(page);
    expect([...faults]).toEqual([]);
  },
});
