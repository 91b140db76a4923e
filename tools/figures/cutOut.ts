import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { pixelsOf } from './frames';

const TARGET = join(__dirname, '../../service/content/media/people');
const LIST = join(TARGET, 'boxes.json');

type Box = [width: number, height: number, left: number, top: number, right: number, bottom: number];

/** Where the person is, without the shadow. */
async function boxOf(picture: Buffer): Promise<Box> {
  const { data, info } = await sharp(picture)
    .extractChannel('alpha')
    .raw()
    .toBuffer({ resolveWithObject: true });
  const { width, height } = info;
  let [left, top, right, bottom] = [width, height, 0, 0];
  data.forEach((alpha, i) => {
    if (alpha < 200) return;
    const [x, y] = [i % width, Math.floor(i / width)];
    [left, top] = [Math.min(left, x), Math.min(top, y)];
    [right, bottom] = [Math.max(right, x + 1), Math.max(bottom, y + 1)];
  });
  return [width, height, left, top, right, bottom];
}

function note(name: string, box: Box): void {
  const boxes: Record<string, Box> = { ...JSON.parse(readFileSync(LIST, 'utf8')), [name]: box };
  const lines = Object.keys(boxes)
    .sort()
    .map((one) => `  "${one}": [${boxes[one].join(', ')}]`);
  writeFileSync(LIST, `{\n${lines.join(',\n')}\n}\n`);
}

/**
 * Saves the picture of a person for the content host's drawings, and its measures in boxes.json. `longest` limits the
 * longer side, in pixels.
 */
export async function cutOut(file: string, name: string, longest: number, fade?: number): Promise<void> {
  const { width, height } = await sharp(file).metadata();
  const scale = Math.min(1, longest / Math.max(width, height));
  const [wide, high] = [Math.round(width * scale), Math.round(height * scale)];
  // Only portraits and bodies are square. They reach the edge on purpose, so it doesn't fade out.
  const cut =
    width === height
      ? sharp(file).resize(wide, high)
      : sharp(await pixelsOf(file, wide, high, fade), { raw: { width: wide, height: high, channels: 4 } });
  const picture = await cut.png().toBuffer();
  await sharp(picture)
    .webp({ quality: 72, alphaQuality: 75, effort: 6, smartSubsample: true })
    .toFile(join(TARGET, `${name}.webp`));
  note(name, await boxOf(picture));
}
