/*
 * Checks how week and percentage become a position, and how that position fills the bars and dots
 * of three phases.
 */
import { resetStore } from '../../../store/testing';
import { AHEAD, calcDotColorBasedOnTarget, calcHeightBasedOnIndex, DONE, standing } from './progress';

// Both figures round up: week 5 of four-week phases gives 1.25, hence phase 2.
test.each([
  [undefined, undefined, { phase: 0, percent: 0 }],
  [4, 0.4, { phase: 1, percent: 1 }],
  [5, 40, { phase: 2, percent: 40 }],
])('week %s at %s %%', (week, percent, expected) => {
  resetStore({ subsState: { subs: [{ range: { follow: { week } }, exp: { percent } }] } as never });
  expect(standing()).toEqual(expected);
});

test.each([
  [0, 0, ['0%', '0%', '0%'], ''],
  [2, 40, ['100%', '40%', '0%'], '1111'],
  [2, 100, ['100%', '100%', '0%'], '111111'],
  [4, 10, ['100%', '100%', '100%'], '111111111'],
])('in phase %i with %i %%', (phase, percent, heights, dots) => {
  const phases = [0, 1, 2];
  expect(phases.map((index) => calcHeightBasedOnIndex(index, phase, percent))).toEqual(heights);
  const colours = phases.flatMap((index) =>
    [25, 50, 75].map((target) => calcDotColorBasedOnTarget(index, phase, percent, target)),
  );
  // `dots` has one character per reached dot, in order down the rail; positions past its end are
  // undefined and so expected grey.
  expect(colours).toEqual(colours.map((_, at) => (dots[at] ? DONE : AHEAD)));
});
