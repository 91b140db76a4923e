/**
 * Writes the drawings of the icons that the app uses, and nothing more, to assets/icons.
 * `npx tsx tools/icons/make.ts`, after a change in keys.ts or own.ts.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import emoji from '@iconify-json/fluent-emoji-flat/icons.json';
import lucide from '@iconify-json/lucide/icons.json';
import tabler from '@iconify-json/tabler/icons.json';
import { firstDrawings, otherDrawings } from './keys';
import { type Drawing, layersOf } from './layers';
import { own } from './own';

const TARGET = join(__dirname, '../../assets/icons');

interface IconSet {
  icons: Record<string, { body: string }>;
  height?: number;
}
const sets: Record<string, IconSet> = { t: tabler, l: lucide, f: emoji };

function drawingOf(source: string): Drawing {
  const [set, name] = source.split(':');
  if (set === 'o') return own[name];
  const { icons, height = 24 } = sets[set];
  if (!icons[name]) throw new Error(`There is no icon ${source}`);
  return { ...(height !== 24 && { box: [height, height] }), layers: layersOf(icons[name].body) };
}

const keys: Record<string, string> = {};
const taken = new Set<string>();

function write(file: string, table: Record<string, string>) {
  const drawings: Record<string, Drawing> = {};
  for (const [source, users] of Object.entries(table)) {
    // Two icon sets may have different drawings of the same name.
    const name = taken.has(source.slice(2)) ? source.replace(':', '-') : source.slice(2);
    taken.add(name);
    drawings[name] = drawingOf(source);
    for (const user of users.split(' ')) {
      const [key, colour] = user.split('#');
      keys[key] = colour ? `${name} #${colour}` : name;
    }
  }
  writeFileSync(join(TARGET, file), `${JSON.stringify(drawings)}\n`);
}

mkdirSync(TARGET, { recursive: true });
write('first.json', firstDrawings);
write('others.json', otherDrawings);
const sorted = Object.entries(keys).sort(([a], [b]) => a.localeCompare(b, 'en'));
writeFileSync(join(TARGET, 'keys.json'), `${JSON.stringify(Object.fromEntries(sorted), null, 1)}\n`);
