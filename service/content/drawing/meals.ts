import type { IngredientName } from '../../meals/ingredients';
import { palette } from './palette';
import { gradient, photo, picture } from './shapes';

const scatter = (count: number, reach: number, draw: (x: number, y: number, turn: number) => string) =>
  Array.from({ length: count }, (_, i) => {
    // Sunflower seeds lie like this: evenly, without a pattern that shows.
    const turn = i * 137.5;
    const distance = reach * Math.sqrt((i + 0.4) / count);
    return draw(distance * Math.cos(turn), distance * Math.sin(turn), turn % 180);
  }).join('');

const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, turn = 0) =>
  `<ellipse transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed(0)})" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

/** Round, lit from above; the colours have to be in the picture's definitions. */
const SHADES = {
  date: ['#a8663c', '#5a2f1a'],
  cup: ['#ffffff', '#cfc8dc'],
  cream: ['#ffffff', '#ece6f0'],
  grain: ['#f3dcae', '#d2ad72'],
  tin: ['#eceef4', '#a9afc2'],
  flesh: ['#f7c9b3', '#d58f78'],
  fillet: ['#fff6ea', '#e6b98a'],
} as const;
const shades = Object.entries(SHADES)
  .map(
    ([name, [light, dark]]) =>
      `<radialGradient id="${name}" cx="0.38" cy="0.28" r="0.8"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient>`,
  )
  .join('');
const round = (x: number, y: number, rx: number, ry: number, shade: keyof typeof SHADES, turn = 0) =>
  ellipse(x, y, rx, ry, `url(#${shade})`, turn);

const food = (name: string) => photo(`service/content/media/foods/${name}.webp`, -62, -62, 124, 124);
const bowl = (content: string) => round(0, 0, 60, 58, 'cup') + content;

/** Some 60 around the middle. */
const FOODS: Record<IngredientName, string> = {
  eggs: food('egg'),
  tomato: food('tomato'),
  greens: food('leafy-green'),
  oats: bowl(
    round(0, 2, 48, 45, 'grain') +
      scatter(26, 38, (x, y, turn) => ellipse(x, y + 2, 6, 3, turn > 90 ? '#fff0cf' : '#c79a5c', turn)),
  ),
  milk: food('glass-of-milk'),
  banana: food('banana'),
  beans: food('beans'),
  bread: food('flatbread'),
  cheese: food('cheese-wedge'),
  cucumber: food('cucumber'),
  yogurt: bowl(
    round(0, 2, 48, 45, 'cream') +
      '<path d="M-26 6Q-10 -20 12 -8Q26 2 8 14Q-4 20 -8 8" fill="none" stroke="#d9d0e2" stroke-width="6" stroke-linecap="round"/>',
  ),
  dates: scatter(7, 42, (x, y, turn) => round(x, y, 23, 13, 'date', turn)),
  apple: food('red-apple'),
  carrots: food('carrot'),
  chicken: food('poultry-leg'),
  rice: food('cooked-rice'),
  fish:
    round(0, 0, 62, 30, 'fillet', -14) +
    [-30, -10, 10, 30]
      .map(
        (x) =>
          `<path d="M${x - 6} ${-18 - x / 4}q14 16 4 ${34}" stroke="#d39a63" stroke-width="5" stroke-linecap="round" fill="none"/>`,
      )
      .join(''),
  pasta: food('spaghetti'),
  lentils: food('pot-of-food'),
  tuna:
    round(0, 0, 60, 54, 'tin') +
    ellipse(0, 2, 50, 44, '#8f95aa') +
    scatter(9, 34, (x, y, turn) => round(x, y + 2, 17, 11, 'flesh', turn)),
};

/** Where up to four foods lie on the plate, and how large. */
const PLACES = [
  [[0, 0, 1.6]],
  [
    [-56, 6, 1.1],
    [58, -4, 1.1],
  ],
  [
    [-52, -34, 1],
    [54, -30, 1],
    [0, 54, 1],
  ],
  [
    [-50, -46, 0.9],
    [52, -46, 0.9],
    [-50, 50, 0.9],
    [52, 50, 0.9],
  ],
];

/** A plate seen from above. */
export function drawMeal(foods: IngredientName[], seed: number, width = 640, height = 480): string {
  const served = foods.slice(0, 4);
  const scale = Math.min(width, height) / 330;
  const cloth = seed % 2 ? ['#fff1e0', '#ffd6a6'] : ['#eef3ee', '#cfdfd2'];
  const dishes = PLACES[served.length - 1]
    .map(([x, y, size], i) => `<g transform="translate(${x} ${y}) scale(${size})">${FOODS[served[i]]}</g>`)
    .join('');
  const cutlery = (x: number, shape: string) =>
    `<g transform="translate(${x} 0)" fill="${palette.clay}">${shape}</g>`;
  return picture(
    width,
    height,
    `<defs>${gradient('cloth', cloth)}${shades}${gradient('plate', ['#ffffff', '#ebe6f0'])}</defs><rect width="${width}" height="${height}" fill="url(#cloth)"/>` +
      `<g transform="translate(${width / 2} ${height / 2}) scale(${scale})">` +
      cutlery(
        -182,
        '<rect x="-4" y="-20" width="8" height="110" rx="4"/><rect x="-13" y="-90" width="5" height="56" rx="2"/><rect x="-2.5" y="-90" width="5" height="56" rx="2"/><rect x="8" y="-90" width="5" height="56" rx="2"/><rect x="-13" y="-42" width="26" height="26" rx="11"/>',
      ) +
      cutlery(182, '<rect x="-4" y="0" width="8" height="90" rx="4"/><path d="M-7 10V-88Q13 -70 9 10Z"/>') +
      `<ellipse cx="4" cy="8" rx="142" ry="142" fill="#000" fill-opacity="0.1"/><circle r="142" fill="url(#plate)"/><circle r="114" fill="#e9e4ee"/><circle r="112" cy="2" fill="#faf8fc"/>` +
      `${dishes}</g>`,
  );
}

/** The page of notes that ends a day's meals. */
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
