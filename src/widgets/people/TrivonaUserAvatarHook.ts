import type { ColorValue } from 'react-native';
import { USER_TYPES } from '../../store/userTypes';
import { AppColors, Responsive } from '../../ui';

const { rw } = Responsive;

type RingColors = [start: ColorValue, end: ColorValue];

const WHITE: RingColors = [AppColors.fullwhite, AppColors.fullwhite];

const RINGS = new Map<string | undefined, readonly string[]>([
  [USER_TYPES.premium, AppColors.trivonaPlus],
  [USER_TYPES.lite, AppColors.trivonaLite],
]);

function ringOf(type?: string): RingColors {
  const [start, end] = RINGS.get(type) ?? WHITE;
  return [start, end] as RingColors;
}

const circle = (diameter: number) => ({
  width: diameter,
  height: diameter,
  borderRadius: diameter / 2,
});

export interface AvatarLook {
  /** The picture's diameter. This and the other sizes are in units of the design's width. */
  size?: number;
  /** How much the ring adds to the diameter: twice the width that is seen. */
  borderWidth?: number;
  /** Replaces the colours of the user's type. */
  borderColor?: string;
  /** The width of a flat disc around the ring. */
  shadowWidth?: number;
  shadowColor?: string;
  /** One of `USER_TYPES`. */
  type?: string;
}

/** The sizes of an avatar and the colours of its ring. */
export function TrivonaUserAvatarHook({
  size = 44,
  borderWidth = 4,
  borderColor,
  shadowWidth,
  shadowColor,
  type,
}: AvatarLook) {
  const diameter = rw(size) + rw(borderWidth);
  return {
    avatarStyle: circle(diameter),
    imageStyle: circle(rw(size)),
    shadowContainer: shadowWidth
      ? { ...circle(diameter + 2 * rw(shadowWidth)), backgroundColor: shadowColor }
      : undefined,
    imageBorderColor: borderColor ? ([borderColor, borderColor] as RingColors) : ringOf(type),
  };
}
