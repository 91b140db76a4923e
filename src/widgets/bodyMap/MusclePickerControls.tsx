/*
 * Shows a colour legend and the buttons for zoom and rotation on top of the body. It holds no
 * state: the flags decide which parts appear, and each press goes straight to a callback of the
 * parent. Legend colours come from the caller where given, and from `LEVELS` otherwise.
 */
import { StyleSheet } from 'react-native';
import { type TextKey, translate } from '../../i18n';
import { COLORS, letters, NewResponsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import type { MinMaxColors } from './types';

const { rh, rw } = NewResponsive;
const ORANGE = COLORS.primary.orange;

/**
 * Listed from the lowest level to the highest, which is the order on screen. `from` names the
 * caller's colour that replaces `color`, and also serves as key and `testID`. The replacement uses
 * `||`, so an empty string falls back as well: with `minColor` 'red' and `lowColor` '' the first
 * dot is red and the second keeps #4A77CE.
 */
const LEVELS: { text: TextKey; from: keyof MinMaxColors; color: string }[] = [
  { text: 'weightLoggingPerformance.no.perf', from: 'minColor', color: '#ADBEDF' },
  { text: 'weightLoggingPerformance.light', from: 'lowColor', color: '#4A77CE' },
  { text: 'weightLoggingPerformance.moderate', from: 'highColor', color: '#F4AA77' },
  { text: 'weightLoggingPerformance.high', from: 'maxColor', color: '#FF6A05' },
];

/**
 * The legend lets touches through to the body beneath it, while the buttons have to catch theirs.
 * A radius of half the width makes the circles, such as 17.5 for 35.
 */
const styles = StyleSheet.create({
  legend: { position: 'absolute', bottom: rh(8), start: rw(16), gap: rh(6), pointerEvents: 'none' },
  level: { flexDirection: 'row', alignItems: 'center', gap: rw(6) },
  dot: { width: rw(10), height: rw(10), borderRadius: rw(5), flexShrink: 0 },
  text: { ...letters('SemiBold', 11, COLORS.gray.g800), maxWidth: rw(104), textAlign: 'left' },
  buttons: { position: 'absolute', bottom: rh(8), end: rw(16), alignItems: 'center', gap: rh(10) },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: ORANGE,
    backgroundColor: COLORS.primary.white,
  },
  zoom: { width: rw(35), height: rw(35), borderRadius: rw(17.5) },
  rotate: { width: rw(50), height: rw(50), borderRadius: rw(25) },
  sign: { ...letters('Bold', 20, ORANGE), lineHeight: rw(33), textAlign: 'center' },
});

/**
 * `hitSlop` widens the touch area by 5 points on each side without changing the drawn circle. The
 * label is needed because a bare sign tells a screen reader little.
 */
const Zoom = ({ sign, label, onPress }: { sign: string; label: string; onPress: () => void }) => (
  <TrivonaPressable
    accessibilityRole="button"
    accessibilityLabel={label}
    hitSlop={5}
    style={[styles.button, styles.zoom]}
    onPress={onPress}
  >
    <TrivonaText style={styles.sign}>{sign}</TrivonaText>
  </TrivonaPressable>
);

/**
 * A flag that is left out hides its part, but the callbacks are required even then.
 */
export interface MusclePickerControlsProps {
  enableActiveBar?: boolean;
  enableScale?: boolean;
  increaseScale: () => void;
  decreaseScale: () => void;
  enableRotation?: boolean;
  onRotate: () => void;
  /**
   * May be null or lack some colours; each gap is filled on its own from `LEVELS`.
   */
  minMaxColors?: MinMaxColors | null;
}

/** The legend and the buttons, in the free corners beside the feet. */
export const MusclePickerControls = (props: MusclePickerControlsProps) => (
  <>
    {props.enableActiveBar && (
      <TrivonaView style={styles.legend}>
        {LEVELS.map(({ text, from, color }) => (
          <TrivonaView key={from} style={styles.level}>
            <TrivonaView
              testID={from}
              style={[styles.dot, { backgroundColor: props.minMaxColors?.[from] || color }]}
            />
            <TrivonaText style={styles.text}>{translate(text)}</TrivonaText>
          </TrivonaView>
        ))}
      </TrivonaView>
    )}
    <TrivonaView style={styles.buttons}>
      {props.enableScale && (
        <>
          <Zoom sign="+" label={translate('picture.crop.zoomIn')} onPress={props.increaseScale} />
          <Zoom sign="-" label={translate('picture.crop.zoomOut')} onPress={props.decreaseScale} />
        </>
      )}
      {props.enableRotation && (
        <TrivonaPressable
          accessibilityRole="button"
          accessibilityLabel={translate('muscle.picker.turn')}
          style={[styles.button, styles.rotate]}
          onPress={props.onRotate}
        >
          <SVG.Rotate width={rw(24)} height={rw(24)} fill={ORANGE} />
        </TrivonaPressable>
      )}
    </TrivonaView>
  </>
);
