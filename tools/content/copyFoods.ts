/** Takes the foods that the content host lays on its plates over from their package: `npx tsx tools/content/copyFoods.ts`. */
import { copyFileSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import names from '@iconify-json/fluent-emoji-flat/chars.json';

const FOODS = [
  'banana',
  'beans',
  'carrot',
  'cheese-wedge',
  'cooked-rice',
  'cucumber',
  'egg',
  'flatbread',
  'glass-of-milk',
  'leafy-green',
  'pot-of-food',
  'poultry-leg',
  'red-apple',
  'spaghetti',
  'tomato',
];
const ROOT = join(__dirname, '../..');
const TARGET = join(ROOT, 'service/content/media/foods');

mkdirSync(TARGET, { recursive: true });
for (const [code, name] of Object.entries(names))
  if (FOODS.includes(name))
    copyFileSync(
      join(ROOT, `node_modules/@lobehub/fluent-emoji-3d/assets/${code}.webp`),
      join(TARGET, `${name}.webp`),
    );
