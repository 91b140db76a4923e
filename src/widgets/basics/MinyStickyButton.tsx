/*
 * Draws a full-width strip with a dark gradient and on it a rounded button with an optional icon,
 * a text and an optional second line. The gradient sets the button off from whatever lies behind
 * the strip.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { AppColors, Responsive, TrivonaText, TrivonaView } from '../../ui';
import type { IconProps } from '../../ui/assets';
import { letters } from '../../ui/components/letters';
import { Pressing } from '../../ui/components/Pressing';

const { rh, rw } = Responsive;
/**
 * Both ends are black and differ only in opacity, so the shade fades out without a change of hue.
 */
const SHADE = ['rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0)'] as const;
/**
 * The points run from 0 to 1 with y growing downwards, so the gradient starts at the lower edge
 * with the 0.6 black and is clear at the top.
 */
const UPWARDS = { start: { x: 0, y: 1 }, end: { x: 0, y: 0 } };

/**
 * The button's radius rh(28) is half its minimum height rh(56), which makes its ends half circles.
 * As a minimum, the height can still grow with the texts.
 */
const styles = StyleSheet.create({
  strip: { width: '100%', paddingVertical: rh(16), paddingHorizontal: rw(24) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(10),
    minHeight: rh(56),
    borderRadius: rh(28),
    overflow: 'hidden',
    backgroundColor: AppColors.pumpkinOrange,
  },
  texts: { alignItems: 'center' },
  text: letters('Bold', 16, 'white'),
  subText: letters('Regular', 12, 'white'),
});

export interface MinyStickyButtonProps {
  text: string;
  subText?: string;
  SVGIcon?: ComponentType<IconProps>;
  onPress?: () => void;
}

/** The wide start button at the lower edge of a picture. */
export const MinyStickyButton = ({ text, subText, SVGIcon, onPress }: MinyStickyButtonProps) => (
  <LinearGradient colors={SHADE} {...UPWARDS} style={styles.strip}>
    <Pressing style={styles.button} onPress={onPress}>
      {SVGIcon && <SVGIcon width={rw(20)} height={rw(20)} fill="white" />}
      <TrivonaView style={styles.texts}>
        <TrivonaText style={styles.text}>{text}</TrivonaText>
        {Boolean(subText) && <TrivonaText style={styles.subText}>{subText}</TrivonaText>}
      </TrivonaView>
    </Pressing>
  </LinearGradient>
);
