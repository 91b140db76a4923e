/*
 * Draws a pressable label whose look comes entirely from `buttonType`, `buttonEffect` and
 * `disabled`, through `useButtonStyles`.
 */
import type { Ref } from 'react';
import { Pressable, type PressableProps, type View } from 'react-native';
import { type ButtonLook, useButtonStyles } from '../buttonStyles';
import { useTouchRoom } from '../touchRoom';
import { TrivonaText } from './TrivonaText';

/**
 * `style` and `children` are left out because the component sets both itself.
 */
export interface TrivonaTouchableWithoutFeedbackProps
  extends Omit<PressableProps, 'style' | 'children'>,
    Pick<ButtonLook, 'buttonType' | 'buttonEffect'> {
  ref?: Ref<View>;
  buttonText?: string;
}

/** A bare button that doesn't change while it is pressed. */
export function TrivonaTouchableWithoutFeedback({
  buttonType,
  buttonEffect,
  buttonText,
  ...others
}: TrivonaTouchableWithoutFeedbackProps) {
  // `disabled` may be missing or null, and the look takes a plain boolean. It also stays in
  // `others`, which is how `Pressable` learns to ignore presses.
  const isDisabled = Boolean(others.disabled);
  const { btnStyle, textStyle } = useButtonStyles({ buttonType, buttonEffect, isDisabled });
  return (
    <Pressable accessibilityRole="button" {...others} {...useTouchRoom(others)} style={btnStyle}>
      <TrivonaText style={textStyle}>{buttonText}</TrivonaText>
    </Pressable>
  );
}
