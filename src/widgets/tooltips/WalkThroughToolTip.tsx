/*
 * Fills a `Bubble` with centred texts and one button, over a half-transparent veil. The button,
 * the background and the bubble's own request to close all run the same `close`, which hands
 * `type` to the caller. Nothing is hidden here: the bubble stays until the caller changes
 * `isVisible`.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Responsive, TrivonaText, TrivonaView } from '../../ui';
import { letters } from '../../ui/components/letters';
import { Pressing } from '../../ui/components/Pressing';
import { Bubble } from './Bubble';
import type { Insets, Placement } from './placeBubble';

const { rh, rw } = Responsive;
/**
 * The default for the left and right insets. `displayInsets` is spread after it, so `{ left: 0 }`
 * changes the left side and keeps this value on the right.
 */
const EDGE = rw(16);

const styles = StyleSheet.create({
  box: { maxWidth: rw(340), padding: rw(8), borderRadius: rw(8) },
  content: { margin: rw(5), alignItems: 'center' },
  title: { ...letters('Bold', 16, '#1C1C1C'), textAlign: 'center' },
  subTitle: { ...letters('SemiBold', 14, '#515151'), marginTop: rh(5), textAlign: 'center' },
  button: {
    width: rw(120),
    marginTop: rh(15),
    padding: rw(10),
    borderRadius: rw(60),
    overflow: 'hidden',
    backgroundColor: '#FF6904',
  },
  buttonText: { ...letters('SemiBold', 14, 'white'), textAlign: 'center' },
});

/**
 * `Type` is inferred from `type`, so a caller with a fixed set of names gets that same set back in
 * `onClose`.
 */
export interface WalkThroughToolTipProps<Type extends string = string> {
  isVisible?: boolean;
  placement?: Placement;
  title?: string;
  subTitle?: string;
  actionText?: string;
  /** The caller's name for this bubble, which `onClose` gets. */
  type?: Type;
  /**
   * Doesn't tell which way out was taken.
   */
  onClose?: (type?: Type) => void;
  /** Space that stays free at the edges of the screen. */
  displayInsets?: Partial<Insets>;
  /** What the bubble points at. It can't be touched while the bubble is shown. */
  children?: ReactNode;
}

/** The light bubble that leads through a screen step by step. */
export function WalkThroughToolTip<Type extends string>(props: WalkThroughToolTipProps<Type>) {
  const { isVisible = false, placement, title, subTitle, actionText, type, displayInsets } = props;
  // The wrapper keeps press events from reaching the caller as an argument, and makes a press
  // harmless when there is no `onClose`.
  const close = () => props.onClose?.(type);
  return (
    <Bubble
      isVisible={isVisible}
      label={title}
      placement={placement}
      insets={{ left: EDGE, right: EDGE, ...displayInsets }}
      color="#fff"
      veil="rgba(0, 0, 0, 0.5)"
      boxStyle={styles.box}
      onClose={close}
      onPressBackground={close}
      content={
        <TrivonaView style={styles.content}>
          <TrivonaText style={styles.title}>{title}</TrivonaText>
          <TrivonaText style={styles.subTitle}>{subTitle}</TrivonaText>
          <Pressing style={styles.button} onPress={close}>
            <TrivonaText style={styles.buttonText}>{actionText}</TrivonaText>
          </Pressing>
        </TrivonaView>
      }
    >
      {props.children}
    </Bubble>
  );
}
