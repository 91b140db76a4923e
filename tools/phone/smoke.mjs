// Opens every page of the app on a phone: `node smoke.mjs android eg folder`. Fails when a page fails.
import { mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from './project.mjs';
import { startMember } from './signedIn.mjs';

/**
 * The arguments count by position, so a width can only be given after platform, language and
 * folder. They arrive as text, hence the `Number` calls below.
 */
const [platform = 'android', language = 'eg', folder = 'phone-pictures', width = 360, height = 640] =
  process.argv.slice(2);
const { BUNDLE = `${platform}.js`, SERVICE = 'http://localhost:4010' } = process.env;

/**
 * Keeps what follows the first `export const rootRoutes`. If the routes file no longer has these
 * words, `table` is undefined and the next statement throws.
 */
const [, table] = readFileSync(join(ROOT, 'src/app/navigation/routes.ts'), 'utf8').split(
  'export const rootRoutes',
);
/**
 * Takes names that are indented by exactly two spaces, so the keys of nested objects don't count
 * as routes.
 */
const routes = [...table.matchAll(/^ {2}(\w+): /gm)].map(([, name]) => name);

mkdirSync(folder, { recursive: true });
const known = new Set();
const phone = await startMember({
  bundle: BUNDLE,
  service: SERVICE,
  platform,
  language,
  width: Number(width),
  height: Number(height),
});
await phone.pause(2500);
for (const route of routes) {
  // `problems` grows during the whole walk. Its length before the page opens separates this page's
  // problems from earlier ones.
  const before = phone.problems.length;
  phone.openLink(`trivonaapp://appaction?action=open&type=nav&link=${route}`);
  await phone.pause(900);
  await phone.savePicture(join(folder, `${route}.png`));
  for (const problem of phone.problems.slice(before)) console.log(`${route} FAILS: ${problem}`);
  // An overlap that several pages share is printed once, under the first page that shows it.
  for (const overlap of phone.overlaps().filter((one) => !known.has(one))) {
    known.add(overlap);
    console.log(`${route}: ${overlap}`);
  }
  phone.pressBack();
  await phone.pause(400);
}
phone.end();
// Problems from the start of the app count too, but overlaps don't change the exit code.
process.exit(phone.problems.length ? 1 : 0);
