import type { IngredientName } from '../../meals/ingredients';
import { palette } from './palette';
import { gradient, picture } from './shapes';

const scatter = (count: number, reach: number, draw: (x: number, y: number, turn: number) => string) =>
  Array.from({ length: count }, (_, i) => {
    // Sunflower seeds lie like this: evenly, without a pattern that shows.
    const turn = i * 137.5;
    const distance = reach * Math.sqrt((i + 0.4) / count);
    return draw(distance * Math.cos(turn), distance * Math.sin(turn), turn % 180);
  }).join('');

const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, turn = 0) =>
  `<ellipse transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn.toFixed(0)})" rx="${rx}" ry="${ry}" fill="${fill}"/>`;

const slices = (count: number, size: number, rind: string, flesh: string) =>
  scatter(
    count,
    42,
    (x, y) => ellipse(x, y, size, size, rind) + ellipse(x, y, size * 0.8, size * 0.8, flesh),
  );

const pieces = (count: number, rx: number, ry: number, colours: string[]) =>
  scatter(count, 50, (x, y, turn) =>
    ellipse(x, y, rx, ry, colours[Math.round(Math.abs(x)) % colours.length], turn),
  );

const mound = (colour: string, grain: string) =>
  ellipse(0, 0, 56, 50, colour) + scatter(34, 46, (x, y, turn) => ellipse(x, y, 5, 2, grain, turn));

const bowl = (content: string, topping = '') =>
  ellipse(0, 0, 60, 60, palette.white) + ellipse(0, 0, 52, 52, content) + topping;

const leaves = scatter(13, 44, (x, y, turn) =>
  ellipse(x, y, 21, 11, turn > 90 ? '#6fae5a' : palette.leaf, turn),
);

/** Seen from above, some 60 around the middle. */
const FOODS: Record<IngredientName, string> = {
  eggs: [-22, 24]
    .map((x) => ellipse(x, x / 3, 34, 30, '#fffdf6') + ellipse(x + 2, x / 3, 13, 13, palette.amber))
    .join(''),
  tomato: slices(6, 19, palette.tomato, '#ee7a5e'),
  greens: leaves,
  oats: bowl(
    '#e6cfa4',
    scatter(22, 40, (x, y, turn) => ellipse(x, y, 6, 3, '#cfae78', turn)),
  ),
  milk: bowl('#fbf6ec'),
  banana: slices(8, 15, '#f0d36a', '#fbeeb6'),
  beans: pieces(30, 10, 6, ['#8a5230', '#74421f', '#9b6238']),
  bread: ellipse(0, 0, 58, 52, '#d9a566') + ellipse(0, -2, 50, 44, '#ecc58c') + pieces(9, 7, 4, ['#d9a566']),
  cheese: scatter(
    9,
    38,
    (x, y, turn) =>
      `<rect transform="translate(${x} ${y}) rotate(${turn})" x="-12" y="-12" width="24" height="24" rx="4" fill="#fff6dc"/>`,
  ),
  cucumber: slices(9, 16, palette.leaf, '#d8ecb8'),
  yogurt: bowl('#fffefb', ellipse(-8, -6, 22, 14, '#f1ece2', 20)),
  dates: pieces(7, 17, 9, ['#6b3a20', '#7d4727']),
  apple:
    ellipse(0, 4, 46, 44, palette.tomato) +
    ellipse(-14, -12, 10, 14, '#f08c70', 30) +
    ellipse(10, -42, 14, 6, palette.leaf, -25),
  carrots: scatter(
    9,
    30,
    (x, y) => `<rect x="${x * 1.5 - 6}" y="${y * 0.4 - 34}" width="13" height="68" rx="6" fill="#f08a2c"/>`,
  ),
  chicken:
    ellipse(0, 0, 54, 34, '#c9803f', -18) +
    ellipse(-4, -5, 44, 24, '#dd9a56', -18) +
    [-26, -4, 18]
      .map((x) => `<path d="M${x} -22l10 36" stroke="#9c5a26" stroke-width="5" stroke-linecap="round"/>`)
      .join(''),
  rice: mound('#fffaf0', '#e8dcc6'),
  fish: `<path d="M-62 0Q-20 -40 34 -8L60 -26L52 2L60 28L34 10Q-20 38 -62 0Z" fill="#e8a06c"/><path d="M-40 0Q-10 -20 24 0Q-10 18 -40 0Z" fill="#f5c29a"/>${ellipse(-44, -4, 4, 4, palette.navy)}`,
  pasta: scatter(
    26,
    44,
    (x, y, turn) =>
      `<rect transform="translate(${x} ${y}) rotate(${turn})" x="-15" y="-4" width="30" height="9" rx="4" fill="#f2c55c" stroke="#d9a53c"/>`,
  ),
  lentils: bowl(
    '#e39a3c',
    scatter(20, 40, (x, y, turn) => ellipse(x, y, 4, 3, '#c97a1f', turn)),
  ),
  tuna: pieces(15, 18, 9, ['#e0a98b', '#cf9274', '#eabca2']),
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
    `<defs>${gradient('cloth', cloth)}</defs><rect width="${width}" height="${height}" fill="url(#cloth)"/>` +
      `<g transform="translate(${width / 2} ${height / 2}) scale(${scale})">` +
      cutlery(
        -182,
        '<rect x="-4" y="-20" width="8" height="110" rx="4"/><rect x="-13" y="-90" width="5" height="56" rx="2"/><rect x="-2.5" y="-90" width="5" height="56" rx="2"/><rect x="8" y="-90" width="5" height="56" rx="2"/><rect x="-13" y="-42" width="26" height="26" rx="11"/>',
      ) +
      cutlery(182, '<rect x="-4" y="0" width="8" height="90" rx="4"/><path d="M-7 10V-88Q13 -70 9 10Z"/>') +
      `<ellipse cx="4" cy="8" rx="142" ry="142" fill="#000" fill-opacity="0.1"/><circle r="142" fill="#fff"/><circle r="112" fill="#f6f3ee"/>` +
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
