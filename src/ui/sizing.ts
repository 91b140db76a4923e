import { PixelRatio } from 'react-native';
import { device } from '../platform/device';
import { direction } from '../platform/direction';
import { type WindowSize, windowSize } from '../platform/window';

/** The screen sizes of the designs: `older` for most screens, `newer` for the newer screens and buttons. */
export const FRAMES = {
  older: { phone: { width: 414, height: 896 }, tablet: { width: 810, height: 1001 } },
  newer: { phone: { width: 430, height: 932 }, tablet: { width: 834, height: 1194 } },
};

const TABLET = { width: 1.15, font: 1.2 };
/** The screen size behind `responsiveOnWidthScale` and `responsiveOnHeightScale`. */
const SCALE_FRAME: WindowSize = { width: 428, height: 809 };

const SMALLEST_FONT = 11;

const rounded = (size: number) => PixelRatio.roundToNearestPixel(size);

function share(percent: number | string, length: number): number {
  const number = typeof percent === 'number' ? percent : Number.parseFloat(percent);
  return rounded(((Number.isNaN(number) ? 100 : number) * length) / 100);
}

/** Scales the sizes of the designs to the device's window. */
export function createSizing(frames: { phone: WindowSize; tablet: WindowSize }) {
  const { width: WIDTH, height: HEIGHT } = device.isTablet ? frames.tablet : frames.phone;
  const { width: scwidth, height: scheight } = windowSize();

  const rw = (size: number): number =>
    rounded((size / WIDTH) * windowSize().width * (device.isTablet ? TABLET.width : 1));

  const rh = (size: number): number => rounded((size / HEIGHT) * windowSize().height);

  /** Fonts don't grow with the window: they follow the writing direction, the kind of device and the platform. */
  const rf = (size: number): number => {
    const written = !direction.isRightToLeft() && size > 15 ? size - 2 : size;
    const font = rounded(device.isTablet ? written * TABLET.font : written);
    const drawn = device.platform === 'ios' ? font : font - 2;
    // Sizes below 1 are letter spacings, not font sizes.
    return size < 1 ? drawn : Math.max(drawn, SMALLEST_FONT);
  };

  const convertPercentageToDP = (percent: number | string = 100) => share(percent, windowSize().width);

  return {
    sizing: { WIDTH, HEIGHT, calcWidth: rw, calcHeight: rh, calcFont: rf },
    rw,
    rh,
    rf,
    scwidth,
    scheight,
    calcWidthFromPercentage: (percent: number) => (scwidth * percent) / 100,
    calcHeightFromPercentage: (percent: number) => (scheight * percent) / 100,
    convertPercentageToDP,
    responsiveOnWidthScale: (size: number) => convertPercentageToDP((size / SCALE_FRAME.width) * 100),
    responsiveOnHeightScale: (size: number) => share((size / SCALE_FRAME.height) * 100, windowSize().height),
  };
}
