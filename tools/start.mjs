// `npm start`: the app in the browser beside the stand-in service.
import { spawn } from 'node:child_process';
import { watch } from 'node:fs';
import buildTexts, { source as texts } from './buildTexts.mjs';
import { bin, prepare, root } from './setUp.mjs';

prepare();

const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BROWSER: 'none' };
const parts = [
  spawn(bin('tsx'), ['watch', '--clear-screen=false', 'service/server.ts'], {
    cwd: root,
    env,
    stdio: 'inherit',
  }),
  spawn(bin('expo'), ['start', '--web', ...process.argv.slice(2)], { cwd: root, env, stdio: 'inherit' }),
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
