/**
 * Saves the drawn people for the content host's drawings: `npx tsx tools/figures/pack.ts FOLDER`, with the folder that
 * draw.ts has filled.
 */
import { basename, join } from 'node:path';
import { cutOut } from './cutOut';
import { framesOf } from './frames';

async function main() {
  const folder = process.argv[2];
  for (const file of framesOf(join(folder, 'stills'))) await cutOut(file, basename(file, '.png'), 620);
  // The frames for an animated picture of the app: only half of a jumping jack, since the way back looks the same.
  const jump = framesOf(join(folder, 'clips/omar-jumpingJacks'));
  for (const [i, file] of jump.slice(0, jump.length / 2 + 1).entries()) await cutOut(file, `jump-${i}`, 260);
}

void main();
