/*
 * Centres its children in a `Window` over a backdrop while `isVisible` is true, and renders
 * nothing when it is false. The parent owns that flag: nothing here closes the modal by itself.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppColors } from '../colors';
import type { WindowLook } from '../windows/openWindows';
import { Window } from '../windows/Window';

export interface TrivonaModalProps extends Pick<WindowLook, 'layer' | 'label'> {
  isVisible: boolean;
  style?: StyleProp<ViewStyle>;
  animationIn?: 'fadeIn';
  animationOut?: 'fadeOut';
  children?: ReactNode;
}

/**
 * The caller's `style` comes after this one in the array, so it can replace both the centring and
 * the backdrop.
 */
const styles = StyleSheet.create({
  overlay: { justifyContent: 'center', backgroundColor: AppColors.opacityBlack },
});

/** Shows its children over the current screen. It always fades: `animationIn` and `animationOut` have no effect. */
export const TrivonaModal = ({ isVisible, style, layer, label, children }: TrivonaModalProps) =>
  isVisible && (
    <Window layer={layer} label={label} style={[styles.overlay, style]}>
      {children}
    </Window>
  );
