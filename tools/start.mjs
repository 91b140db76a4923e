// `npm start`: the app in the browser beside the stand-in service. With `-- --fresh` the service starts again with its
// samples.
import { spawn } from 'node:child_process';
import { rmSync, watch } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import buildTexts, { source as texts } from './buildTexts.mjs';
import { findTaken } from './ports.mjs';
import { bin, prepare, root } from './setUp.mjs';

const FRESH = '--fresh';
const options = process.argv.slice(2);
const { port } = parseArgs({
  args: options,
  options: { port: { type: 'string', short: 'p' } },
  strict: false,
}).values;
const ports = {
  service: Number(process.env.PORT || 4000),
  page: Number(port || process.env.RCT_METRO_PORT || 8081),
};
/** How to choose another port. */
const ways = { service: 'PORT=4100 npm start', page: 'npm start -- --port 8100' };

const taken = await findTaken(ports);
for (const [part, reason] of taken)
  console.error(`The ${part} can't have port ${ports[part]}: ${reason}. Another one: ${ways[part]}`);
if (taken.length) process.exit(1);

prepare();

/** Where the service stores its data between two starts. */
const WORLD_FILE = join(root, '.world');
if (options.includes(FRESH)) rmSync(WORLD_FILE, { force: true });

const standIn = `http://localhost:${ports.service}`;
const env = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // The code is for an app of Expo's, which can't open this one.
  EXPO_NO_QR_CODE: '1',
  BROWSER: 'none',
};
// The app knows the service's usual address. Setting it anyway would hide the one that an .env file may name.
if (process.env.PORT) env.EXPO_PUBLIC_SERVICE_URL ||= standIn;
const parts = [
  spawn(bin('tsx'), ['watch', '--clear-screen=false', 'service/server.ts'], {
    cwd: root,
    env: { ...env, PORT: ports.service, WORLD_FILE },
    stdio: 'inherit',
  }),
  spawn(bin('expo'), ['start', '--web', ...options.filter((option) => option !== FRESH)], {
    cwd: root,
    env,
    stdio: 'inherit',
  }),
];

const service = env.EXPO_PUBLIC_SERVICE_URL || standIn;
console.log(`
Trivona: http://localhost:${ports.page} (the first page takes a moment)
Service: ${service}${service === standIn ? '\nSign in: sara@example.com, password trivona1' : ''}
`);

let rebuild;
const watcher = watch(texts, () => {
  // One save makes several events, the first while the file is still being written.
  clearTimeout(rebuild);
  rebuild = setTimeout(() => {
    try {
      buildTexts();
    } catch (error) {
      console.error(error.message);
    }
  }, 100);
});

let isOver = false;
function stop(code, patience = 0) {
  if (isOver) return;
  isOver = true;
  process.exitCode = code;
  watcher.close();
  setTimeout(() => {
    for (const part of parts) part.kill('SIGTERM');
  }, patience).unref();
}
// Ctrl-C also reaches the child processes. A second signal right after it would end the service before it has saved its
// data.
process.on('SIGINT', () => stop(0, 2000));
process.on('SIGTERM', () => stop(0));
// If one process ends, the other one is of no use. `code` is null if the process was killed.
for (const part of parts) part.on('exit', (code) => stop(code ?? 1));
