/** Copies the emoji in the content host's pictures from their package: `npx tsx tools/content/copyThings.ts`. */
import { copyFileSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import names from '@iconify-json/fluent-emoji-flat/chars.json';

const THINGS = ['droplet', 'ice', 'last-quarter-moon-face', 'lemon', 'star', 'sweat-droplets', 'zzz'];
const ROOT = join(__dirname, '../..');
const TARGET = join(ROOT, 'service/content/media/things');

mkdirSync(TARGET, { recursive: true });
for (const [code, name] of Object.entries(names))
  if (THINGS.includes(name))
    copyFileSync(
      join(ROOT, `node_modules/@lobehub/fluent-emoji-3d/assets/${code}.webp`),
      join(TARGET, `${name}.webp`),
    );
