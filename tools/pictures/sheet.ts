/** A contact sheet of all pictures: `npx tsx tools/pictures/sheet.ts out.png [part of a name ...]`. */
import sharp from 'sharp';
import { withPhotos } from '../../service/content/raster';
import { arts } from './all';
import { svgOf } from './kit';

const CELL = 150;
const COLUMNS = 10;

async function main() {
  const [target, ...parts] = process.argv.slice(2);
  // Without name parts every picture is chosen; otherwise one matching part is enough, and case
  // counts.
  const chosen = Object.entries(arts).filter(
    ([name]) => !parts.length || parts.some((part) => name.includes(part)),
  );
  const tiles = await Promise.all(
    chosen.flatMap(([name, art], i) => {
      // Fits the picture into 142 by 126 while keeping its proportions. One of 430 by 932 is
      // limited by its height and comes out about 58 wide.
      const scale = Math.min((CELL - 8) / art.width, (CELL - 24) / art.height);
      const [left, top] = [(i % COLUMNS) * CELL + 4, Math.floor(i / COLUMNS) * CELL + 4];
      const label = `<svg xmlns="http://www.w3.org/2000/svg" width="${CELL - 8}" height="14"><text y="10" font-size="10" font-family="sans-serif">${name.split('/').pop()}</text></svg>`;
      // The label starts 128 below the top of the picture, which is at most 126 high, so they
      // never overlap.
      return [
        withPhotos(svgOf(art, scale))
          .then((svg) => sharp(Buffer.from(svg), { unlimited: true }).png().toBuffer())
          .then((input) => ({ input, left, top })),
        Promise.resolve({ input: Buffer.from(label), left, top: top + CELL - 22 }),
      ];
    }),
  );
  // The sheet grows by whole rows: 23 pictures give 1500 by 450.
  await sharp({
    create: {
      width: CELL * Math.min(COLUMNS, chosen.length),
      height: CELL * Math.ceil(chosen.length / COLUMNS),
      channels: 3,
      background: '#b9c0cc',
    },
  })
    .composite(tiles)
    .png()
    .toFile(target);
}

void main();
