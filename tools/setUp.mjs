// Makes a fresh clone ready: runs before anything is installed, so it needs nothing but Node.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import buildTexts from './buildTexts.mjs';
import { findChromium } from './chromium.js';

export const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const mark = join(root, 'node_modules', '.trivona-installed');

/** Runs a command in the project's folder. Its output is only shown if it fails. */
function run(command, args, { env = {}, allowFailure = false } = {}) {
  const { status, error, stdout, stderr } = spawnSync(command, args, {
    cwd: root,
    encoding: 'utf8',
    maxBuffer: 2 ** 28,
    env: { ...process.env, ...env },
  });
  if (error && !allowFailure) throw error;
  if (status !== 0) console.error(`${stdout}${stderr}`);
  if (status !== 0 && !allowFailure) process.exit(status ?? 1);
  return status === 0;
}

export const bin = (name) => join(root, 'node_modules', '.bin', name);

/** Major, minor and patch version: the oldest of each kind that React Native takes. Keep `engines` in package.json alike. */
const OLDEST_NODES = [
  [20, 19, 4],
  [22, 13, 0],
  [24, 3, 0],
];

function isNodeNewEnough() {
  const [major, minor, patch] = process.versions.node.split('.').map(Number);
  const isFrom = ([, oldMinor, oldPatch]) => minor > oldMinor || (minor === oldMinor && patch >= oldPatch);
  return major >= 25 || OLDEST_NODES.some((oldest) => oldest[0] === major && isFrom(oldest));
}

/** Changes with the packages that the project wants. */
function wantedPackages() {
  const hash = createHash('sha256');
  for (const name of ['package.json', 'package-lock.json'])
    if (existsSync(join(root, name))) hash.update(readFileSync(join(root, name)));
  return hash.digest('hex');
}

const noteInstalled = () => writeFileSync(mark, wantedPackages());

/** Installs the packages when they are missing or the lock file has changed. */
function installPackages() {
  if (!isNodeNewEnough()) {
    console.error(`Trivona needs Node 20.19.4, 22.13, 24.3 or 25 and newer; this is ${process.version}.`);
    process.exit(1);
  }
  if (existsSync(mark) && readFileSync(mark, 'utf8') === wantedPackages()) return;
  console.log('Installing packages ...');
  const quiet = ['--no-audit', '--no-fund', '--loglevel=error'];
  // Some npm versions refuse a lock file that another one wrote.
  if (!run('npm', ['ci', ...quiet], { allowFailure: true })) run('npm', ['install', '--no-save', ...quiet]);
  // npm has done so, unless it is set to run no scripts.
  noteInstalled();
}

/** Everything that the app's code needs before it can be built, checked or run. */
export function prepare() {
  installPackages();
  buildTexts();
}

/** Installs a browser for the journeys with Debian's package manager, where there is none. */
export function installChromium() {
  if (findChromium()) return;
  if (existsSync('/usr/bin/apt-get') && process.getuid?.() === 0) {
    console.log('Installing Chromium ...');
    run('apt-get', ['update', '-qq']);
    run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium-headless-shell'], {
      env: { DEBIAN_FRONTEND: 'noninteractive' },
    });
  }
  if (findChromium()) return;
  console.error('The journeys need Chromium: install it, or name it in the variable CHROMIUM.');
  process.exit(1);
}

// npm runs this after each installation, also after one by hand.
if (process.argv[1] === fileURLToPath(import.meta.url)) {
  buildTexts();
  noteInstalled();
}
