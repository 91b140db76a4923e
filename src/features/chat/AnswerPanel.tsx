import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Keyboard, StyleSheet } from 'react-native';
import { AppColors, generateShadow, Responsive, useNativeDriver } from '../../ui';
import { AnswerInput } from './AnswerInput';
import type { Chat } from './createChat';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  panel: {
    ...generateShadow(8),
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    maxHeight: '85%',
    borderTopStartRadius: rw(20),
    borderTopEndRadius: rw(20),
    backgroundColor: AppColors.fullwhite,
  },
});

/** From where a panel comes up whose height nobody knows yet. */
const BELOW = rh(320);

interface AnswerPanelProps {
  chat: Chat;
  /** The answer is given: the panel goes down, and takes no more. */
  isLeaving: boolean;
  /** How much of the conversation it covers. */
  onHeight: (height: number) => void;
}

/** Lies over the lower end of the conversation; each question has its own. */
export function AnswerPanel({ chat, isLeaving, onHeight }: AnswerPanelProps) {
  const [input] = useState(chat.getInput);
  const [isGone, setGone] = useState(false);
  const [offset] = useState(() => new Animated.Value(BELOW));
  const height = useRef(BELOW);

  useEffect(() => {
    const easing = Easing.out(Easing.cubic);
    Animated.timing(offset, { toValue: 0, easing, duration: 280, useNativeDriver }).start();
  }, [offset]);

  useEffect(() => {
    if (!isLeaving) return;
    Keyboard.dismiss();
    onHeight(0);
    const toValue = height.current + rh(20);
    Animated.timing(offset, { toValue, duration: 180, useNativeDriver }).start(() => setGone(true));
  }, [offset, isLeaving, onHeight]);

  if (!input || isGone) return null;
  return (
    <Animated.View
      style={[
        styles.panel,
        { pointerEvents: isLeaving ? 'none' : 'auto', transform: [{ translateY: offset }] },
      ]}
      onLayout={({ nativeEvent: { layout } }) => {
        height.current = layout.height;
        if (!isLeaving) onHeight(layout.height);
      }}
    >
      <AnswerInput chat={chat} input={input} />
    </Animated.View>
  );
}
