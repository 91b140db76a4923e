import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet } from 'react-native';
import { AppColors, Responsive } from '../../../ui';
import type { IconComponent } from '../../../ui/assets';
import { createHold } from './createHold';

const SIZE = Responsive.rw(60);
const ICON = Responsive.rw(36);

const styles = StyleSheet.create({
  // Touches never go to the icon, because `isOutside` needs their position in the button.
  button: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-only',
  },
});

const isOutside = ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) =>
  Math.min(locationX, locationY) < 0 || Math.max(locationX, locationY) > SIZE;

interface HoldButtonProps {
  label: string;
  disabled: boolean;
  SVGIcon: IconComponent;
  onStep: (isOn: boolean) => boolean;
}

/** A button that repeats its step while it is held. */
export function HoldButton({ label, disabled, SVGIcon, onStep }: HoldButtonProps) {
  const latest = useRef(onStep);
  latest.current = onStep;
  const [hold] = useState(() => createHold((isOn) => latest.current(isOn)));
  useEffect(() => hold.stop, [hold]);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPressIn={hold.press}
      onPressOut={hold.lift}
      onPress={hold.click}
      onPressMove={(event) => isOutside(event) && hold.stop()}
      // Otherwise browsers open their context menu, which ends the touch.
      onLongPress={() => undefined}
      style={styles.button}
    >
      <SVGIcon width={ICON} height={ICON} fill={disabled ? AppColors.black60 : AppColors.black50} />
    </Pressable>
  );
}
