/*
 * Draws a head with shoulders as SVG from a description of the person. `lookFor` derives that
 * description from a seed, and `bust` turns it into layered paths around the vertical axis at 50.
 * The face stays the same for everyone; colours, beard, scarf, hair and the width of the shoulders
 * make the difference. A coach also gets a whistle.
 */
import { hairs, skins } from '../../service/content/drawing/palette';
import { pick } from '../../service/content/drawing/seed';
import { brand } from '../drawing/brand';
import { type Gender, stroke } from './kit';

export interface Look {
  gender: Gender;
  skin: string;
  /**
   * Also colours the eyebrows, so it shows even under a scarf.
   */
  hair: string;
  /** Women wear a scarf or their hair open, some men a beard. */
  hasScarf: boolean;
  /**
   * For men it follows from the seed: 4 and 5 give a beard, 3 and 6 don't. `lookFor` spreads
   * `more` last, so a caller can override this and any other value.
   */
  hasBeard: boolean;
  shirt: string;
}

/** The same `seed` always gives the same look. */
export const lookFor = (gender: Gender, seed: number, more: Partial<Look> = {}): Look => ({
  gender,
  skin: pick(skins, seed, 1),
  hair: pick(hairs, seed, 2),
  hasScarf: gender === 'female' && seed % 2 === 0,
  hasBeard: gender === 'male' && seed % 3 !== 0,
  shirt: pick(['#1f8a8a', brand.orange, '#5b6780'], seed, 3),
  ...more,
});

const SHADE = 'fill="#000" fill-opacity="0.12"';

/** Head and shoulders, 100 wide and high, looking at the user. */
export function bust(look: Look, isCoach = false): string {
  const { skin, hair, hasScarf, gender, shirt } = look;
  const isWoman = gender === 'female';
  const cloth = brand.navy;
  // `edge` is how far the shoulders stay from the sides: a woman's go from 17 to 83, a man's from
  // 9 to 91. `top` is the height of the collar, from which the whistle's cord hangs too.
  const [edge, top] = isWoman ? [17, 72] : [9, 70];
  // The right half repeats the left with each x taken from 100, such as `edge + 9` and `91 -
  // edge`. Change both together, or the shoulders become lopsided.
  const shoulders = `<path fill="${shirt}" d="M${edge} 101C${edge + 1} 84 ${edge + 9} 77 38 ${top + 1}L62 ${top + 1}C${91 - edge} 77 ${99 - edge} 84 ${100 - edge} 101Z"/>`;
  // The second path is the shadow of the chin. It stays within the width of the neck, from 41 to
  // 59.
  const neck = `<path fill="${skin}" d="M41 52V70Q50 82 59 70V52Z"/><path ${SHADE} d="M41 58Q50 67 59 58V62Q50 73 41 62Z"/>`;
  // A scarf covers the ears, so they aren't drawn under it.
  const ears = hasScarf
    ? ''
    : `<circle cx="31.500" cy="41" r="4.200" fill="${skin}"/><circle cx="68.500" cy="41" r="4.200" fill="${skin}"/>`;
  const face = `<path fill="${skin}" d="M32 34Q32 16 50 16Q68 16 68 34V42Q68 62 50 62Q32 62 32 42Z"/>`;
  const features =
    `<circle cx="42.500" cy="40" r="2.300" fill="${brand.navy}"/><circle cx="57.500" cy="40" r="2.300" fill="${brand.navy}"/>` +
    stroke('M39 34.500Q42.500 32.500 46 34.300M54 34.300Q57.500 32.500 61 34.500', hair, 1.8) +
    stroke('M50 41.500Q51.500 45 49.300 46', '#000', 1.3, 'stroke-opacity="0.22"') +
    `<ellipse cx="38" cy="47" rx="3.200" ry="2" fill="#ff6d38" fill-opacity="0.25"/><ellipse cx="62" cy="47" rx="3.200" ry="2" fill="#ff6d38" fill-opacity="0.25"/>`;
  // Leaves the middle of the face to the mouth, which is drawn after it and would otherwise be
  // hidden.
  const beard = look.hasBeard
    ? `<path fill="${hair}" d="M32 40Q33 64 50 64Q67 64 68 40Q66 48 59 48.500Q50 46 41 48.500Q34 48 32 40Z"/>`
    : '';
  const mouth = `<path fill="#fff" d="M43.500 51Q50 53 56.500 51Q55.500 57.500 50 57.500Q44.500 57.500 43.500 51Z"/>`;
  // Holds what lies behind the head and neck. It stays empty except for open hair.
  let behind = '';
  let cover: string;
  // Asks for the scarf before the gender, so a look with a scarf gets no open hair. The path has
  // an outer and an inner outline, and `evenodd` leaves the inner one open for the face.
  if (hasScarf) {
    cover =
      `<path fill="${cloth}" fill-rule="evenodd" d="M50 10C26 10 24 32 26 46C27 58 31 64 33 72Q50 92 67 72C69 64 73 58 74 46C76 32 74 10 50 10ZM50 19C62 19 65 28 64.500 40C64 53 58 60.500 50 60.500C42 60.500 36 53 35.500 40C35 28 38 19 50 19Z"/>` +
      stroke('M33 66Q48 78 68 62', '#fff', 1.4, 'stroke-opacity="0.18"');
  } else if (isWoman) {
    // Open hair needs two shapes: this one falls down behind the neck, and `cover` lies over the
    // forehead.
    behind = `<path fill="${hair}" d="M50 9C27 9 27 30 28 44C28 58 24 68 27 76Q38 80 44 70H56Q62 80 73 76C76 68 72 58 72 44C73 30 73 9 50 9Z"/>`;
    cover = `<path fill="${hair}" d="M50 10C32 10 29 24 31 40C35 36 40 29 43 23C49 30 60 31 66 33C67 35 68 38 69 41C71 24 68 10 50 10Z"/>`;
  } else {
    cover = `<path fill="${hair}" d="M31.500 37C27 17 38 9 50 10C65 8 73 19 68.500 37C67 32 66.500 28 63 25C54 28 43 27 37 25C34 28 33 32 31.500 37Z"/>`;
  }
  const whistle = isCoach
    ? stroke(`M35 ${top + 3}L50 93L65 ${top + 3}`, brand.navy, 1.8) +
      `<g transform="translate(50 92)"><rect x="-4" y="-3" width="13" height="5" rx="1.500" fill="${brand.amber}"/><circle r="5" cy="2" fill="${brand.amber}"/><circle r="1.800" cy="2" fill="${brand.navy}"/></g>`
    : '';
  // Later parts cover earlier ones. The neck lies over the shirt, the face over the neck and the
  // inner half of the ears, and hair or scarf over the edge of the face. The whistle comes last so
  // that its cord lies on the shirt.
  return behind + shoulders + neck + ears + face + features + beard + mouth + cover + whistle;
}
