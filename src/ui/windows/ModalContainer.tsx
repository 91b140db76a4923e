/*
 * Draws a centred dialog in a `Window`, filled with `content` or else with a title and a text. One
 * pressable fills the window and has the dialog inside it, so a touch on the backdrop and a touch
 * on the dialog's plain text end in the same handler, which passes over controls. No state is kept
 * here: `onClose` only reports the wish, and the parent has to make `active` false.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppColors } from '../AppColors';
import { CloseButton } from '../components/CloseButton';
import { generateShadow } from '../components/generateShadow';
import { letters } from '../components/letters';
import { rh, rw } from '../Responsive';
import { TrivonaPressable } from '../wrappers/plain';
import { TrivonaText } from '../wrappers/TrivonaText';
import { isOnControl } from './isOnControl';
import { Window } from './Window';

const styles = StyleSheet.create({
  touch: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dialog: {
    ...generateShadow(3),
    width: '80%',
    padding: rw(8),
    borderRadius: rw(5),
    backgroundColor: '#fff',
  },
  landscape: { width: '50%' },
  top: { flexDirection: 'row' },
  close: { width: rw(30), height: rw(30), alignItems: 'center', justifyContent: 'center' },
  lower: { paddingTop: rh(5) },
  text: { gap: rh(8), paddingHorizontal: rw(12), paddingBottom: rh(16) },
  title: { ...letters('Bold', 16, AppColors.purplishBrown), textAlign: 'left' },
  body: { ...letters('Regular', 13, AppColors.purplishBrown), textAlign: 'left' },
});

/**
 * The two looks of the cross, spread into `CloseButton`. Both sizes fit in the box of `rw(30)`
 * that `styles.close` gives it.
 */
const FADED = { size: rw(15), color: 'rgba(51, 49, 50, .5)' };
const BLACK = { size: rw(25), color: '#000' };

interface ModalContainerProps {
  active?: boolean;
  /** Called by the close button, and by a touch anywhere outside of a control. */
  onClose?: () => void;
  /** Only the close button closes the dialog. */
  disabled?: boolean;
  /** In place of `title` and `body`. */
  content?: ReactNode;
  /**
   * Also the label of the window, even when `content` takes its place in the dialog.
   */
  title?: string;
  body?: string;
  /**
   * Shown unless false. With false and `disabled` together nothing here calls `onClose`, so
   * `content` has to offer a way out.
   */
  showClose?: boolean;
  showCloseRight?: boolean;
  /**
   * "landscape" narrows the dialog from 80% to 50%; any other value keeps 80%.
   */
  orientation?: string;
  backdrop?: string;
  /**
   * Last in the list of styles, so it wins over the width, padding and colour set here.
   */
  innerModalContainerStyle?: StyleProp<ViewStyle>;
}

/** A centred dialog. The back key doesn't close it. */
export function ModalContainer(props: ModalContainerProps) {
  const { active, onClose, disabled = false, content, title, body, showClose = true } = props;
  const { backdrop = 'rgba(124, 124, 124, .5)' } = props;
  // This unmounts `content` too, so state inside it starts anew at the next opening.
  if (!active) return null;
  const isLandscape = props.orientation === 'landscape';
  return (
    <Window backdrop={backdrop} label={title}>
      <TrivonaPressable
        accessible={false}
        tabIndex={-1}
        style={styles.touch}
        // Not with `disabled`: in a browser that would also apply to the controls inside.
        onPress={(press) => disabled || isOnControl(press) || onClose?.()}
      >
        <View style={[styles.dialog, isLandscape && styles.landscape, props.innerModalContainerStyle]}>
          {showClose && (
            <View style={styles.top}>
              <CloseButton
                {...(props.showCloseRight ? BLACK : FADED)}
                hitSlop={8}
                style={[styles.close, props.showCloseRight && styles.lower]}
                onPress={() => onClose?.()}
              />
            </View>
          )}
          {content ?? (
            <View style={styles.text}>
              <TrivonaText style={styles.title}>{title}</TrivonaText>
              <TrivonaText style={styles.body}>{body}</TrivonaText>
            </View>
          )}
        </View>
      </TrivonaPressable>
    </Window>
  );
}
