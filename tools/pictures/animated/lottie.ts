/*
 * Builds the splash animation as a plain object in Lottie's JSON format. Small helpers wrap
 * numbers as fixed or moving properties, and `layer` puts shapes and their placing into a shape
 * layer. Each part of the mark gets a layer that slides in from the left while it fades in. The
 * ground comes last in the list because Lottie draws the first layer on top.
 */
import { brand, markCorners } from '../../drawing/brand';

const still = (value: number | number[]) => ({ a: 0, k: value });
/**
 * Each step is a frame and the value reached there. The handles `i` and `o` make the movement
 * start quickly and slow down towards the next step.
 */
const moving = (steps: [frame: number, value: number[]][]) => ({
  a: 1,
  k: steps.map(([t, s]) => ({ t, s, i: { x: [0.2], y: [1] }, o: { x: [0.4], y: [0] } })),
});
/**
 * Lottie wants colours from 0 to 1: `#ff8000` gives 1, about 0.5 and 0.
 */
const hex = (colour: string) => [1, 3, 5].map((i) => Number.parseInt(colour.slice(i, i + 2), 16) / 255);
const fill = (colour: string) => ({ ty: 'fl', c: still([...hex(colour), 1]), o: still(100), r: 1 });
const place = (position: object, opacity: object = still(100), scale = 100) => ({
  o: opacity,
  r: still(0),
  p: position,
  a: still([0, 0, 0]),
  s: still([scale, scale, 100]),
});
const layer = (ind: number, nm: string, ks: object, shapes: object[]) => ({
  ...{ ddd: 0, ind, ty: 4, nm, sr: 1, ks, ao: 0 },
  shapes: [
    {
      ty: 'gr',
      nm,
      it: [...shapes, { ty: 'tr', ...place(still([0, 0])), s: still([100, 100]), a: still([0, 0]) }],
    },
  ],
  ...{ ip: 0, op: 180, st: 0, bm: 0 },
});

/**
 * The middle of the screen of 430 by 932.
 */
const CENTRE = [215, 466];
const SCALE = 6;

/** A Lottie animation of three seconds: the parts of the mark come together on the brand's colour. */
export const splash = {
  v: '5.9.6',
  fr: 60,
  ip: 0,
  op: 180,
  w: 430,
  h: 932,
  nm: 'Splash',
  ddd: 0,
  assets: [],
  markers: [],
  layers: [
    ...markCorners.map((corners, i) => {
      // Each part starts 8 frames after the one before: the third moves from frame 16 to 52 and is
      // fully opaque at 40. After that the mark stands still until frame 180.
      const start = i * 8;
      const from = [CENTRE[0] - 50, CENTRE[1], 0];
      return layer(
        i + 1,
        `Mark ${i + 1}`,
        place(
          moving([
            [start, from],
            [start + 36, [...CENTRE, 0]],
          ]),
          moving([
            [start, [0]],
            [start + 24, [100]],
          ]),
        ),
        [
          {
            ty: 'sh',
            ks: still({
              i: corners.map(() => [0, 0]),
              o: corners.map(() => [0, 0]),
              v: corners.map(([x, y]) => [(x - 12.8) * SCALE, (y - 12.3) * SCALE]),
              c: true,
            } as never),
          },
          { ty: 'rd', r: still(SCALE) },
          fill(brand.white),
        ],
      );
    }),
    layer(4, 'Ground', place(still([...CENTRE, 0])), [
      { ty: 'rc', d: 1, s: still([430, 932]), p: still([0, 0]), r: still(0) },
      fill(brand.coral),
    ]),
  ],
};
