import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet } from 'react-native';
import { AppColors, Responsive } from '../../../ui';
import type { IconComponent } from '../../../ui/assets';
import { createHold } from './createHold';

const SIZE = Responsive.rw(60);
const ICON = Responsive.rw(36);

const styles = StyleSheet.create({
  // The icon never takes the touch, whose place counts from this corner.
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

/** A button that goes on stepping while a finger stays on it. */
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
      // Or a browser opens its menu, which ends the touch.
      onLongPress={() => undefined}
      style={styles.button}
    >
      <SVGIcon width={ICON} height={ICON} fill={disabled ? AppColors.black60 : AppColors.black50} />
    </Pressable>
  );
}
