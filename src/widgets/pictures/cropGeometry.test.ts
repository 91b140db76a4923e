/*
 * Checks the geometry with plain numbers: a wished placement goes through `fillFrame` and then
 * `areaInFrame`, as in the cropper, and `shrinkInto` is tested by itself.
 */
import { areaInFrame, fillFrame, shrinkInto } from './cropGeometry';

const LYING = { width: 4000, height: 3000 };
const FRAME = { width: 300, height: 400 };

// At zoom 2 the frame shows 1125 of 4000 points in width, so x is 2875 / 2 = 1437.5, rounded to
// 1438.
it.each([
  ['as it comes', { zoom: 1, x: 0, y: 0 }, { x: 875, y: 0, width: 2250, height: 3000 }],
  [
    'pulled to the right as far as it goes',
    { zoom: 1, x: 9999, y: 50 },
    { x: 0, y: 0, width: 2250, height: 3000 },
  ],
  ['pulled to the left', { zoom: 1, x: -9999, y: 0 }, { x: 1750, y: 0, width: 2250, height: 3000 }],
  ['enlarged', { zoom: 2, x: 0, y: 0 }, { x: 1438, y: 750, width: 1125, height: 1500 }],
  ['made smaller than the frame', { zoom: 0.1, x: 0, y: 0 }, { x: 875, y: 0, width: 2250, height: 3000 }],
])('cuts out of a picture %s what the frame shows', (_, wished, area) => {
  expect(areaInFrame(LYING, FRAME, fillFrame(LYING, FRAME, wished))).toEqual(area);
});

// In the second case the height decides: 375.4 / 4000 = 0.09385, and 3000 times that is 281.55,
// rounded to 282.
it.each([
  [LYING, { width: 1200, height: 1600 }, { width: 1200, height: 900 }],
  [
    { width: 3000, height: 4000 },
    { width: 390, height: 375.4 },
    { width: 282, height: 375 },
  ],
  [
    { width: 100, height: 50 },
    { width: 1200, height: 1600 },
    { width: 100, height: 50 },
  ],
])('%j fits into %j', (size, largest, shrunk) => {
  expect(shrinkInto(size, largest)).toEqual(shrunk);
});
