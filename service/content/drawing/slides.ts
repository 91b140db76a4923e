/*
 * Draws the slides of the first start and the pictures that compare people before and after, in
 * English or Arabic. `drawSlide` lays the background and lets `CONTENTS` choose the function that
 * writes the cards; those functions place their content through `layout`, which turns offsets
 * around for Arabic. `drawResult` and `drawResults` share the panel of `half` instead.
 */
import { palette } from './palette';
import { type PersonName, standing } from './people';
import { gradient, picture } from './shapes';

export type SlideLanguage = 'ar' | 'en';

/** Needs the Cairo font, which `raster.ts` registers. */
const text = (x: number, y: number, size: number, words: string, more = '') =>
  `<text x="${x}" y="${y}" font-family="Cairo" font-weight="700" font-size="${size}" ${more}>${words}</text>`;

const WIDTH = 720;
/** Proportions of a tall phone. Shorter phones cut off the same amount at the top and at the bottom. */
const HEIGHT = 1560;
/** Where the cards begin, below what a short phone cuts off and the logo covers. */
const CARDS_TOP = 95;

/**
 * The content counts from the card's own top left corner. The shadow is the same rectangle 8 units
 * lower and must come first to lie behind.
 */
const card = (x: number, y: number, width: number, height: number, content: string) =>
  `<g transform="translate(${x} ${y})"><rect y="8" width="${width}" height="${height}" rx="30" fill="#000" fill-opacity="0.22"/><rect width="${width}" height="${height}" rx="30" fill="#fff"/>${content}</g>`;

/** Lets the content of a card be written once for both reading directions. */
function layout(language: SlideLanguage) {
  const isArabic = language === 'ar';
  // An offset of 92 on a card 340 wide stays 92 in English and becomes 248 in Arabic. Text needs
  // `direction` along with it, so that it runs to the left from there.
  return {
    say: (english: string, arabic: string) => (isArabic ? arabic : english),
    /** The place on a card of this width, counted from the side where reading starts. */
    x: (offset: number, width: number) => (isArabic ? width - offset : offset),
    direction: `direction="${isArabic ? 'rtl' : 'ltr'}"`,
    sign: isArabic ? -1 : 1,
  };
}

function results(language: SlideLanguage): string {
  const { say, x, direction } = layout(language);
  // "Before" stands where reading starts: at 60 in English and at 372 in Arabic, with "after" in
  // the other place. Two cards of 288 with a gap of 24 leave 60 free on both sides of the 720.
  const half = (isAfter: boolean) =>
    card(
      isAfter === (language === 'en') ? 372 : 60,
      230,
      288,
      430,
      `<rect x="16" y="16" width="256" height="330" rx="20" fill="${isAfter ? '#ffe3c4' : '#e6eaf1'}"/>` +
        standing(isAfter ? 'omar-after' : 'omar-before', 144, 334, 296) +
        text(
          144,
          402,
          36,
          isAfter ? say('After', 'بعد') : say('Before', 'قبل'),
          `text-anchor="middle" fill="${isAfter ? palette.orange : palette.slate}"`,
        ),
    );
  // The badge for the lost weight is centred: 190 + 340 + 190 = 720. Its arrow is symmetric, so
  // moving it with `x` is enough for Arabic.
  return (
    half(false) +
    half(true) +
    card(
      190,
      690,
      340,
      110,
      text(x(92, 340), 70, 38, say('−12 kg', '\u200e−١٢\u200e كجم'), `${direction} fill="${palette.navy}"`) +
        `<circle cx="${x(54, 340)}" cy="55" r="24" fill="${palette.leaf}"/><path transform="translate(${x(54, 340)} 55)" d="M0 -11V10M-9 1L0 10L9 1" stroke="#fff" stroke-width="5" fill="none" stroke-linecap="round" stroke-linejoin="round"/>`,
    )
  );
}

function tasks(language: SlideLanguage): string {
  const { say, x, direction } = layout(language);
  const rows = [
    [say("Today's workout", 'تمرين اليوم'), say('40 minutes', '٤٠ دقيقة'), palette.orange],
    [say('Meals', 'الوجبات'), say('1800 calories', '١٨٠٠ سعرة'), palette.leaf],
    [say('Water', 'المياه'), say('8 cups', '٨ أكواب'), '#2787b8'],
    [say('Steps', 'الخطوات'), say('6000 steps', '٦٠٠٠ خطوة'), palette.teal],
  ];
  // Cards of 122 in steps of 142 leave gaps of 20, and the fourth ends at 768. The first two ticks
  // are solid and the others faint, as on a day that is half done.
  return rows
    .map(([title, detail, colour], i) =>
      card(
        70,
        220 + i * 142,
        580,
        122,
        `<circle cx="${x(66, 580)}" cy="61" r="34" fill="${colour}"/>` +
          `<path transform="translate(${x(66, 580)} 61)" d="M-13 1L-4 11L14 -10" stroke="#fff" stroke-width="7" fill="none" stroke-linecap="round" stroke-linejoin="round" ${i < 2 ? '' : 'opacity="0.35"'}/>` +
          text(x(124, 580), 56, 32, title, `${direction} fill="${palette.navy}"`) +
          text(x(124, 580), 94, 24, detail, `${direction} fill="${palette.clay}"`),
      ),
    )
    .join('');
}

function progress(language: SlideLanguage): string {
  const { say, x, direction, sign } = layout(language);
  // Heights above y 440, which grows downwards in SVG: 300 becomes y 140, on the top grid line,
  // and the last 150 becomes 290. The points run from x 60 to 520, inside the grid lines.
  const weights = [300, 262, 270, 214, 180, 150];
  // Time runs to the right in Arabic too, as in the app's own charts: mirrored, a loss looks like a gain.
  const points = weights.map((height, i) => `${60 + i * 92},${440 - height}`);
  const bars = [50, 80, 64, 104, 92, 120, 84];
  // A bar is drawn from its left edge, but mirroring turns that edge into the right one, so Arabic
  // takes off the width of 22. The first bar covers 290 to 312 in English and 268 to 290 in
  // Arabic. All bars end at y 140.
  return (
    card(
      70,
      210,
      580,
      400,
      text(x(40, 580), 64, 32, say('Weight', 'الوزن'), `${direction} fill="${palette.navy}"`) +
        text(
          x(540, 580),
          64,
          32,
          say('78 kg', '٧٨ كجم'),
          `${direction} text-anchor="end" fill="${palette.orange}"`,
        ) +
        [140, 220, 300]
          .map((y) => `<path d="M40 ${y}H540" stroke="${palette.linen}" stroke-width="3"/>`)
          .join('') +
        `<polyline points="${points.join(' ')}" fill="none" stroke="${palette.orange}" stroke-width="8" stroke-linejoin="round" stroke-linecap="round"/>` +
        points
          .map(
            (point) =>
              `<circle cx="${point.split(',')[0]}" cy="${point.split(',')[1]}" r="11" fill="#fff" stroke="${palette.orange}" stroke-width="6"/>`,
          )
          .join(''),
    ) +
    card(
      70,
      632,
      580,
      160,
      text(x(40, 580), 92, 30, say('Workouts', 'التمارين'), `${direction} fill="${palette.navy}"`) +
        bars
          .map(
            (height, i) =>
              `<rect x="${x(290 + i * 36, 580) - (sign < 0 ? 22 : 0)}" y="${140 - height}" width="22" height="${height}" rx="8" fill="${i % 2 ? palette.amber : palette.orange}"/>`,
          )
          .join(''),
    )
  );
}

/**
 * The keys must cover the numbers that `drawSlide` accepts.
 */
const CONTENTS = { 2: results, 3: tasks, 5: progress };

/** A slide of the first start: the app lays a white logo over its top, and dots and texts over its lower third. */
export const drawSlide = (number: 2 | 3 | 5, language: SlideLanguage): string =>
  picture(
    WIDTH,
    HEIGHT,
    `<defs>${gradient('night', [palette.orange, '#7c3413', palette.navy, palette.navy])}</defs><rect width="${WIDTH}" height="${HEIGHT}" fill="url(#night)"/>` +
      `<circle cx="${WIDTH * 0.85}" cy="170" r="230" fill="#fff" fill-opacity="0.07"/><circle cx="40" cy="560" r="180" fill="#fff" fill-opacity="0.05"/><g transform="translate(0 ${CARDS_TOP})">${CONTENTS[number](language)}</g>`,
  );

/**
 * Width and height of one panel; `as const` keeps it a pair, which `drawResult` can spread into
 * the arguments of `picture`.
 */
const HALF = [320, 420] as const;

/**
 * The person stands in the middle of the 320, with the feet at 398 and the top 372 higher, at 26.
 */
const half = (person: PersonName, isAfter: boolean, x: number) =>
  `<g transform="translate(${x} 0)"><rect width="${HALF[0]}" height="${HALF[1]}" fill="${isAfter ? '#ffe3c4' : '#dfe4ec'}"/>${standing(person, 160, 398, 372)}</g>`;

/**
 * Each name needs a "-before" and an "-after" picture in `boxes.json`; the compiler checks this
 * through `PersonName`.
 */
export type Changed = 'omar' | 'tarek' | 'nour' | 'salma';

export const drawResult = (person: Changed, state: 'before' | 'after'): string =>
  picture(...HALF, half(`${person}-${state}`, state === 'after', 0));

/** The pictures before and after, side by side in reading direction, with labels. */
export function drawResults(person: Changed, language: SlideLanguage): string {
  const { say } = layout(language);
  const label = (isAfter: boolean, x: number) =>
    `<rect x="${x + 90}" y="366" width="140" height="42" rx="21" fill="${isAfter ? palette.orange : palette.navy}"/>` +
    text(
      x + 160,
      396,
      25,
      isAfter ? say('After', 'بعد') : say('Before', 'قبل'),
      'text-anchor="middle" fill="#fff"',
    );
  // Left edges of the two panels: 0 and 320 in English, 320 and 0 in Arabic.
  const [before, after] = language === 'en' ? [0, HALF[0]] : [HALF[0], 0];
  // The labels cover y 366 to 408, where the feet are, so they have to follow both panels to lie
  // on top.
  return picture(
    2 * HALF[0],
    HALF[1],
    half(`${person}-before`, false, before) +
      half(`${person}-after`, true, after) +
      label(false, before) +
      label(true, after),
  );
}
