// Opens every page of the app on a phone and saves a picture of each: see the README.
import { mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createStandIn } from '../../service/frame/standIn';
import { type MemberOptions, startMember } from './member';
import { PHONES } from './phones';
import { ROOT } from './project';

/**
 * Whatever follows the folder names the routes to open, so the four arguments before it must be
 * given to choose some.
 */
const [bundle, kind = 'android', language = 'eg', folder = 'phone-pictures', ...only] = process.argv.slice(2);

const [, table] = readFileSync(join(ROOT, 'src/app/navigation/routes.ts'), 'utf8').split(
  'export const rootRoutes',
);
/**
 * The two spaces matter: `  Home: ` at the start of a line gives Home, while a deeper key is
 * passed over.
 */
const all = [...table.matchAll(/^ {2}(\w+): /gm)].map(([, name]) => name);

async function walk() {
  mkdirSync(folder, { recursive: true });
  const known = new Set<string>();
  const phone = await startMember({
    ...PHONES[kind as keyof typeof PHONES],
    bundle,
    language: language as MemberOptions['language'],
    fetch: createStandIn().handle,
  });
  await phone.rest();
  for (const route of only.length ? only : all) {
    const before = phone.problems.length;
    phone.openLink(`trivonaapp://appaction?action=open&type=nav&link=${route}`);
    // When the phone doesn't come to rest, that is logged and the walk goes on, so there is still
    // a picture of the page as it stands.
    await phone.rest().catch((problem: Error) => console.log(`${route}: ${problem.message}`));
    await phone.savePicture(join(folder, `${route}.png`));
    for (const problem of phone.problems.slice(before)) console.log(`${route} FAILS: ${problem}`);
    for (const overlap of phone.overlaps().filter((one) => !known.has(one))) {
      known.add(overlap);
      console.log(`${route}: ${overlap}`);
    }
    // Goes back before the next link, so that pages don't pile up. A failure to rest here is
    // dropped without a message.
    phone.pressBack();
    await phone.rest().catch(() => undefined);
  }
  phone.end();
  // The exit code depends on `problems` alone: overlaps and pages that didn't come to rest are
  // just printed by this loop.
  process.exit(phone.problems.length ? 1 : 0);
}
void walk();
