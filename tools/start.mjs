// `npm start`: the app in the browser beside the stand-in service. With `-- --fresh` the service forgets everybody.
import { spawn } from 'node:child_process';
import { rmSync, watch } from 'node:fs';
import { join } from 'node:path';
import buildTexts, { source as texts } from './buildTexts.mjs';
import { bin, prepare, root } from './setUp.mjs';

prepare();

const FRESH = '--fresh';
const options = process.argv.slice(2);
/** What the service keeps from one start to the next. */
const WORLD_FILE = join(root, '.world');
if (options.includes(FRESH)) rmSync(WORLD_FILE, { force: true });

const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BROWSER: 'none' };
const parts = [
  spawn(bin('tsx'), ['watch', '--clear-screen=false', 'service/server.ts'], {
    cwd: root,
    env: { ...env, WORLD_FILE },
    stdio: 'inherit',
  }),
  spawn(bin('expo'), ['start', '--web', ...options.filter((option) => option !== FRESH)], {
    cwd: root,
    env,
    stdio: 'inherit',
  }),
];

console.log(
  '\nTrivona: http://localhost:8081 (the first page takes a moment)\nService: http://localhost:4000\n',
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

const stop = () => {
  watcher.close();
  for (const part of parts) part.kill('SIGTERM');
};
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
// One without the other is of no use.
for (const part of parts) {
  part.on('exit', (code) => {
    stop();
    process.exitCode ??= code ?? 0;
  });
}
