import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect } from '@playwright/test';
import { OPEN } from '../../../e2e/linkedPages';
import { attachPicture, closeTip, isThere, test, textsOf, waitUntilGone } from './walk';

/** Environment variable with a folder, in which a picture of every page is then saved. */
const { PICTURES } = process.env;

/** Number of tests among which the pages are divided, because tests run side by side. */
const PARTS = 3;

const LONG_WAY = 9999;

for (const language of ['eg', 'en'] as const)
  for (let part = 0; part < PARTS; part++)
    test(`pages open, and show all of their texts (${language}, part ${part + 1})`, async ({
      kind,
      walk,
    }) => {
      const say = textsOf(language);
      const phone = await walk.startMember({ language });
      async function look(name: string) {
        if (PICTURES) {
          const folder = join(PICTURES, `${kind.platform}-${language}`);
          mkdirSync(folder, { recursive: true });
          await phone.savePicture(join(folder, `${name}.png`));
        }
        const faults = [...phone.overlaps(), ...phone.problems.splice(0)];
        if (faults.length) await attachPicture(phone, name);
        expect.soft(faults, name).toEqual([]);
      }
      await phone.rest();
      for (const route of OPEN.filter((_, place) => place % PARTS === part))
        await test.step(route, async () => {
          phone.openLink(`trivonaapp://appaction?action=open&type=nav&link=${route}`);
          await waitUntilGone(phone, 'todayWorkout');
          await phone.rest();
          await closeTip(phone, say);
          await look(route);
          // Scrolls to the end of the page.
          await phone.drag(kind.width / 2, kind.height * 0.6, 0, -LONG_WAY);
          await phone.rest();
          await look(`${route}, end`);
          if (kind.platform === 'android') phone.pressBack();
          else {
            // Some pages also have another button to close something, so the back button comes first.
            const ways = [say('screen.back'), say('screen.close'), say('levelEnd.continue')];
            await phone.tap(ways.find((way) => isThere(phone, way)) ?? ways[0]);
          }
          await phone.waitFor('todayWorkout');
        });
    });
