import { execFileSync, spawn } from 'node:child_process';
import { join } from 'node:path';
import { type Browser, chromium } from '@playwright/test';

const ROOT = join(__dirname, '../..');
/** Where the release lies, with source maps. */
export const FOLDER = join(ROOT, 'dist/bench');
export const PAGE = 'http://localhost:4012';

let isBuilt = false;

function build(): void {
  if (isBuilt) return;
  execFileSync(
    join(ROOT, 'node_modules/.bin/expo'),
    ['export', '--platform', 'web', '--source-maps', '--output-dir', FOLDER],
    { cwd: ROOT, stdio: 'ignore', env: { ...process.env, NODE_ENV: 'production', EXPO_OFFLINE: '1' } },
  );
  isBuilt = true;
}

/** Runs a job while the browser app's release is served at `PAGE`; `args` are the browser's. */
export async function onRelease<Result>(
  job: (browser: Browser) => Promise<Result>,
  args: string[] = [],
): Promise<Result> {
  build();
  const server = spawn(process.execPath, ['tools/serveWeb.mjs', 'dist/bench'], {
    cwd: ROOT,
    env: { ...process.env, PORT: new URL(PAGE).port },
  });
  try {
    await new Promise((resolve) => server.stdout.once('data', resolve));
    const executablePath = process.env.CHROMIUM ?? '/usr/bin/chromium';
    const browser = await chromium.launch({ executablePath, args });
    return await job(browser).finally(() => browser.close());
  } finally {
    server.kill();
  }
}
