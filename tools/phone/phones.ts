import type { Insets, Platform } from './types';

const bars = (top: number, bottom: number): Insets => ({ top, bottom, left: 0, right: 0 });

interface Kind {
  platform: Platform;
  width: number;
  height: number;
  insets: Insets;
}

/** The phones for the walks: small ones, because texts run out of room there first. */
export const PHONES = {
  /** With a bar of three buttons at the bottom. */
  android: { platform: 'android', width: 360, height: 640, insets: bars(24, 48) },
  iphone: { platform: 'ios', width: 375, height: 667, insets: bars(20, 0) },
  iphoneWithNotch: { platform: 'ios', width: 375, height: 812, insets: bars(47, 34) },
} satisfies Record<string, Kind>;
