// `npm test`: every check. With names it runs only those: `npm test -- types unit`.
import { existsSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { bin, findChromium, prepare, root, run } from './setUp.mjs';

const JOURNEY_SERVICE = `http://localhost:${process.env.JOURNEY_PORT ?? 4010}`;

const exportApp = (platform, env) =>
  run(bin('expo'), ['export', '--platform', platform, '--output-dir', `dist/${platform}`], { env });

const checks = {
  lint: () => run(bin('biome'), ['check', '--error-on-warnings', '.']),
  types: () => run(bin('tsc'), ['--noEmit', '-p', '.']),
  imports: () => run(bin('tsx'), ['tools/checkImports.ts']),
  unit: () => run(bin('jest'), process.env.CI ? ['--ci'] : []),
  journeys: () => {
    const chromium = findChromium();
    exportApp('web', { EXPO_PUBLIC_SERVICE_URL: JOURNEY_SERVICE, EXPO_PUBLIC_GALLERY: '1' });
    run(bin('playwright'), ['test'], { env: { CHROMIUM: chromium } });
  },
  phones: () => {
    for (const platform of ['android', 'ios']) {
      exportApp(platform);
      const folder = join(root, 'dist', platform, '_expo', 'static', 'js', platform);
      if (!existsSync(folder) || !readdirSync(folder).some((file) => file.endsWith('.hbc'))) {
        console.error(`The ${platform} bundle holds no Hermes bytecode.`);
        process.exit(1);
      }
    }
  },
};

prepare();
const chosen = process.argv.slice(2);
const unknown = chosen.find((name) => !checks[name]);
if (unknown) {
  console.error(`No check is named ${unknown}; there are ${Object.keys(checks).join(', ')}.`);
  process.exit(1);
}
rmSync(join(root, 'dist'), { recursive: true, force: true });
for (const name of chosen.length ? chosen : Object.keys(checks)) {
  console.log(`\n== ${name}`);
  const start = Date.now();
  checks[name]();
  console.log(`-- ${name}: ${Math.round((Date.now() - start) / 1000)} s`);
}
console.log('\nAll checks passed.');
