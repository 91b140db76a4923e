import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { decode } from '@jridgewell/sourcemap-codec';
import type { Browser } from '@playwright/test';
import type { Bench } from './measure';
import { FOLDER, onRelease, PAGE } from './release';

/** What a browser with an empty cache loads until it shows the language choice: paths and transferred bytes. */
async function visit(browser: Browser): Promise<{ path: string; bytes: number }[]> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'ar-EG' });
  const network = await page.context().newCDPSession(page);
  const paths = new Map<string, string>();
  const loads: { path: string; bytes: number }[] = [];
  network.on('Network.requestWillBeSent', ({ requestId, request }) => {
    if (request.url.startsWith(PAGE)) paths.set(requestId, new URL(request.url).pathname);
  });
  network.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    const path = paths.get(requestId);
    if (path) loads.push({ path, bytes: encodedDataLength });
  });
  await network.send('Network.enable');
  await page.goto(PAGE);
  await page.getByText('Choose App Language').waitFor();
  await page.waitForLoadState('networkidle');
  return loads;
}

/**
 * The share of a compressed script that is the app's own code and not from packages. The bundler starts a new line for
 * each module.
 */
function ownShare(path: string): number {
  const file = join(FOLDER, path);
  if (!existsSync(`${file}.map`)) return 1;
  const { sources, mappings } = JSON.parse(readFileSync(`${file}.map`, 'utf8'));
  const modules = decode(mappings);
  const lines = readFileSync(file, 'utf8').split('\n');
  // Lines without a source register the app's pictures.
  const isOwn = (line: number) => !/node_modules/.test(sources[modules[line]?.[0]?.[1] ?? -1] ?? '');
  const size = (some: string[]) => gzipSync(some.join('\n')).length;
  return size(lines.filter((_text, line) => isOwn(line))) / size(lines);
}

/** The size of a first visit, which takes long on a slow connection. */
export const firstVisit: Bench = async () => {
  const loads = await onRelease(visit);
  const sum = (sizes: number[]) => sizes.reduce((one, other) => one + other, 0) / 1000;
  const value = sum(loads.map(({ bytes }) => bytes));
  const scripts = loads.filter(({ path }) => path.endsWith('.js'));
  const own = Math.round(sum(scripts.map(({ path, bytes }) => ownShare(path) * bytes)));
  return [{ what: `kB until the language choice shows, ${own} of them code of our own`, value, limit: 350 }];
};
