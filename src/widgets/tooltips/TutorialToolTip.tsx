/*
 * Fills a `Bubble` with a title, a text, an action button and a step counter, and gives it a
 * half-transparent veil. The caller holds the state of the tour: it passes the step and the
 * visibility, and hears of a press through `onPress`. No close handler is passed on, so the button
 * is the one thing here that reports back.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { getIndianNumber, translate } from '../../i18n';
import { windowSize } from '../../platform/window';
import { ActionBtn, COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { Bubble } from './Bubble';
import type { Placement } from './placeBubble';

const { rh, rw } = Responsive;

/**
 * Serves both as the side insets and in the width of the box, so the two have to change together.
 * In a window 400 wide the box gets 400 - 2 * 16 = 368, just the space between the insets.
 */
const EDGE = 16;

const styles = StyleSheet.create({
  box: { minHeight: rh(79), gap: rh(4), paddingVertical: rh(12), paddingHorizontal: rw(16), borderRadius: 8 },
  title: { ...letters('Bold', 16, COLORS.primary.white), textAlign: 'left' },
  text: { ...letters('Regular', 15, '#d0d0d0'), textAlign: 'left' },
  footer: { flexDirection: 'row', alignItems: 'center', gap: rw(16), marginTop: rh(8) },
  frame: { width: 100, borderRadius: 8 },
  button: { height: 40, borderRadius: 8 },
  buttonText: { fontSize: 14 },
  counter: letters('Regular', 15, '#b9b8b8'),
});

export interface TutorialToolTipProps {
  isVisible?: boolean;
  placement?: Placement;
  title?: string;
  subTitle?: string;
  actionText?: string;
  /**
   * Called without the press event. Nothing happens on a press if it is missing.
   */
  onPress?: () => void;
  /** If both are given, the bubble shows the progress of the tour, except at the last step. */
  currentStep?: number;
  steps?: number;
  /** What the bubble points at. It can't be touched while the bubble is shown. */
  children?: ReactNode;
  wrapperStyle?: StyleProp<ViewStyle>;
}

/** One step of a screen's tour: a bubble with a title, beside the one thing that stays bright. */
export function TutorialToolTip(props: TutorialToolTipProps) {
  const { isVisible = false, placement = 'bottom', title, subTitle, currentStep = 0, steps = 0 } = props;
  // With 5 steps, steps 1 to 4 are counted and step 5 isn't. A missing number defaults to 0, which
  // also hides the counter.
  const isCounted = currentStep > 0 && steps > 0 && currentStep !== steps;
  const counter = [
    getIndianNumber(currentStep),
    translate('nutration.progress.header.from'),
    getIndianNumber(steps),
  ];
  // The window's width is read at each render, while the sizes in `styles` are worked out once,
  // when the module loads.
  return (
    <Bubble
      isVisible={isVisible}
      label={title}
      placement={placement}
      insets={{ left: EDGE, right: EDGE }}
      color="rgb(30, 30, 30)"
      veil="rgba(0, 0, 0, 0.5)"
      boxStyle={[styles.box, { width: windowSize().width - 2 * EDGE }]}
      wrapperStyle={props.wrapperStyle}
      content={
        <>
          <TrivonaText style={styles.title}>{title}</TrivonaText>
          <TrivonaText style={styles.text}>{subTitle}</TrivonaText>
          <TrivonaView style={styles.footer}>
            <ActionBtn
              native
              text={props.actionText}
              containerStyle={styles.frame}
              style={styles.button}
              textStyle={styles.buttonText}
              onPress={() => props.onPress?.()}
            />
            {isCounted && <TrivonaText style={styles.counter}>{counter.join(' ')}</TrivonaText>}
          </TrivonaView>
        </>
      }
    >
      {props.children}
    </Bubble>
  );
}
