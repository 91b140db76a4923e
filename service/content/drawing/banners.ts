import { drawFigure, type Look } from './figure';
import { type Movement, poseAt } from './movements';
import { palette } from './palette';
import { gradient, picture } from './shapes';

const GROUNDS = [
  [palette.orange, palette.amber],
  [palette.navy, '#35507f'],
  ['#0f5c63', palette.teal],
  ['#7a2f12', palette.orange],
] as const;

interface Banner {
  width: number;
  height: number;
  movement: Movement;
  look: Look;
  seed: number;
  /** Darkens the lower part, where the app writes in white. */
  isUnderText?: boolean;
}

/** Somebody in motion on a ground of strong colour. */
export function drawBanner({ width, height, movement, look, seed, isUnderText = true }: Banner): string {
  const ground = GROUNDS[seed % GROUNDS.length];
  const scale = Math.min(width / 230, height / 228);
  const x = width > height * 1.3 ? width * 0.68 : width / 2;
  // A shirt in the colour of the ground would vanish.
  const dressed = {
    ...look,
    top: seed % 4 === 1 ? palette.orange : palette.white,
    bottom: seed % 4 === 1 ? '#0b1222' : palette.navy,
  };
  const stripes = [0, 1, 2]
    .map(
      (i) =>
        `<path d="M${width * (0.12 + i * 0.3)} ${height}L${width * (0.4 + i * 0.3)} 0H${width * (0.5 + i * 0.3)}L${width * (0.22 + i * 0.3)} ${height}Z" fill="#fff" fill-opacity="0.06"/>`,
    )
    .join('');
  const scrim = isUnderText ? `<rect width="${width}" height="${height}" fill="url(#scrim)"/>` : '';
  return picture(
    width,
    height,
    `<defs>${gradient('ground', ground, 'x1="0" y1="0" x2="1" y2="1"')}<linearGradient id="scrim" x1="0" y1="0" x2="0" y2="1"><stop offset="0.45" stop-color="#0b1222" stop-opacity="0"/><stop offset="1" stop-color="#0b1222" stop-opacity="0.6"/></linearGradient></defs>` +
      `<rect width="${width}" height="${height}" fill="url(#ground)"/>${stripes}` +
      `<circle cx="${x}" cy="${height * 0.52}" r="${height * 0.42}" fill="#fff" fill-opacity="0.14"/>` +
      `<g transform="translate(${x} ${height * 0.94}) scale(${scale})"><ellipse cx="0" cy="0" rx="60" ry="6" fill="#000" fill-opacity="0.2"/>${drawFigure(poseAt(movement, 0.5), dressed)}</g>${scrim}`,
  );
}
