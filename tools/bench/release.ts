import { execFileSync, spawn } from 'node:child_process';
import { join } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { createStandIn } from '../../service/frame/standIn';
import { listen } from '../../service/listen';
import { findChromium } from '../chromium';

const ROOT = join(__dirname, '../..');
/** Folder of the release build, with source maps. */
export const FOLDER = join(ROOT, 'dist/bench');
/** The page's port. The service gets the next one. */
const PORT = Number(process.env.BENCH_PORT ?? 4012);
export const PAGE = `http://localhost:${PORT}`;
const SERVICE_PORT = PORT + 1;

let isBuilt = false;

function build(): void {
  if (isBuilt) return;
  execFileSync(
    join(ROOT, 'node_modules/.bin/expo'),
    ['export', '--platform', 'web', '--source-maps', '--output-dir', FOLDER],
    {
      cwd: ROOT,
      stdio: 'ignore',
      env: {
        ...process.env,
        NODE_ENV: 'production',
        EXPO_OFFLINE: '1',
        EXPO_PUBLIC_GALLERY: '1',
        EXPO_PUBLIC_SERVICE_URL: 'http://localhost:4000',
      },
    },
  );
  isBuilt = true;
}

/** Runs a job while the release build of the browser app is served at `PAGE`. `args` are options for the browser. */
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
    const browser = await chromium.launch({ executablePath: findChromium(), args });
    return await job(browser).finally(() => browser.close());
  } finally {
    server.kill();
  }
}

/** Like `onRelease`, with a stand-in service for the app. */
export async function onReleaseWithService<Result>(
  job: (browser: Browser) => Promise<Result>,
): Promise<Result> {
  const close = listen(createStandIn(), SERVICE_PORT);
  try {
    return await onRelease(job, [`--host-resolver-rules=MAP localhost:4000 localhost:${SERVICE_PORT}`]);
  } finally {
    close();
  }
}
