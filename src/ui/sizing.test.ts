/*
 * Checks how design sizes become sizes on a device. Each test describes a device to `load`, which
 * mocks the platform and builds one sizing for each design frame; the expected numbers include the
 * rounding to that device's pixels.
 */
import { Dimensions, PixelRatio } from 'react-native';
import { device } from '../platform/device';
import { direction } from '../platform/direction';
import { createSizing, FRAMES } from './sizing';

interface Place {
  os?: 'ios' | 'android';
  rightToLeft?: boolean;
  tablet?: boolean;
  density?: number;
  size?: [width: number, height: number];
}

/**
 * The mocks come first because `createSizing` picks the frame and reads the window at once. Its
 * functions read them again at each call, so use a result before the next `load` replaces them.
 */
function load({ os = 'android', rightToLeft = true, tablet = false, density = 3, size = [414, 896] }: Place) {
  jest.replaceProperty(device, 'platform', os);
  jest.replaceProperty(device, 'isTablet', tablet);
  jest.spyOn(direction, 'isRightToLeft').mockReturnValue(rightToLeft);
  jest.spyOn(PixelRatio, 'get').mockReturnValue(density);
  jest
    .spyOn(Dimensions, 'get')
    .mockReturnValue({ width: size[0], height: size[1], scale: density, fontScale: 1 });
  return { old: createSizing(FRAMES.older), new: createSizing(FRAMES.newer) };
}

afterEach(() => jest.restoreAllMocks());

test('widths and heights follow the window, to the nearest pixel', () => {
  const frame = load({});
  expect([frame.old.rw(37), frame.old.rh(120)]).toEqual([37, 120]);
  expect(load({ size: [430, 932] }).new.rw(16)).toBe(16);
  const small = load({ size: [375, 812], density: 2 });
  // 100 / 414 * 375 is 90.58, and density 2 rounds to halves: 90.5.
  expect([small.old.rw(100), small.old.rh(100), small.old.rw(16)]).toEqual([90.5, 90.5, 14.5]);
  expect([small.new.rw(100), small.new.rh(100)]).toEqual([87, 87]);
  expect(small.old.responsiveOnWidthScale(100)).toBe(87.5);
  const tablet = load({ tablet: true, size: [810, 1001], density: 2 }).old;
  expect([tablet.rw(100), tablet.rh(100), tablet.sizing.WIDTH]).toEqual([115, 100, 810]);
});

test('a percentage may be a text; without a number it is the whole width', () => {
  const { convertPercentageToDP } = load({}).old;
  expect([convertPercentageToDP('50%'), convertPercentageToDP('wide'), convertPercentageToDP()]).toEqual([
    207, 414, 414,
  ]);
});

// On Android, left to right, 15 gives 15 - 2 = 13, but 16 gives 16 - 2 - 2 = 12, since that
// direction shrinks only sizes above 15. On the tablet, 13 * 1.2 = 15.6 rounds to 15.5, less 2.
test.each([
  [{ os: 'ios' }, { 11: 11, 15: 15, 17: 17, 27: 27, 0.15: 0 }],
  [
    { os: 'ios', rightToLeft: false },
    { 11: 11, 15: 15, 17: 15, 27: 25 },
  ],
  [{}, { 8: 11, 12: 11, 15: 13, 17: 15, 0.15: -2 }],
  [{ rightToLeft: false }, { 15: 13, 16: 12, 17: 13, 27: 23 }],
  [{ tablet: true, density: 2 }, { 13: 13.5 }],
] as [Place, Record<number, number>][])('font sizes of %j', (place, sizes) => {
  const { rf } = load(place).old;
  for (const [size, result] of Object.entries(sizes)) expect(rf(Number(size))).toBeCloseTo(result, 10);
});
