import { brand } from '../../drawing/brand';
import { bust, type Look, lookFor } from '../bust';
import {
  type Art,
  type Arts,
  art,
  box,
  confetti,
  disc,
  ground,
  mark,
  type PersonName,
  sign,
  square,
  standing,
  sticker,
  stroke,
  within,
  words,
} from '../kit';
import { thing } from '../things';
import { coach } from './people';

type Language = 'ar' | 'en';

const WIDTH = 398;
const HEIGHT = 185;

interface Banner {
  colours: readonly string[];
  /** SVG at the side where lines end, drawn around x = 0, with its lower edge at y = 185. */
  scene: string;
  title?: Record<Language, string>;
  text?: Record<Language, string>;
  /** A partner's name above the title. */
  partner?: string;
  /** Shown from edge to edge of the screen, so without round corners. */
  isFull?: boolean;
}

/** One template for partners and seasons: words where reading starts, the scene at the other end. */
function banner({ colours, scene, title, text, partner, isFull }: Banner, language: Language): Art {
  const isArabic = language === 'ar';
  const x = isArabic ? WIDTH - 22 : 22;
  const anchor = isArabic ? 'end' : 'start';
  const line = (words_: string, size: number, y: number, weight: 600 | 800, fill: string = brand.white) =>
    words(words_, { size, weight, x, y, anchor, fill });
  const lines = title?.[language].split('\n') ?? [];
  const top = 116 - lines.length * 15 - (text ? 12 : 0) + (partner ? 8 : 0);
  return art(
    WIDTH,
    HEIGHT,
    ground(WIDTH, HEIGHT, colours, { turn: isArabic ? -70 : 70, radius: isFull ? 0 : 14 }),
    disc(isArabic ? 96 : WIDTH - 96, 96, 84, brand.white, 0.15),
    `<path fill="#fff" fill-opacity="0.06" d="M150 185L215 0H250L185 185ZM215 185L280 0H296L231 185Z"/>`,
    `<g transform="translate(${isArabic ? 96 : WIDTH - 96} 0)">${scene}</g>`,
    partner ? line(partner, 15, top - 31, 800, '#ffe1cd') : '',
    lines.map((one, i) => line(one, 23, top + i * 30, 800)).join(''),
    text ? line(text[language], 13.5, top + lines.length * 30 - 4, 600, '#fff3e4') : '',
  );
}

const inBoth = (name: string, about: Banner, [arabic, english]: [string, string] = ['Ar', 'En']): Arts => ({
  [`${name}${arabic}`]: banner(about, 'ar'),
  [`${name}${english}`]: banner(about, 'en'),
});

const sealed = (name: string, colour: string) =>
  disc(0, 94, 56, brand.white) + disc(0, 94, 46, colour) + sign(name, brand.white, 0, 94, 62);

const NIGHT = ['#1d2a48', '#31508a'];
const FLAME = ['#c2410c', brand.orange, brand.amber];
const LEAF = ['#0f5c46', '#2f9e6e'];
const SLATE = ['#3a4560', '#6b7894'];

const velto: Arts = {
  ...inBoth('veltoBanner', { colours: NIGHT, scene: standing('omar-flex', 0, 214, 204) }, ['AR', 'EN']),
  ...inBoth(
    'veltoPendingBanner',
    {
      colours: SLATE,
      partner: 'velto',
      title: { ar: 'طلبك قيد المراجعة', en: 'We are looking at\nyour application' },
      text: { ar: 'سنخبرك بالنتيجة قريبًا', en: 'You will hear from us soon' },
      scene: sealed('hourglass-high', brand.amber),
    },
    ['AR', 'EN'],
  ),
  ...inBoth(
    'veltoAcceptedBanner',
    {
      colours: LEAF,
      partner: 'velto',
      title: { ar: 'مبروك، تم قبولك!', en: 'You are in!' },
      text: { ar: 'التحدي بانتظارك', en: 'Your challenge is waiting' },
      scene: sealed('check', brand.green),
    },
    ['AR', 'EN'],
  ),
  ...inBoth(
    'veltoRejectedBanner',
    {
      colours: SLATE,
      partner: 'velto',
      title: { ar: 'لم يُقبل طلبك\nهذه المرة', en: 'Not this time' },
      text: { ar: 'تحديات أخرى بانتظارك', en: 'More challenges are coming' },
      scene: sealed('x', '#8fa0bd'),
    },
    ['AR', 'EN'],
  ),
};

const pyramids = `<path fill="#fff" fill-opacity="0.28" d="M-86 185L-28 92L30 185Z"/><path fill="#fff" fill-opacity="0.18" d="M-10 185L44 108L98 185Z"/>`;
const palms =
  stroke('M-52 185Q-56 140 -46 108M58 185Q62 150 54 126', '#fff', 6, 'stroke-opacity="0.3"') +
  [
    [-46, 106],
    [54, 124],
  ]
    .map(([x, y]) =>
      [-70, -35, 0, 35, 70]
        .map(
          (turn) =>
            `<path transform="translate(${x} ${y}) rotate(${turn})" fill="#fff" fill-opacity="0.3" d="M0 0Q-9 -18 0 -34Q9 -18 0 0Z"/>`,
        )
        .join(''),
    )
    .join('');
const presents = (size: number) =>
  sticker('wrapped-gift', 8, 118, size) +
  sticker('coin', -46, 146, size * 0.4) +
  sticker('coin', 56, 70, size * 0.34, 20);

const loyalty: Arts = {
  ...inBoth('GameBallBannerV1Eg', { colours: FLAME, scene: pyramids + presents(104) }),
  ...inBoth('GameBallBannerV2Eg', { colours: NIGHT, scene: pyramids + presents(104) }),
  ...inBoth('GameBallBannerV1KSA', { colours: FLAME, scene: palms + presents(104) }),
  ...inBoth('GameBallBannerV2KSA', { colours: LEAF, scene: palms + presents(104) }),
};

const loyaltyInfo = (land: string) =>
  art(
    390,
    210,
    ground(390, 210, ['#ffb65c', brand.orange], { radius: 14 }),
    `<g transform="translate(195 25) scale(1.500 1)">${land}</g>`,
    confetti(390, 120, 26, 8),
    standing('salma-cheer', 78, 214, 190),
    standing('tarek-cheer', 312, 214, 196),
    sticker('wrapped-gift', 195, 140, 112),
  );

/** A well-known sportsman who leads a challenge; he looks the same in all his pictures. */
const champion: Look = lookFor('male', 1, {
  skin: '#e9bd93',
  hair: '#8a5a2b',
  hasBeard: true,
  shirt: brand.white,
});
const withUser = (user: PersonName) => standing('tarek-flex', -30, 222, 206) + standing(user, 52, 214, 168);

const championBanners: Arts = Object.assign(
  {},
  ...(['Male', 'Female'] as const).flatMap((gender) => {
    const scene = withUser(gender === 'Male' ? 'omar-curl' : 'nour-curl');
    const close = `<g transform="translate(0 30) scale(1.560) translate(-50 0)">${bust(champion)}</g>`;
    return [
      inBoth(`TobrinChallenge${gender}`, {
        colours: ['#7a2f12', brand.orange],
        title: { ar: 'تحدي توبرين', en: 'The Tobrin\nchallenge' },
        text: { ar: 'نتمرن مع البطل', en: 'Train with the champion' },
        scene,
        isFull: true,
      }),
      inBoth(`KnowTobrin${gender}`, {
        colours: NIGHT,
        title: { ar: 'من هو توبرين؟', en: 'Who is Tobrin?' },
        text: { ar: 'قصة البطل بالفيديو', en: "Watch the champion's story" },
        scene: close,
      }),
    ];
  }),
);

const lanterns = thing('lantern', -34, 76, 88) + thing('lantern', 34, 100, 116);
const greeting = {
  colours: ['#1d2a48', '#47337a'],
  title: { ar: 'رمضان كريم', en: 'Ramadan Kareem' },
  scene: lanterns,
};
const nightCard = (...content: string[]) =>
  art(200, 160, ground(200, 160, ['#1d2a48', '#47337a'], { radius: 14 }), ...content);
const ramadanChallenge = (person: PersonName) =>
  nightCard(
    thing('lantern', 44, 52, 74),
    within('<rect width="200" height="160" rx="14"/>', standing(person, 122, 196, 182)),
  );
const outcome = (name: string, colour: string) =>
  square(120, disc(60, 60, 58, colour, 0.16), disc(60, 60, 42, colour), sign(name, brand.white, 60, 60, 56));

const seasons: Arts = {
  summerChallengeBanner: banner(
    {
      colours: ['#0e7490', '#38bdf8'],
      title: { ar: 'تحدي الصيف', en: '' },
      scene: sticker('beach-with-umbrella', 0, 104, 138),
    },
    'ar',
  ),
  summerChallengeBannerEn: banner(
    {
      colours: ['#0e7490', '#38bdf8'],
      title: { ar: '', en: 'Summer\nchallenge' },
      scene: sticker('beach-with-umbrella', 0, 104, 138),
    },
    'en',
  ),
  firstRamadanBanner: banner(greeting, 'ar'),
  secondRamadanBanner: banner({ ...greeting, colours: FLAME }, 'ar'),
  ramadanChallengeMaleImage: ramadanChallenge('omar-flex'),
  ramadanChallengeFemaleImage: ramadanChallenge('nour-flex'),
  ramadanChallengeSettingCard: nightCard(thing('lantern', 52, 78, 104), sticker('trophy', 132, 84, 92)),
  ramadanChallengeSettingCardB2B: nightCard(
    thing('lantern', 52, 78, 104),
    sticker('sports-medal', 132, 84, 92),
  ),
  challengeJoinPending: outcome('hourglass-high', brand.amber),
  challengeJoinReject: outcome('x', brand.red),
  challengeJoinAccept: outcome('check', brand.green),
};

/** The app writes over the right three quarters. */
const article = (colours: readonly string[], ...content: string[]) =>
  art(354, 156, ground(354, 156, colours), disc(52, 84, 84, brand.white, 0.45), ...content);

const hello = (language: Language) => {
  const look = { size: 42, weight: 800, y: 45, fill: brand.orange } as const;
  const [greeting, handAt] =
    language === 'ar'
      ? [words('أهلاً!', { ...look, x: 231, anchor: 'end' }), 108]
      : [words('Hi there!', { ...look, x: -2, anchor: 'start' }), 190];
  return art(232, 60, greeting, sticker('waving-hand-medium', handAt, 30, 46));
};

const step = (colours: readonly string[], ...content: string[]) =>
  art(300, 190, ground(300, 190, colours, { radius: 16 }), disc(150, 95, 84, brand.white, 0.5), ...content);

/** Pictures for the first steps on the home screen. */
export const steps: Arts = {
  StepOne: step(
    ['#fff3e4', '#ffcf9c'],
    [46, 84, 122]
      .map(
        (y, i) =>
          box(72, y - 14, 156, 30, brand.white, 9) +
          disc(212, y + 1, 9, i < 2 ? brand.green : '#d6dce8') +
          sign('check', brand.white, 212, y + 1, 13) +
          box(i === 1 ? 108 : 94, y - 3, i === 1 ? 88 : 102, 7, '#d6dce8', 3.5),
      )
      .join(''),
    box(72, 152, 156, 8, brand.white, 4),
    box(124, 152, 104, 8, brand.orange, 4),
  ),
  StepTwo: step(['#eef1f6', '#c6d1e4'], standing('omar-press', 150, 216, 206)),
  StepThree: step(
    ['#fff3e4', '#ffcf9c'],
    `<g transform="translate(92 52) scale(1.380) translate(-50 0)">${bust(coach, true)}</g>`,
    box(168, 40, 104, 34, brand.white, 14),
    box(182, 53, 62, 7, '#d6dce8', 3.5),
    box(154, 86, 104, 34, brand.orange, 14),
    box(182, 99, 62, 7, brand.white, 3.5, 0.8),
  ),
  StepFour: step(
    ['#eef6ea', '#c9e3bd'],
    sticker('fork-and-knife-with-plate', 150, 95, 168),
    sticker('green-salad', 150, 93, 72),
  ),
  StepFive: step(
    ['#eef1f6', '#c6d1e4'],
    box(70, 30, 160, 130, brand.white, 12),
    [42, 66, 52, 84, 98]
      .map((height, i) => box(88 + i * 26, 146 - height, 16, height, i === 4 ? brand.orange : '#ffd0a0', 5))
      .join(''),
    stroke('M96 92L122 76L148 82L174 56L202 42', brand.navy, 4),
  ),
};

export const banners: Arts = {
  ...velto,
  ...loyalty,
  GameBallInfoEgypt: loyaltyInfo(pyramids),
  GameBallInfoKSA: loyaltyInfo(palms),
  ...championBanners,
  ...seasons,
  quizHi: hello('ar'),
  quizHiEn: hello('en'),
  sliderOne: article(
    ['#fff3e4', '#ffcf9c'],
    sticker('fork-and-knife-with-plate', 54, 74, 92),
    sticker('alarm-clock', 82, 118, 48),
  ),
  sliderTwo: article(
    ['#eef6ea', '#c9e3bd'],
    sticker('oncoming-fist-medium', 40, 56, 60),
    sticker('palm-up-hand-medium', 64, 110, 74),
  ),
  sliderThree: article(
    ['#fdeceb', '#f7c3bd'],
    sticker('hamburger', 44, 100, 74),
    sticker('french-fries', 70, 52, 64),
    disc(88, 116, 16, brand.red),
    sign('x', brand.white, 88, 116, 22),
  ),
  InvitationBackground: art(
    170,
    150,
    disc(90, 90, 76, brand.peach),
    mark(90, 40, 60, brand.white, 0.6),
    standing('nour-wave', 56, 148, 116),
    standing('omar-cheer', 112, 148, 140),
    sticker('admission-tickets', 148, 40, 34, 14),
  ),
};
