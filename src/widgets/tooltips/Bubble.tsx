import { type ReactNode, useRef } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';
import { TrivonaView, useBackKey, useIsInFront, Window } from '../../ui';
import { BubbleFrame, type BubbleLook } from './BubbleFrame';
import { useAfterTouch } from './useAfterTouch';
import { BUBBLE, useBubbleTurn } from './useBubbleTurn';
import { useTarget } from './useTarget';

interface BubbleProps extends BubbleLook {
  isVisible: boolean;
  /** The bubble's name for screen readers. */
  label?: string;
  /** What the bubble points at. */
  children?: ReactNode;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Whether the target can be touched while the bubble is shown. Each touch on it also calls `onClose`. */
  isTargetOpen?: boolean;
  /** Called by the back key and by a touch on an open target. */
  onClose?: () => void;
}

/**
 * A bubble that points at its children. They keep their place in the layout, and aren't mounted again when the bubble
 * appears.
 */
export function Bubble({
  isVisible,
  children,
  wrapperStyle,
  isTargetOpen = false,
  label,
  ...look
}: BubbleProps) {
  const view = useRef<View>(null);
  const isAskedFor = useIsInFront() && isVisible;
  const target = useTarget(view, isAskedFor);
  const isShown = useBubbleTurn(isAskedFor && target.isInSight);
  const { onClose } = look;
  // A window that isn't modal doesn't get the back key itself.
  const takesBackKey = isShown && isTargetOpen;
  const touches = useAfterTouch(view, takesBackKey ? () => onClose?.() : undefined);
  useBackKey(() => {
    if (takesBackKey) onClose?.();
    return takesBackKey;
  });
  return (
    <>
      <TrivonaView ref={view} collapsable={false} style={wrapperStyle} {...touches}>
        {children}
      </TrivonaView>
      {isShown && (
        <Window
          isUnderBars
          testID={BUBBLE}
          label={label}
          isModal={!isTargetOpen}
          duration={160}
          onBackKey={onClose}
        >
          <BubbleFrame {...look} target={target.box} isTargetOpen={isTargetOpen} />
        </Window>
      )}
    </>
  );
}
