/*
 * Draws a badge as an SVG picture of 256 by 256: a medal with a wavy edge, two ribbon ends, a
 * white sign for its kind and a curved row of stars. `drawBadge` settles colours and the number of
 * stars, then joins the parts in one group whose origin is the medal's centre, so the shapes all
 * use coordinates around 0.
 */
import { palette } from './palette';
import { gradient, picture } from './shapes';

export type BadgeKind = 'streak' | 'meal' | 'workout' | 'water';

/**
 * Drawn around the origin, within about 46 in each direction. They have no fill of their own and
 * take the white of the group around them.
 */
const SIGNS: Record<BadgeKind, string> = {
  streak:
    '<path d="M2 -44Q34 -14 30 12Q28 42 0 44Q-28 42 -30 12Q-30 -4 -16 -18Q-14 -4 -5 -4Q-8 -26 2 -44Z"/>',
  meal: '<path d="M0 -18Q-14 -26 -26 -18Q-42 -4 -30 24Q-18 46 0 38Q18 46 30 24Q42 -4 26 -18Q14 -26 0 -18Z"/><path d="M2 -22Q2 -42 22 -44Q22 -24 2 -22Z"/>',
  workout:
    '<rect x="-22" y="-6" width="44" height="12"/><rect x="-34" y="-26" width="15" height="52" rx="5"/><rect x="19" y="-26" width="15" height="52" rx="5"/><rect x="-46" y="-16" width="11" height="32" rx="4"/><rect x="35" y="-16" width="11" height="32" rx="4"/>',
  water: '<path d="M0 -46Q32 -6 32 14Q32 44 0 44Q-32 44 -32 14Q-32 -6 0 -46Z"/>',
};

const COLOURS: Record<BadgeKind, [string, string]> = {
  streak: [palette.amber, palette.orange],
  meal: ['#8cc26a', palette.leaf],
  workout: [palette.slate, palette.navy],
  water: ['#6cc4e0', '#2787b8'],
};

/**
 * Returns an unfinished tag: the caller adds fill and stroke and closes it.
 */
const scallop = (radius: number) => {
  // The points lie 15 degrees apart and alternate between two distances. For a radius of 104 these
  // are 95.7 and 104, which makes twelve bumps.
  const points = Array.from({ length: 24 }, (_, i) => {
    const angle = (i * Math.PI) / 12;
    const reach = i % 2 ? radius : radius * 0.92;
    return `${(reach * Math.cos(angle)).toFixed(1)},${(reach * Math.sin(angle)).toFixed(1)}`;
  });
  return `<polygon points="${points.join(' ')}" stroke-linejoin="round" stroke-width="8"`;
};

interface Badge {
  kind: BadgeKind;
  /** 0 to 1: later badges of a kind have more stars. */
  rank: number;
  isFemale: boolean;
  isDisabled: boolean;
}

export function drawBadge({ kind, rank, isFemale, isDisabled }: Badge): string {
  // Being disabled outranks both the kind and the gender, so the badge and its ribbon turn grey.
  const [light, dark] = isDisabled ? ['#dcdfe4', '#b9bec7'] : COLOURS[kind];
  const ribbon = isDisabled ? '#c9cdd4' : isFemale ? '#e4577e' : palette.orange;
  // A rank of 0 gives one star, 0.5 gives three and 1 gives five.
  const stars = 1 + Math.round(rank * 4);
  const star = (i: number) => {
    // Spreads the stars evenly around the lowest point of the medal: three stars get -24, 0 and 24
    // degrees. The second rotation undoes the first, so each star moves along the curve but stays
    // upright.
    const turn = (i - (stars - 1) / 2) * 24;
    return `<path transform="rotate(${turn}) translate(0 62) rotate(${-turn})" d="M0 -9L2.700 -3L9 -2.5L4.200 1.800L5.700 8L0 4.700L-5.700 8L-4.200 1.800L-9 -2.5L-2.700 -3Z"/>`;
  };
  // Later parts cover earlier ones, so the ribbon comes first and its upper ends vanish behind the
  // medal.
  return picture(
    256,
    256,
    `<defs>${gradient('metal', [light, dark])}</defs><g transform="translate(128 118)">` +
      `<path d="M-52 60L-70 132L-40 116L-18 132L-6 70Z M52 60L70 132L40 116L18 132L6 70Z" fill="${ribbon}"/>` +
      `${scallop(104)} fill="url(#metal)" stroke="url(#metal)"/><circle r="84" fill="#fff" fill-opacity="0.22"/><circle r="76" fill="url(#metal)"/>` +
      `<g fill="#fff" transform="translate(0 -12) scale(0.92)">${SIGNS[kind]}</g><g fill="#fff">${Array.from({ length: stars }, (_, i) => star(i)).join('')}</g></g>`,
  );
}
