import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { FontFamilies } from '../../i18n';
import { windowSize } from '../../platform/window';
import {
  CloseButton,
  COLORS,
  NewResponsive,
  TrivonaText,
  TrivonaTouchableOpacity,
  TrivonaView,
} from '../../ui';
import { Bubble } from './Bubble';
import type { Placement } from './placeBubble';

const { rf, rh, rw } = NewResponsive;
const GREY = COLORS.gray.g300;
const EDGE = 16;
/** Makes the close button larger than its small cross, because browsers ignore `hitSlop`. */
const CLOSE_ROOM = 14;

const styles = StyleSheet.create({
  box: { paddingVertical: rh(12), paddingHorizontal: rw(14), borderRadius: rw(8) },
  // A text without actions needs no minimum height.
  withActions: { minHeight: rh(79) },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  text: {
    flex: 1,
    fontFamily: FontFamilies.CairoBold,
    fontSize: rf(13),
    lineHeight: rh(23),
    textAlign: 'left',
    color: COLORS.primary.white,
  },
  close: {
    justifyContent: 'center',
    height: rh(28) + 2 * CLOSE_ROOM,
    margin: -CLOSE_ROOM,
    marginStart: rw(8) - CLOSE_ROOM,
    paddingHorizontal: CLOSE_ROOM,
  },
  actions: { flexDirection: 'row', alignItems: 'center', gap: rw(16), marginTop: rh(11) },
  button: { paddingVertical: rh(4), paddingHorizontal: rw(12), borderRadius: rw(8) },
  // Not `rf(10)`, which is smaller by 2 on Android and in browsers.
  buttonText: { fontSize: 10 },
  steps: { fontFamily: FontFamilies.CairoRegular, fontSize: rf(12), lineHeight: rh(20), color: GREY },
});

const CLOSE_SLOP = 48;

export interface OnBoardingTooltipProps {
  isVisible?: boolean;
  placement?: Placement;
  /** For a tall target: if there is no room below it, the bubble lies on it, not on what stands above it. */
  isOnTarget?: boolean;
  /** What the bubble points at. It is also shown without the bubble. */
  children?: ReactNode;
  childrenWrapperStyle?: StyleProp<ViewStyle>;
  text?: string;
  buttonText?: string;
  /** The progress of the tour, such as "2/5". */
  stepsText?: string;
  /** Called when a touch or the back key asks to close the bubble. */
  onClose?: () => void;
  withCloseBtn?: boolean;
  onCloseBtnPress?: () => void;
  onActionBtnPress?: () => void;
  /** Whether the child can be touched while the bubble is shown. Each touch on it also calls `onClose`. */
  allowChildInteraction?: boolean;
  /** Has no effect: the child is always visible. */
  showChildInTooltip?: boolean;
  closeOnContentInteraction?: boolean;
  /** Called for a touch on the bubble. Replaces `closeOnContentInteraction`. */
  onPressBubble?: () => void;
  closeOnBackgroundInteraction?: boolean;
  /** Moves the arrow: `start` counts from the edge of the screen. */
  arrowStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The dark bubble of the guided tours. */
export function OnBoardingTooltip(props: OnBoardingTooltipProps) {
  const { text = '', buttonText = '', stepsText, withCloseBtn = true, onClose, onActionBtnPress } = props;
  const { onCloseBtnPress } = props;
  const hasButton = Boolean(buttonText && onActionBtnPress);
  const hasActions = hasButton || Boolean(stepsText);
  const content = (
    <>
      <TrivonaView style={styles.row}>
        <TrivonaText style={[styles.text, props.textStyle]}>{text}</TrivonaText>
        {withCloseBtn && onCloseBtnPress && (
          <CloseButton
            size={rw(10)}
            color={GREY}
            hitSlop={CLOSE_SLOP}
            style={styles.close}
            onPress={() => onCloseBtnPress()}
          />
        )}
      </TrivonaView>
      {hasActions && (
        <TrivonaView style={styles.actions}>
          {hasButton && (
            <TrivonaTouchableOpacity
              buttonType="primary"
              buttonEffect="default"
              buttonText={buttonText}
              style={styles.button}
              textStyle={styles.buttonText}
              onPress={() => onActionBtnPress?.()}
            />
          )}
          {Boolean(stepsText) && <TrivonaText style={styles.steps}>{stepsText}</TrivonaText>}
        </TrivonaView>
      )}
    </>
  );
  return (
    <Bubble
      isVisible={props.isVisible ?? false}
      label={text}
      placement={props.placement}
      isOnTarget={props.isOnTarget}
      wrapperStyle={props.childrenWrapperStyle}
      isTargetOpen={props.allowChildInteraction}
      insets={{ left: EDGE, right: EDGE }}
      color="#1e1e1e"
      boxStyle={[
        styles.box,
        hasActions && styles.withActions,
        { width: windowSize().width - 2 * EDGE },
        props.contentContainerStyle,
      ]}
      arrowStyle={props.arrowStyle}
      onClose={onClose}
      onPressBubble={props.onPressBubble ?? (props.closeOnContentInteraction ? onClose : undefined)}
      onPressBackground={props.closeOnBackgroundInteraction ? onClose : undefined}
      content={content}
    >
      {props.children}
    </Bubble>
  );
}
