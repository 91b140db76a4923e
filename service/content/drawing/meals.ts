/*
 * Makes the pictures for meals: a photo of the dish for a recipe, or a drawn sheet of notes.
 * `dish` returns just the placed photo, so it can also be part of another picture, while
 * `drawMeal` wraps it into one of its own.
 */
import { palette } from './palette';
import { gradient, photo, picture } from './shapes';

const PHOTO = { width: 640, height: 480 };

/** The picture of a recipe's dish, cut to fill the given size. */
export function dish(recipe: number, width: number, height: number): string {
  // The larger of the two ratios fills the area without gaps and lets the rest stick out. For 800
  // by 440 it is 1.25, so the photo becomes 800 by 600.
  const scale = Math.max(width / PHOTO.width, height / PHOTO.height);
  const [w, h] = [PHOTO.width * scale, PHOTO.height * scale];
  // Centres the photo: in that example it starts at y = -80, and 80 are cut off at the top and at
  // the bottom.
  return photo(`service/content/media/dishes/${recipe}.webp`, (width - w) / 2, (height - h) / 2, w, h);
}

export const drawMeal = (recipe: number, { width, height } = PHOTO): string =>
  picture(width, height, dish(recipe, width, height));

/** Shown for the notes that end a day's meals. */
export const drawNotes = (width = 640, height = 480): string =>
  picture(
    width,
    height,
    `<defs>${gradient('desk', ['#fff1e0', '#ffd6a6'])}</defs><rect width="${width}" height="${height}" fill="url(#desk)"/>` +
      `<g transform="translate(${width / 2} ${height / 2}) rotate(-5)"><rect x="-110" y="-150" width="220" height="300" rx="16" fill="#fff"/><rect x="-110" y="-150" width="220" height="44" rx="16" fill="${palette.orange}"/>` +
      [-70, -30, 10, 50, 90]
        .map(
          (y, i) =>
            `<circle cx="-80" cy="${y}" r="9" fill="${i < 3 ? palette.leaf : palette.linen}"/><rect x="-56" y="${y - 6}" width="${140 - (i % 3) * 24}" height="12" rx="6" fill="${palette.linen}"/>`,
        )
        .join('') +
      '</g>',
  );
