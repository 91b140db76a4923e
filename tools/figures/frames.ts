import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';

/** The pictures of one folder in their order. */
export const framesOf = (folder: string) =>
  readdirSync(folder)
    .filter((name) => name.endsWith('.png'))
    .sort()
    .map((name) => join(folder, name));

/**
 * Opacities along a line, which rise at one end and fall at the other. `fade` is the share of the line that each takes.
 */
const ends = (length: number, fade: number) =>
  Array.from({ length }, (_, i) =>
    Math.min(1, (i + 0.5) / (length * fade), (length - i - 0.5) / (length * fade)),
  );

/** Shadows are always less opaque than this. */
const SOLID = 0.75;

/**
 * The pixels of a drawn frame, four bytes each. Its shadow fades out at the edges. With `fade`, a share of the width,
 * everything does: stairs that go on outside the picture, for example.
 */
export async function pixelsOf(file: string, width: number, height: number, fade?: number): Promise<Buffer> {
  const pixels = await sharp(file).resize(width, height, { fit: 'fill' }).ensureAlpha().raw().toBuffer();
  const [columns, rows] = [ends(width, fade ?? 0.14), ends(height, 0.06)];
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) {
      const at = (y * width + x) * 4 + 3;
      if (fade || pixels[at] < SOLID * 255) pixels[at] *= columns[x] * rows[y];
    }
  return pixels;
}
