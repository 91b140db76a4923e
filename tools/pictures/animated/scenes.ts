/*
 * Describes short repeating animations as functions that draw one frame. Each `draw` gets the
 * share of the round that has passed, from 0 up to but not including 1, and works out positions
 * and opacities from that alone. No state passes from one frame to the next, so frames can be
 * drawn in any order. To repeat without a jump, a scene has to end looking much as it began, which
 * most do by fading out.
 */
import { brand, markParts } from '../../drawing/brand';
import { star } from '../../drawing/shapes';
import { type Art, art, disc, framed, ground, sign, square, sticker, stroke } from '../kit';

export interface Animation {
  /** Seconds until the animation repeats. */
  time: number;
  frames: number;
  draw: (share: number) => Art;
}

/**
 * Fast at first, then slower: a share of 0.5 gives 0.875. Shares outside 0 to 1 are clamped, so
 * callers may pass what `between` returns.
 */
const easeOut = (share: number) => 1 - (1 - Math.min(1, Math.max(0, share))) ** 3;
/**
 * Where `share` lies between two moments: 0.45 between 0.15 and 0.75 gives 0.5. It isn't clamped,
 * so it is below 0 before the start and above 1 after the end.
 */
const between = (share: number, from: number, to: number) => (share - from) / (to - from);
/** Opacity that fades in at the start of a round, and out at its end. */
const fade = (share: number) => Math.min(1, share / 0.15, (1 - share) / 0.15);

const HAND = 'backhand-index-pointing-up-medium';

/** A finger that swipes over the screen. `turn` is the direction in degrees: 0 is up, 90 to the right. */
const swipe = (turn: number): Animation => ({
  time: 1.5,
  frames: 24,
  draw(share) {
    const moved = Math.min(1, Math.max(0, between(share, 0.15, 0.75)));
    // Runs from -24 through 0 to 24 along the direction, slow at both ends because of the cosine.
    const way = (1 - Math.cos(moved * Math.PI)) * 24 - 24;
    // The y axis of a picture points down, hence the minus: 0 degrees gives (0, -1), which is up,
    // and 90 gives (1, 0).
    const [x, y] = [Math.sin((turn * Math.PI) / 180), -Math.cos((turn * Math.PI) / 180)];
    const [tipX, tipY] = [60 + x * way, 42 + y * way];
    const trail = stroke(
      `M${60 - x * 24} ${42 - y * 24}L${tipX} ${tipY}`,
      brand.white,
      9,
      'stroke-opacity="0.55"',
    );
    return square(120, `<g opacity="${fade(share)}">${trail}${sticker(HAND, tipX + 4, tipY + 24, 54)}</g>`);
  },
});

const press: Animation = {
  time: 1.5,
  frames: 24,
  draw(share) {
    // The finger is down for about a third of the round, while the ring below runs on until 0.9
    // and so outlasts the touch.
    const isDown = share > 0.25 && share < 0.6;
    const ring = between(share, 0.25, 0.9);
    // The ring grows from radius 10 to 40 and fades as it grows. Outside its time nothing is
    // drawn, since the opacity would leave the range from 0 to 1.
    const wave =
      ring > 0 && ring < 1
        ? `<circle cx="60" cy="42" r="${10 + ring * 30}" fill="none" stroke="#fff" stroke-width="5" stroke-opacity="${1 - ring}"/>`
        : '';
    return square(
      120,
      wave,
      isDown ? disc(60, 42, 11, brand.white, 0.8) : '',
      sticker(HAND, 64, isDown ? 66 : 74, 54),
    );
  },
};

/** The mark comes together, stays a while and moves on. */
const motion: Animation = {
  time: 2.4,
  frames: 48,
  draw(share) {
    const parts = markParts.map((part, i) => {
      // Each part starts 0.07 after the one before: the third comes in from 0.16 to 0.40.
      const come = easeOut(between(share, 0.02 + i * 0.07, 0.26 + i * 0.07));
      // Squared, so that the parts leave slowly and then faster, all at the same time.
      const go = Math.max(0, between(share, 0.86, 1)) ** 2;
      // A part starts 8 units to the left, rests at 0 and leaves 8 units to the right. It is
      // transparent at both ends, which hides the jump back.
      return `<path transform="translate(${((come - 1) * 8 + go * 8).toFixed(2)} 0)" fill="#fff" fill-opacity="${(come * (1 - go)).toFixed(2)}" d="${part}"/>`;
    });
    return art(
      147,
      120,
      `<g transform="translate(73.500 60) scale(4.400) translate(-12.800 -12.300)">${parts.join('')}</g>`,
    );
  },
};

const STAR_COLOURS = ['#ffc233', brand.orange, '#ffdf8a', brand.coral];

const stars: Animation = {
  time: 2,
  frames: 24,
  draw: (share) =>
    square(
      200,
      ...Array.from({ length: 15 }, (_, i) => {
        // Adding 0.618 per star spreads their moments over the round: the first three start at 0,
        // 0.618 and 0.236. The remainder lets each star begin again in the middle of the round.
        const moment = (share + i * 0.618) % 1;
        // The stars stand 24 degrees apart, with a small shift by `i % 3` so that the circle looks
        // less regular.
        const angle = (i / 15) * 2 * Math.PI + (i % 3) * 0.12;
        const distance = 46 + moment * 44;
        const size = (7 + (i % 3) * 3) * Math.max(0, fade(moment));
        const [x, y] = [100 + distance * Math.cos(angle), 100 + distance * Math.sin(angle)];
        if (size < 1) return '';
        return `<path fill="${STAR_COLOURS[i % 4]}" d="${star(x, y, 5, size, size * 0.45, moment * 1.5)}"/>`;
      }),
    ),
};

/** The frames of a jumping jack, up and back again. */
const JUMP = [0, 1, 2, 3, 4, 5, 6, 7, 6, 5, 4, 3, 2, 1] as const;

/**
 * The share is a frame's number divided by 14, so multiplying by 14 and rounding gives back the
 * index into `JUMP`. A share of 1 would point past its end. The highest and lowest positions occur
 * once each, so the jump doesn't stall where it turns.
 */
const unfinishedWorkout: Animation = {
  time: 1.2,
  frames: JUMP.length,
  draw: (share) =>
    square(
      150,
      ground(150, 150, ['#fff3e4', '#ffcf9c'], { radius: 75 }),
      framed(`jump-${JUMP[Math.round(share * JUMP.length)]}`, 20, 8, 110),
      disc(122, 122, 19, brand.white),
      disc(122, 122, 16, brand.navy),
      sign('player-pause-filled', brand.white, 122, 122, 19),
    ),
};

export const animations: Record<string, Animation> = {
  gestureUp: swipe(0),
  gestureLeft: swipe(-90),
  gestureRight: swipe(90),
  gesturePress: press,
  motion,
  stars,
  unfinishedWorkout,
};
