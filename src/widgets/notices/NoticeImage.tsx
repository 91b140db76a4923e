/*
 * Chooses the picture of a notice by its type. 'regular' shows an image given by the caller, some
 * types have a drawn icon, partly on a coloured circle, and the rest go to `Achievement`. The
 * caller's data is used only by 'regular', 'levelup' and that last group.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { getIndianNumber } from '../../i18n';
import { AppColors, letters, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { Achievement } from '../rewards/Achievement';
import { RegularImage, type RegularImageProps } from './RegularImage';

const { rw } = Responsive;

/**
 * Also the size of the box in `styles.level`, so the medal fills it exactly.
 */
const ICON = { width: rw(48), height: rw(48) };
const SIGN = { width: rw(26), height: rw(26) };
/** The icon has a margin: the cup itself is 14 by 20. */
const CUP = { width: rw(24), height: rw(24) };

const styles = StyleSheet.create({
  circle: {
    width: rw(54),
    height: rw(54),
    borderRadius: rw(27),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.pumpkinOrange,
  },
  level: { ...ICON, alignItems: 'center', justifyContent: 'center' },
  count: { ...letters('Bold', 13, '#8a5a00'), position: 'absolute', textAlign: 'center' },
});

/**
 * Without a `color` the orange of `styles.circle` stays.
 */
const Circle = ({ color, children }: { color?: string; children: ReactNode }) => (
  <TrivonaView style={[styles.circle, color && { backgroundColor: color }]}>{children}</TrivonaView>
);

export interface NoticeImageProps extends Omit<RegularImageProps, 'source'> {
  type?: string;
  /**
   * Optional here, because only 'regular' uses it, and that type falls back to `icon`.
   */
  source?: RegularImageProps['source'];
  icon?: string;
  /**
   * Read for 'levelup' alone, as the number on the medal.
   */
  count?: number;
}

/** The picture of a notice, by its type. Types without a picture of their own get that of a badge. */
export function NoticeImage({ type, source, icon, count, text, active, imgContainer }: NoticeImageProps) {
  switch (type) {
    case 'regular':
      return <RegularImage source={source ?? icon} text={text} active={active} imgContainer={imgContainer} />;
    case 'streakWorkout':
      return <SVG.StreakWorkout {...ICON} fill="#fff" />;
    case 'streakNutrition':
      return <SVG.StreakNutrition {...ICON} fill="#fff" />;
    case 'levelup':
      // The number is positioned absolutely, so it takes no room beside the medal and lies over
      // its middle, where the box centres it.
      return (
        <TrivonaView style={styles.level}>
          <SVG.MedalLevel {...ICON} />
          <TrivonaText style={styles.count}>{getIndianNumber(count)}</TrivonaText>
        </TrivonaView>
      );
    case 'water':
      return (
        <Circle>
          <SVG.WaterCup {...CUP} />
        </Circle>
      );
    case 'progress':
    case 'PostAction':
      return (
        <Circle color={type === 'PostAction' ? 'rgb(254,251,238)' : undefined}>
          <SVG.Clapping {...SIGN} />
        </Circle>
      );
    case 'PostComment':
      return (
        <Circle color="rgb(251,240,230)">
          <SVG.ChatFeatureSVG {...SIGN} fill={AppColors.pumpkinOrange} />
        </Circle>
      );
    // Reached without a type as well. `source`, `count` and `imgContainer` are not passed on.
    default:
      return <Achievement fullname={false} achievement={{ text, icon, active }} />;
  }
}
