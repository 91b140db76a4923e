/*
 * Draws a supplement as a jar with two pills, in colours chosen by its number. The jar has fixed
 * measures around the middle of the picture, while wall and table follow the given size.
 */
import { backdrops, palette } from './palette';
import { gradient, picture } from './shapes';

const COLOURS = [palette.amber, palette.teal, palette.navy, palette.leaf];

/** A jar of pills on a table. */
export function drawSupplement(number: number, width = 768, height = 432): string {
  // Wraps around: 5 takes the second colour. The number must be whole and not negative, since -1 %
  // 4 is -1 and finds no entry.
  const colour = COLOURS[number % COLOURS.length];
  const pill = (x: number, turn: number) =>
    `<g transform="translate(${x} 142) rotate(${turn})"><rect x="-26" y="-11" width="52" height="22" rx="11" fill="#fff"/><path d="M0 -11H15A11 11 0 0 1 15 11H0Z" fill="${colour}"/></g>`;
  // At the height of 432 the table begins at y 337 and the jar ends at 216 + 152 = 368, so it
  // stands on the table. Another height shifts the two against each other.
  return picture(
    width,
    height,
    `<defs>${gradient('wall', backdrops[number % backdrops.length])}</defs>` +
      `<rect width="${width}" height="${height}" fill="url(#wall)"/>` +
      `<rect y="${height * 0.78}" width="${width}" height="${height * 0.22}" fill="${palette.linen}"/>` +
      `<g transform="translate(${width / 2} ${height / 2})"><ellipse cy="152" rx="96" ry="12" fill="#000" fill-opacity="0.12"/>` +
      `<rect x="-52" y="-150" width="104" height="46" rx="10" fill="${palette.ink}"/>` +
      `<rect x="-82" y="-108" width="164" height="260" rx="26" fill="${colour}"/>` +
      `<rect x="-82" y="-40" width="164" height="112" fill="#fff" fill-opacity="0.94"/>` +
      `<rect x="-50" y="-14" width="100" height="14" rx="7" fill="${colour}"/><rect x="-50" y="14" width="66" height="10" rx="5" fill="${palette.stone}"/><rect x="-50" y="36" width="84" height="10" rx="5" fill="${palette.stone}"/>` +
      `<rect x="-68" y="-96" width="12" height="236" rx="6" fill="#fff" fill-opacity="0.3"/>${pill(-140, -18)}${pill(136, 24)}</g>`,
  );
}
