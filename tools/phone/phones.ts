import type { Insets, Platform } from './types';

const bars = (top: number, bottom: number): Insets => ({ top, bottom, left: 0, right: 0 });

interface Kind {
  platform: Platform;
  width: number;
  height: number;
  insets: Insets;
}

/** The phones that walks are taken on: the small ones, where room is short. */
export const PHONES = {
  /** With three buttons below. */
  android: { platform: 'android', width: 360, height: 640, insets: bars(24, 48) },
  iphone: { platform: 'ios', width: 375, height: 667, insets: bars(20, 0) },
  iphoneWithNotch: { platform: 'ios', width: 375, height: 812, insets: bars(47, 34) },
} satisfies Record<string, Kind>;
