// `npm start`: the app in the browser beside the stand-in service. With `-- --fresh` the service forgets everybody.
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
/** How to choose another one. */
const ways = { service: 'PORT=4100 npm start', page: 'npm start -- --port 8100' };

const taken = await findTaken(ports);
for (const [part, reason] of taken)
  console.error(`The ${part} can't have port ${ports[part]}: ${reason}. Another one: ${ways[part]}`);
if (taken.length) process.exit(1);

prepare();

/** What the service keeps from one start to the next. */
const WORLD_FILE = join(root, '.world');
if (options.includes(FRESH)) rmSync(WORLD_FILE, { force: true });

const standIn = `http://localhost:${ports.service}`;
const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BROWSER: 'none' };
// At its usual address the app finds it, unless a file with variables names another service.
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

console.log(
  `\nTrivona: http://localhost:${ports.page} (the first page takes a moment)\nService: ${env.EXPO_PUBLIC_SERVICE_URL || standIn}\n`,
);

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
// Ctrl-C reaches the parts, too, and a second signal would end the service before it has saved its world.
process.on('SIGINT', () => stop(0, 2000));
process.on('SIGTERM', () => stop(0));
// One without the other is of no use. Without a code it was killed.
for (const part of parts) part.on('exit', (code) => stop(code ?? 1));
