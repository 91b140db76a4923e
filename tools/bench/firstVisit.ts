import { execFileSync, spawn } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { decode } from '@jridgewell/sourcemap-codec';
import { chromium } from '@playwright/test';
import type { Bench } from './measure';

const ROOT = join(__dirname, '../..');
const FOLDER = 'dist/bench';
const PAGE = 'http://localhost:4012';

const build = () =>
  execFileSync(
    join(ROOT, 'node_modules/.bin/expo'),
    ['export', '--platform', 'web', '--source-maps', '--output-dir', FOLDER],
    { cwd: ROOT, stdio: 'ignore', env: { ...process.env, NODE_ENV: 'production', EXPO_OFFLINE: '1' } },
  );

/** What a browser without anything of ours loads until the language choice stands: paths and bytes on the wire. */
async function visit(): Promise<{ path: string; bytes: number }[]> {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  try {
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
  } finally {
    await browser.close();
  }
}

/** How much of a file stands in lines of ours; the bundler gives each module lines of its own. */
function ownShare(path: string): number {
  const file = join(ROOT, FOLDER, path);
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
  build();
  const server = spawn(process.execPath, ['tools/serveWeb.mjs', FOLDER], {
    cwd: ROOT,
    env: { ...process.env, PORT: new URL(PAGE).port },
  });
  try {
    await new Promise((resolve) => server.stdout.once('data', resolve));
    const loads = await visit();
    const sum = (sizes: number[]) => sizes.reduce((one, other) => one + other, 0) / 1000;
    const value = sum(loads.map(({ bytes }) => bytes));
    const scripts = loads.filter(({ path }) => path.endsWith('.js'));
    const own = Math.round(sum(scripts.map(({ path, bytes }) => ownShare(path) * bytes)));
    return [
      { what: `kB until the language choice shows, ${own} of them code of our own`, value, limit: 450 },
    ];
  } finally {
    server.kill();
  }
};
