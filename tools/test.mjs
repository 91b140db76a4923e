// `npm test`: every check. With names it runs only those: `npm test -- types unit`.
import { spawn } from 'node:child_process';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';
import { bin, installChromium, prepare, root } from './setUp.mjs';

const JOURNEY_SERVICE = `http://localhost:${process.env.JOURNEY_PORT ?? 4010}`;

const asked = process.argv.slice(2);

/** Without the settings of a release, which may still be set in the terminal or in an .env file. */
const environment = {
  ...Object.fromEntries(
    Object.entries(process.env).filter(
      ([name]) =>
        !/^(EXPO_PUBLIC_.*|UPDATE_URL|UPDATE_CERTIFICATE|GOOGLE_SERVICES_FILE|FACEBOOK_CLIENT_TOKEN)$/.test(
          name,
        ),
    ),
  ),
  EXPO_NO_DOTENV: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
};

/**
 * Runs a command in the project's folder. Resolves with its output, or fails with it. If only one check runs, the
 * output is shown directly, except that of the bundler, which lists every picture.
 */
function run(name, args, env = {}) {
  const isHeard = asked.length === 1 && name !== 'expo';
  const child = spawn(bin(name), args, {
    cwd: root,
    stdio: isHeard ? 'inherit' : 'pipe',
    env: { ...environment, ...env },
  });
  let said = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream?.setEncoding('utf8').on('data', (text) => {
      said += text;
    });
  }
  return new Promise((done, fail) => {
    child.on('error', fail);
    child.on('close', (code) =>
      code === 0 ? done(said) : fail(new Error(said || `${name} ended with ${code}`)),
    );
  });
}

/** Hermes, which runs the app on phones, has to take all of its code. */
function compileForPhone(platform) {
  const system = { darwin: 'osx-bin', win32: 'win64-bin' }[process.platform] ?? 'linux64-bin';
  const hermes = `../hermes-compiler/hermesc/${system}/hermesc`;
  const folder = `dist/phones/_expo/static/js/${platform}`;
  const [code] = readdirSync(join(root, folder));
  return run(hermes, ['-O', '-w', '-emit-binary', '-out', `dist/${platform}.hbc`, `${folder}/${code}`]);
}

let browserBuild;

const checks = {
  lint: () => run('biome', ['check', '--error-on-warnings', '.']),
  types: () => run('tsc', ['--noEmit', '-p', '.']),
  imports: () => run('tsx', ['tools/checkImports.ts']),
  unit: () => run('jest', process.env.CI ? ['--ci'] : []),
  phones: async () => {
    const phones = ['--platform', 'android', '--platform', 'ios'];
    // What Hermes compiles for a phone; the walks run it in Node as it is.
    const plain = ['--no-bytecode', '--no-minify'];
    const settings = parseEnv(readFileSync(join(root, 'tools/phone/bundle.env'), 'utf8'));
    await run('expo', ['export', ...phones, ...plain, '--output-dir', 'dist/phones'], settings);
    const walks = run('playwright', ['test', '--config', 'tools/phone/walks']);
    await Promise.all([walks, compileForPhone('android'), compileForPhone('ios')]);
    return walks;
  },
  journeys: async () => {
    await browserBuild;
    return run('playwright', ['test']);
  },
};

/** The lines of a passed check that are shown: the number of tests. */
const SUMMARY = /^(Tests: .*|\s*\d+ (passed|flaky|skipped).*)$/gm;

async function carryOut(name) {
  const start = Date.now();
  const told = (mark) => `${mark} ${name}, ${Math.round((Date.now() - start) / 1000)} s`;
  try {
    const said = (await checks[name]()) ?? '';
    console.log([told('ok    '), ...(said.match(SUMMARY) ?? []).map((line) => line.trim())].join(' · '));
  } catch (failure) {
    console.error(`\n${failure.message}\n${told('FAILED')}\n`);
    process.exitCode = 1;
  }
}

prepare();
const unknown = asked.find((name) => !checks[name]);
if (unknown) {
  console.error(`No check is named ${unknown}; there are ${Object.keys(checks).join(', ')}.`);
  process.exit(1);
}
const chosen = asked.length ? asked : Object.keys(checks);
if (chosen.includes('journeys')) {
  installChromium();
  const settings = { EXPO_PUBLIC_SERVICE_URL: JOURNEY_SERVICE, EXPO_PUBLIC_GALLERY: '1' };
  browserBuild = run('expo', ['export', '--platform', 'web', '--output-dir', 'dist/web'], settings);
  // The checks that wait for this build report its failure.
  browserBuild.catch(() => undefined);
}
// The journeys depend on time, so nothing else runs beside them.
await Promise.all(chosen.filter((name) => name !== 'journeys').map(carryOut));
if (chosen.includes('journeys')) await carryOut('journeys');
console.log(process.exitCode ? '\nSome checks failed.' : '\nAll checks passed.');
