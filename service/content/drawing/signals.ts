import { palette } from './palette';
import { picture } from './shapes';

/** Three bars, of which `level` are in colour. */
export const drawBars = (level: 1 | 2 | 3): string =>
  picture(
    96,
    96,
    [0, 1, 2]
      .map(
        (i) =>
          `<rect x="${14 + i * 25}" y="${56 - i * 20}" width="18" height="${26 + i * 20}" rx="6" fill="${i < level ? palette.orange : palette.stone}"/>`,
      )
      .join(''),
  );

/** A clock of which a third, two thirds or everything has passed. */
export function drawClock(thirds: 1 | 2 | 3): string {
  const angle = (thirds * 2 * Math.PI) / 3 - Math.PI / 2;
  const end = `${48 + 27 * Math.cos(angle)} ${50 + 27 * Math.sin(angle)}`;
  const face =
    thirds === 3
      ? `<circle cx="48" cy="50" r="27" fill="${palette.amber}"/>`
      : `<path d="M48 50V23A27 27 0 ${thirds - 1} 1 ${end}Z" fill="${palette.amber}"/>`;
  return picture(
    96,
    96,
    `<rect x="40" y="4" width="16" height="10" rx="4" fill="${palette.orange}"/><circle cx="48" cy="50" r="35" fill="#fff" stroke="${palette.orange}" stroke-width="7"/>${face}`,
  );
}
