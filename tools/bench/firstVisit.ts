import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { decode } from '@jridgewell/sourcemap-codec';
import type { Browser } from '@playwright/test';
import type { Bench } from './measure';
import { FOLDER, onRelease, PAGE } from './release';

/** What a browser without anything of ours loads until the language choice stands: paths and bytes on the wire. */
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

/** How much of a file stands in lines of ours; the bundler gives each module lines of its own. */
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

/** The first visit of somebody on a bad line. */
export const firstVisit: Bench = async () => {
  const loads = await onRelease(visit);
  const sum = (sizes: number[]) => sizes.reduce((one, other) => one + other, 0) / 1000;
  const value = sum(loads.map(({ bytes }) => bytes));
  const scripts = loads.filter(({ path }) => path.endsWith('.js'));
  const own = Math.round(sum(scripts.map(({ path, bytes }) => ownShare(path) * bytes)));
  return [{ what: `kB until the language choice shows, ${own} of them code of our own`, value, limit: 360 }];
};
