import { brand, markParts } from '../drawing/brand';
import { box, crescent, disc, type Point, rosette, round, rounded, star } from '../drawing/shapes';
import { lettering } from '../drawing/text';
import type { Drawing, Layer } from './layers';

const filled = (d: string, colour?: string, opacity?: number): Layer => ({
  d,
  ...(colour && { colour }),
  ...(opacity && { opacity }),
});
const line = (d: string, width = 2): Layer => ({ d, line: width });

/** Moves and scales an outline that is written with absolute commands only, as the mark is. */
const placed = (d: string, x: number, y: number, scale: number) =>
  d.replace(
    /(-?[\d.]+) (-?[\d.]+)/g,
    (_, a, b) => `${round(x + Number(a) * scale)} ${round(y + Number(b) * scale)}`,
  );
const mark = (x: number, y: number, scale: number) =>
  markParts.map((part) => placed(part, x, y, scale)).join('');

const name = lettering('Trivona', { size: 25, weight: 800, x: 27, y: 21 });
const wordmark = (colour?: string): Drawing => ({
  box: [round(29 + name.width, 0), 26],
  layers: [filled(mark(0, 1, 1) + name.d, colour)],
});

function tag(text: string, colour: string): Drawing {
  const letters = lettering(text, { size: 13, weight: 800, x: 19, y: 14.2 });
  const width = round(25 + letters.width, 0);
  return {
    box: [width, 19],
    layers: [
      filled(box(0, 0, width, 19, 9.5), brand.white),
      filled(box(1.5, 1.5, width - 3, 16, 8), colour),
      filled(mark(4.5, 2.5, 0.58) + letters.d, brand.white),
    ],
  };
}

/** Bars of growing height, the first `count` of them full. */
function bars(count: number): Drawing {
  const bar = (i: number) => box(2.5 + i * 5.2, 15.5 - i * 4, 3.6, 5 + i * 4, 1.2);
  const list = (from: number, to: number) => [0, 1, 2, 3].slice(from, to).map(bar).join('');
  return {
    layers: [filled(list(0, count)), ...(count < 4 ? [filled(list(count, 4), undefined, 0.25)] : [])],
  };
}

const ribbon = (points: Point[], colour: string) => filled(rounded(points, 2), colour);

/** The app writes a number into the empty middle. */
const medal: Drawing = {
  box: [100, 100],
  layers: [
    ribbon(
      [
        [24, 4],
        [46, 4],
        [60, 40],
        [42, 48],
      ],
      brand.coral,
    ),
    ribbon(
      [
        [76, 4],
        [54, 4],
        [40, 40],
        [58, 48],
      ],
      brand.orange,
    ),
    filled(rosette(50, 62, 16, 40, 34), '#f2a81d'),
    filled(disc(50, 62, 30), '#ffd25e'),
    filled(disc(50, 62, 24.5), '#fff7e0'),
  ],
};

const badge: Drawing = {
  box: [100, 100],
  layers: [
    ribbon(
      [
        [30, 56],
        [50, 62],
        [38, 98],
        [30, 88],
        [18, 90],
      ],
      brand.coral,
    ),
    ribbon(
      [
        [70, 56],
        [50, 62],
        [62, 98],
        [70, 88],
        [82, 90],
      ],
      brand.coral,
    ),
    filled(rosette(50, 42, 12, 46, 37), brand.orange),
    filled(disc(50, 42, 32), brand.amber),
    filled(disc(50, 42, 27), '#fff7e0'),
  ],
};

const lantern: Drawing = {
  box: [32, 44],
  layers: [
    { d: disc(16, 3.6, 2.4), line: 1.5, colour: '#c18408' },
    filled(
      rounded(
        [
          [16, 5],
          [23, 13],
          [9, 13],
        ],
        1.5,
      ),
      '#f2a81d',
    ),
    filled(box(7, 12.5, 18, 3.2, 1.4), '#c18408'),
    filled(
      rounded(
        [
          [8.5, 15.5],
          [23.5, 15.5],
          [27, 25],
          [22, 35],
          [10, 35],
          [5, 25],
        ],
        1.5,
      ),
      '#f2a81d',
    ),
    filled(
      rounded(
        [
          [11, 17.5],
          [15, 17.5],
          [15, 33],
          [11.5, 33],
          [7.8, 25],
        ],
        1,
      ),
      '#ffe29a',
    ),
    filled(
      rounded(
        [
          [17, 17.5],
          [21, 17.5],
          [24.2, 25],
          [20.5, 33],
          [17, 33],
        ],
        1,
      ),
      '#ffe29a',
    ),
    filled(box(9, 34.5, 14, 3.2, 1.4), '#c18408'),
    filled(box(11.5, 37.5, 9, 4, 1.4), '#f2a81d'),
  ],
};

const greeting = (colour: string): Drawing => {
  const letters = lettering('رمضان كريم', { size: 34, weight: 900, x: 4, y: 34 });
  const width = round(letters.width + 34, 0);
  return {
    box: [width, 48],
    layers: [
      filled(letters.d, colour),
      filled(crescent(width - 15, 19, 11) + star(width - 9, 13, 5, 4, 1.7), '#f2a81d'),
    ],
  };
};

/** An eight-pointed star of two squares. */
const khatam = (x: number, y: number, size: number) => star(x, y, 8, size, size * 0.765, Math.PI / 8);

function pattern(width: number, height: number, opacity: number): Drawing {
  const stars: string[] = [];
  for (let row = 0; row * 42 < height + 42; row++)
    for (let column = 0; column * 48 < width + 48; column++) {
      const x = column * 48 + (row % 2) * 24;
      stars.push(khatam(x, row * 42, 15), disc(x + 24, row * 42, 2.5));
    }
  return { box: [width, height], layers: [{ d: stars.join(''), line: 1.2, colour: brand.orange, opacity }] };
}

/** Domes and minarets along the foot of a page. */
function skyline(): Drawing {
  const dome = (x: number, width: number, top: number) =>
    `M${x} 80V${top + width / 2}Q${x} ${top + width * 0.12} ${x + width / 2} ${top - 6}Q${x + width} ${top + width * 0.12} ${x + width} ${top + width / 2}V80Z`;
  const minaret = (x: number, top: number) =>
    `M${x} 80V${top + 14}h-2v-4h2L${x + 5} ${top}L${x + 10} ${top + 10}h2v4h-2V80Z`;
  const far = [dome(20, 70, 42), minaret(110, 20), dome(180, 60, 46), minaret(262, 26), dome(320, 84, 38)];
  const near = [
    dome(-20, 60, 54),
    minaret(62, 34),
    dome(120, 80, 50),
    minaret(222, 40),
    dome(240, 76, 56),
    dome(392, 60, 54),
  ];
  return {
    box: [430, 80],
    layers: [filled(far.join(''), brand.peach, 0.6), filled(near.join(''), '#ffc48a', 0.7)],
  };
}

const hanging = (x: number, length: number, size: number) =>
  `M${x} 0h1v${length}h-1Z${star(x + 0.5, length + size, 5, size, size * 0.42)}`;

/** An app's icon, as on a home screen. */
const tile = (colour: string, ...sign: Layer[]): Drawing => ({
  box: [48, 48],
  layers: [filled(box(2, 2, 44, 44, 11), colour), ...sign],
});
const heart =
  'M24 36C12 28 9.500 22 12 16.800C14.500 12 21 12 24 17C27 12 33.500 12 36 16.800C38.500 22 36 28 24 36Z';

export const own: Record<string, Drawing> = {
  wordmark: wordmark(),
  mark: { layers: [filled(markParts.join(''))] },
  appIcon: tile(brand.orange, filled(mark(8.5, 9, 1.25), brand.white)),
  plusTag: tag('PLUS', '#c9961a'),
  freeTag: tag('FREE', '#8c8c8c'),
  bars1: bars(1),
  bars2: bars(2),
  bars3: bars(3),
  bars4: bars(4),
  medal,
  badge,
  lantern,
  ramadanKareem: greeting(brand.white),
  ramadanKareemOrange: greeting(brand.orange),
  ramadanPattern: pattern(430, 336, 0.14),
  ramadanBand: pattern(398, 126, 0.2),
  skyline: skyline(),
  hangingStars: {
    box: [56, 44],
    layers: [filled(hanging(8, 18, 5) + hanging(26, 30, 6) + hanging(46, 10, 4.5), '#f2a81d')],
  },
  sprig: {
    box: [64, 28],
    layers: [filled(crescent(14, 15, 11) + star(34, 11, 5, 5, 2.1) + star(50, 17, 5, 3.6, 1.5), '#ffd25e')],
  },
  waist: {
    layers: [line('M7 3c0 4 2 5 2 9s-2.500 5-2.500 9M17 3c0 4-2 5-2 9s2.500 5 2.500 9M9 12h6M12 12v2')],
  },
  thigh: {
    layers: [
      line(
        'M7 3c-1 6 .5 8 1 11c.4 2.500 .2 5 0 7M17 3c.5 5-1 8-1.500 11c-.4 2.500-.2 5 0 7M7 8.500h10M12 8.500v2',
      ),
    ],
  },
  abs: {
    layers: [
      line('M6 3c0 4 1.500 5 1.500 9s-1 6-1 9M18 3c0 4-1.500 5-1.500 9s1 6 1 9M12 5v13M9 9h6M9 13.500h6'),
    ],
  },
  chest: {
    layers: [
      line(
        'M12 8c-2-3-7-3-9-1c-1 5 0 10 4 10c2.500 0 4-1 5-2.500c1 1.500 2.500 2.500 5 2.500c4 0 5-5 4-10c-2-2-7-2-9 1v6.500',
      ),
    ],
  },
  lockCircle: {
    layers: [
      filled(disc(12, 12, 11)),
      { d: 'M9.500 11V9a2.500 2.500 0 0 1 5 0v2', line: 1.6, colour: brand.white },
      filled(box(7.5, 10.8, 9, 6.7, 1.6), brand.white),
    ],
  },
  sponsor: {
    box: [48, 48],
    layers: [
      filled(disc(24, 24, 22), brand.navy),
      filled(lettering('R', { size: 34, weight: 900, x: 24, y: 36, anchor: 'middle' }).d, brand.amber),
    ],
  },
  // In the colours of the closed gift from Fluent Emoji.
  openedGift: {
    box: [32, 32],
    layers: [
      filled(box(6, 16, 20, 14, 1.5), '#ffd644'),
      filled(box(13, 16, 6, 14), '#ca0b4a'),
      filled(disc(11, 5.4, 3.2) + disc(16.9, 3.7, 3.2), '#f8312f'),
      filled(
        rounded(
          [
            [3.4, 9.8],
            [25.6, 3.4],
            [27, 8.4],
            [4.8, 14.8],
          ],
          1,
        ),
        '#ffb02e',
      ),
      filled('M11.600 7.430L17.400 5.760L18.800 10.760L13 12.430Z', '#ca0b4a'),
    ],
  },
  healthApp: tile('#ffeef0', filled(heart, '#ff3b5c')),
  fitApp: tile('#eef4ff', filled(heart, '#4285f4'), {
    d: 'M14 24h6l2.500-5l3.500 9l2-4h6',
    line: 2.5,
    colour: brand.white,
  }),
};
